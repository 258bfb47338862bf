import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { Column } from '@/design/Column';
import { Icon } from '@/design/Icon';
import { Loading } from '@/design/Loading';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { RadioText } from '@/design/choices/RadioText';
import { IcoStreamingEdit } from '@/design/icons';
import { useTheme } from '@/design/useTheme';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { useAccountLeaveReason } from '../hooks/useAccountLeaveReason';

/** Asks a member who leaves for one reason. */
export function AccountLeaveReason() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { leaveReasonList, isLoading, checkedValues, onChange, handleNextStep } = useAccountLeaveReason();
  if (isLoading) {
    return (
      <BasicContainer>
        <Loading />
      </BasicContainer>
    );
  }
  return (
    <TitledScreen title={t('accountmanagement.leaveReason')} bottomInset={false}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <Row gap={8} style={[styles.box, { backgroundColor: theme['container/ctnBgQuaternary'] }]}>
          <Icon icon={IcoStreamingEdit} size={24} />
          <Text type="body/b_md_r" color="label/labelSecondary" style={styles.description}>
            {t('accountmanagement.leaveReasonDescription')}
          </Text>
        </Row>
        <Column role="radiogroup" gap={20}>
          {leaveReasonList?.getUnregisterReason.map(({ idx, question, code }) => (
            <RadioText
              key={idx}
              displayName={question}
              name={String(code)}
              value={String(code) === checkedValues}
              onPress={onChange}
            />
          ))}
        </Column>
        <Button
          size="56"
          width="100%"
          text={t('common.yesButtonTitle')}
          disabled={checkedValues === undefined}
          onPress={handleNextStep}
        />
        <MiniPlayerSpacer />
      </ScrollView>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 68, gap: 24 },
  box: { padding: 16, borderRadius: 12 },
  description: { flex: 1 },
});
