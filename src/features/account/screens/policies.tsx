import { useTranslation } from 'react-i18next';
import { TitledScreen } from '@/components/containers/TitledScreen';

/** Nothing leads here: the service's texts are articles of the help centre, which `ServiceInfo` opens. */
const createPolicy = (title: string) =>
  function Policy() {
    const { t } = useTranslation();
    return <TitledScreen title={t(title)} />;
  };

export const UsageGuide = createPolicy('accountmanagement.usageGuideTitle');
export const CommunityInfo = createPolicy('accountmanagement.communityTitle');
export const Guideline = createPolicy('accountmanagement.guidelineTitle');
export const PersonalInformationPolicy = createPolicy('accountmanagement.personalInformationPolicyTitle');
export const CopyrightPolicy = createPolicy('accountmanagement.copyrightPolicyTitle');
