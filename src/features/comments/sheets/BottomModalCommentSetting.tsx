import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BottomModal } from '@/components/sheets/BottomModal';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useSheetPlace } from '@/components/sheets/useSheetPlace';
import { IcoBlock, IcoPlusPin, IcoReportCommon, IcoTrash, IcoUnPin } from '@/design/icons';
import { ListItem } from '@/design/rows/ListItem';

interface BottomModalCommentSettingProps {
  ref?: Ref<SheetHandle>;
  /** What the menu is for. Missing before the first comment is chosen. */
  type?: 'comment' | 'reply';
  /** The video or the post is the member's. */
  isMyChannel: boolean;
  isMyComment: boolean;
  isSamePinComment: boolean;
  onClickPin: () => void;
  onClickDismissPin: () => void;
  onClickDelete: () => void;
  onClickBlock: () => void;
  onClickReport: () => void;
}

/** What the member may do with a comment or a reply. */
export function BottomModalCommentSetting({
  ref,
  type,
  isMyChannel,
  isMyComment,
  isSamePinComment,
  onClickPin,
  onClickDismissPin,
  onClickDelete,
  onClickBlock,
  onClickReport,
}: BottomModalCommentSettingProps) {
  const { t } = useTranslation();
  const { horizontalMode, bottomInset } = useSheetPlace();
  const pin = isSamePinComment
    ? { text: 'vod.bottomModalCommentSettingUnPinText', leftIcon: IcoUnPin, onPress: onClickDismissPin }
    : { text: 'vod.bottomModalCommentSettingPinText', leftIcon: IcoPlusPin, onPress: onClickPin };
  const remove = { text: 'vod.bottomModalCommentSettingDeleteText', leftIcon: IcoTrash, onPress: onClickDelete };
  const others = [
    { text: 'vod.bottomModalCommentSettingBlockText', leftIcon: IcoBlock, onPress: onClickBlock },
    { text: 'vod.bottomModalCommentSettingReportText', leftIcon: IcoReportCommon, onPress: onClickReport },
  ];
  const own = isMyChannel && type === 'comment' ? [pin, remove] : [remove];
  const rows = isMyChannel || isMyComment ? own : others;

  return (
    <BottomModal
      ref={ref}
      detached
      bottomInset={bottomInset}
      style={{ marginHorizontal: horizontalMode ? '25%' : 8 }}
    >
      <BottomSheetView style={styles.rows}>
        {type && rows.map(({ text, ...row }) => <ListItem key={text} type="icon" text={t(text)} {...row} />)}
      </BottomSheetView>
    </BottomModal>
  );
}

const styles = StyleSheet.create({ rows: { paddingBottom: 16 } });
