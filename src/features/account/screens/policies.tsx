import { useTranslation } from 'react-i18next';
import { AccountPage } from '../components/AccountPage';

/** Nothing leads here: the service's texts are articles of the help centre, which `ServiceInfo` opens. */
const createPolicy = (title: string) =>
  function Policy() {
    const { t } = useTranslation();
    return <AccountPage title={t(title)} />;
  };

export const UsageGuide = createPolicy('accountmanagement.usageGuideTitle');
export const CommunityInfo = createPolicy('accountmanagement.communityTitle');
export const Guideline = createPolicy('accountmanagement.guidelineTitle');
export const PersonalInformationPolicy = createPolicy('accountmanagement.personalInformationPolicyTitle');
export const CopyrightPolicy = createPolicy('accountmanagement.copyrightPolicyTitle');
