import type { BottomSheetFlatListMethods } from '@gorhom/bottom-sheet';
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EmptyBox } from '@/components/empty/EmptyBox';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useBottomRoom } from '@/components/sheets/useBottomRoom';
import { useSheetSides } from '@/components/sheets/useSheetSides';
import { SegmentedControl } from '@/components/tabs/SegmentedControl';
import { IcoCharacterGem } from '@/design/icons';
import type { RankType } from '@/features/chat/sponsorRanking';
import { getRankIcon } from '@/features/chat/sponsorRanking';
import type { SponsorRankingRow } from '@/features/chat/sponsorRanking';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { BcRankListItem } from './BcRankListItem';

/** Places past this one have no sign. */
const LAST_SIGN = 10;

interface RankingLists {
  weeklyRankingList?: SponsorRankingRow[];
  monthlyRankingList?: SponsorRankingRow[];
}

/** Mounted anew at each opening, which starts with the week. */
function Rankings({ weeklyRankingList = [], monthlyRankingList = [] }: RankingLists) {
  const { t } = useTranslation();
  const list = useRef<BottomSheetFlatListMethods>(null);
  const [rankType, setRankType] = useState<RankType>('weekly');
  return (
    <View style={styles.content}>
      <SegmentedControl<RankType>
        tabs={[
          { name: t('broadcast.weeklyRanking'), value: 'weekly' },
          { name: t('broadcast.monthlyRanking'), value: 'monthly' },
        ]}
        onSelectTab={(value) => {
          list.current?.scrollToOffset({ offset: 0, animated: false });
          setRankType(value);
        }}
      />
      <BottomSheetFlatList
        ref={list}
        data={rankType === 'weekly' ? weeklyRankingList : monthlyRankingList}
        keyExtractor={({ id }: SponsorRankingRow) => `${id}`}
        renderItem={({ item, index }: { item: SponsorRankingRow; index: number }) => (
          <BcRankListItem
            type={index < 3 ? 'top3' : 'top4-10'}
            icon={index < LAST_SIGN ? getRankIcon(rankType, index + 1) : undefined}
            nickName={item.name ?? ''}
            price={item.amount ?? 0}
          />
        )}
        ListEmptyComponent={
          <EmptyBox type="content" description={t('live.noGemGiftUsers')}>
            <EmptyBox.Icon icon={IcoCharacterGem} size={62} color="fill/fillCharacterPrimary" />
          </EmptyBox>
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: useBottomRoom() }}
      />
    </View>
  );
}

/** Who gave the member's channel the most gems. */
export function BottomSheetSponsorRanking({ ref, ...lists }: RankingLists & { ref?: Ref<SheetHandle> }) {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const sides = useSheetSides();
  return (
    <BottomSheet ref={ref} style={sides} snapPoints={[horizontalMode ? '85%' : '55%']}>
      <Rankings {...lists} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, gap: 8, paddingHorizontal: 16 },
});
