import { useTranslation } from 'react-i18next';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { CustomTabView } from '@/components/tabs/CustomTabView';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { ChargeHistoryScreen } from '../history/ChargeHistoryScreen';
import { GiftHistoryScreen } from '../history/GiftHistoryScreen';
import { SubscribeHistoryScreen } from '../history/SubscribeHistoryScreen';
import { useBillingHistoryInfo } from '../hooks/useBillingHistoryInfo';
import { useGemInfo } from '../useGemInfo';

const gemTabs = [
  { key: 'first', title: 'itembilling.charge' },
  { key: 'second', title: 'itembilling.gift' },
];
const subscriptionTab = { key: 'third', title: 'itembilling.subscribeButtonText' };

/** What the member has paid for: gems, gifts and subscriptions. */
export function BillingHistory() {
  const { t } = useTranslation();
  const { goBack } = useStackNavigation();
  const { isGemActive, possessGem, handleGemChargeSheetShow, renderChargeGemGroup } = useGemInfo();
  const info = useBillingHistoryInfo();

  const tabs = isGemActive ? [...gemTabs, subscriptionTab] : [subscriptionTab];
  const routes = tabs.map(({ key, title }) => ({ key, title: t(title) }));
  const gems = { possessGem, onGemChargeSheetShow: handleGemChargeSheetShow };

  const scenes: Record<string, () => React.ReactNode> = {
    first: () => (
      <ChargeHistoryScreen
        {...gems}
        list={info.gemChargingList}
        isLost={info.isGemChargingLost}
        onEndReached={info.handleFetchMoreGemChargingList}
      />
    ),
    second: () => (
      <GiftHistoryScreen
        {...gems}
        list={info.gemGiftList}
        isLost={info.isGemGiftLost}
        channelList={info.channelList}
        selectedChannelInfo={info.selectedGiftChannelInfo}
        onChannelSelect={info.handleGiftChannelSelect}
        onEndReached={info.handleFetchMoreGemGiftList}
      />
    ),
    third: () => (
      <SubscribeHistoryScreen
        list={info.subsHistoryList}
        isLost={info.isSubsHistoryLost}
        channelList={info.channelList}
        selectedChannelInfo={info.selectedSubsChannelInfo}
        onChannelSelect={info.handleSubsChannelSelect}
        onSubsDetailSelect={info.handleSubsDetailSelect}
        onEndReached={info.handleFetchMoreSubsList}
      />
    ),
  };

  return (
    <BasicContainer>
      <NavigationBarModal title={t('itembilling.paidUsageHistory')} onBackClick={goBack} />
      <CustomTabView
        navigationState={{ index: Math.min(info.historyTabIndex, routes.length - 1), routes }}
        onIndexChange={info.handleSetHistoryTabIndex}
        renderScene={({ route }) => scenes[route.key]?.()}
      />
      {isGemActive && renderChargeGemGroup()}
    </BasicContainer>
  );
}
