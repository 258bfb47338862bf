import { useTranslation } from 'react-i18next';
import { LeavingNotice } from '../components/LeavingNotice';
import { useAccountLeaveGuide } from '../hooks/useAccountLeaveGuide';

/** The first step out of the account. */
export function AccountLeaveGuide() {
  const { t } = useTranslation();
  const { isChecked, setIsChecked, leaveGuideInstructions, isPending, onNextStep } = useAccountLeaveGuide();
  return (
    <LeavingNotice
      title={t('accountmanagement.leaveGuide')}
      description={t('accountmanagement.leaveGuideDescription')}
      notice={{ textList: leaveGuideInstructions, height: 288 }}
      agreement={{
        name: 'leaveAccount',
        text: t('accountmanagement.leaveGuideCheckbox'),
        value: isChecked,
        onChange: setIsChecked,
      }}
      isPending={isPending}
      onNextStep={onNextStep}
    />
  );
}
