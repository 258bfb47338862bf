import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { usePostItemSubscribeReportMutation } from '@/api/queries/items';
import type { ReportReason } from '@/api/records/channel';
import { toFailureText } from '@/api/toFailureText';
import { Alert } from '@/components/alerts/Alert';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { ReasonField } from '@/components/sheets/ReasonField';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useFooterButton } from '@/components/sheets/useFooterButton';
import { useSheetRequest } from '@/components/sheets/useSheetRequest';
import { SelectListItem } from '@/design/choices/SelectListItem';
import { Text } from '@/design/Text';
import { useIsCramped } from '@/hooks/useIsCramped';
import { useLater } from '@/hooks/useLater';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { keyboard } from '@/platform/keyboard';
import { usePaidSheetPlace } from '../hooks/usePaidSheetPlace';

interface Props {
  ref?: Ref<SheetHandle>;
  /** Missing while it loads. */
  reportReasonList?: ReportReason[];
  /** The reporting member's channel. */
  channelId: string;
  /** The reported streamer. */
  subChannelId: string;
  subNickname: string;
}

/** The reason that is written by hand. */
const OTHERS = 18;
const ALREADY_REPORTED = 'ITE30004';
const MAX_LENGTH = 120;
/** How long the keyboard takes to its place. */
const KEYBOARD_TIME = 500;

const kinds = [
  { text: 'itembilling.reportSubscriptionBadge', reportType: 1 },
  { text: 'itembilling.reportSubscriptionEmoticons', reportType: 0 },
];

interface Form {
  reportType?: number;
  reportReasonIdx?: number;
  content: string;
}

const empty: Form = { content: '' };

/** Reports what a channel gives its subscribers: the badge or the emoticons. */
export function BottomSheetSubscribeReport({
  ref,
  reportReasonList = [],
  channelId,
  subChannelId,
  subNickname,
}: Props) {
  const { t } = useTranslation();
  const { heightBelowWindow, place } = usePaidSheetPlace();
  const isCramped = useIsCramped();
  const sheet = useRef<SheetHandle>(null);
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);
  const request = useSheetRequest(sheet);
  const later = useLater();
  const [form, setForm] = useState(empty);
  const [answer, setAnswer] = useState<{ text: string; isFiled: boolean }>();
  useImperativeHandle(ref, () => sheet.current!, []);

  const oneAtATime = useOneAtATime();
  const { mutateAsync } = usePostItemSubscribeReportMutation({
    onSuccess(answer) {
      keyboard.dismiss();
      const isRepeated = answer?.code === ALREADY_REPORTED;
      const text = t(isRepeated ? 'itembilling.reportHasAlreadyBeenFiled' : 'itembilling.reportHasBeenFiled');
      setAnswer({ text, isFiled: true });
    },
    onError: (error) => setAnswer({ text: toFailureText(error), isFiled: false }),
  });

  useEffect(
    () => keyboard.addShowListener(() => later(() => scrollView.current?.scrollToEnd(), KEYBOARD_TIME)),
    [later],
  );

  const handlers = useStableHandlers({
    onDismiss() {
      request.end();
      setForm(empty);
      setAnswer(undefined);
    },
  });

  const { reportType, reportReasonIdx, content } = form;
  const isOthers = reportReasonIdx === OTHERS;
  const renderFooter = useFooterButton({
    text: t('itembilling.reportAction'),
    disabled: reportType === undefined || reportReasonIdx === undefined || (isOthers && !content),
    onPress() {
      if (reportType === undefined || reportReasonIdx === undefined) return;
      const report = {
        fromReportChannelNickName: channelId,
        toReportChannelId: subChannelId,
        toReportChannelNickName: subNickname,
        content,
        reportReasonType: reportReasonIdx,
        reportType,
      };
      void oneAtATime(async () => {
        if (request.start()) await mutateAsync(report);
      });
    },
  });

  return (
    <>
      <BottomSheet
        ref={sheet}
        {...place}
        footerComponent={renderFooter}
        keyboardBehavior="extend"
        keyboardBlurBehavior="restore"
        {...handlers}
      >
        <View style={[styles.sheet, { paddingBottom: heightBelowWindow }]}>
          <BottomSheetScrollView
            ref={scrollView}
            enableFooterMarginAdjustment
            // A turned phone makes room for its keyboard only once the field has the focus.
            onLayout={() => isCramped && scrollView.current?.scrollToEnd({ animated: false })}
            // The text field grows with its text, and would sink behind the button.
            onContentSizeChange={() => {
              if (keyboard.isVisible()) scrollView.current?.scrollToEnd({ animated: false });
            }}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={!isCramped && styles.content}
          >
            <Text type="heading/h_lg_sb" color="label/labelPrimary" style={styles.title}>
              {t('itembilling.report')}
            </Text>
            <Text type="label/lb_sm_sb" color="label/labelSecondary" style={styles.caption}>
              {t('itembilling.reportChannelSubscriptionBenefits', { chNick: subNickname })}
            </Text>
            {kinds.map((kind) => (
              <SelectListItem
                key={kind.reportType}
                isRadioIcon
                name={t(kind.text)}
                selected={kind.reportType === reportType}
                onSelect={() => setForm({ ...form, reportType: kind.reportType })}
              />
            ))}
            <Text type="label/lb_sm_sb" color="label/labelSecondary" style={styles.caption}>
              {t('itembilling.reasonForReport')}
            </Text>
            {reportReasonList.map((reason) => (
              <SelectListItem
                key={reason.reportReasonIdx}
                isRadioIcon
                name={reason.content}
                selected={reason.reportReasonIdx === reportReasonIdx}
                onSelect={() => setForm({ ...form, reportReasonIdx: reason.reportReasonIdx })}
              />
            ))}
            <View style={styles.field}>
              <ReasonField
                size="48"
                editable={isOthers}
                maxLength={MAX_LENGTH}
                value={content}
                onChangeText={(text) => setForm({ ...form, content: text })}
                placeholder={t('itembilling.enterIfOtherSelected')}
              />
            </View>
          </BottomSheetScrollView>
        </View>
      </BottomSheet>
      <Alert
        visible={answer !== undefined}
        desc={answer?.text}
        buttonType="c"
        onClose={() => {
          setAnswer(undefined);
          if (answer?.isFiled && request.isAwaited()) request.closeSheet();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  title: { paddingHorizontal: 16, paddingVertical: 8 },
  content: { paddingBottom: 12 },
  caption: { paddingHorizontal: 16, paddingTop: 12 },
  field: { paddingHorizontal: 16, paddingTop: 4 },
});
