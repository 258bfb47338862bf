import type { Ref } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import type { SponsorRankingLists } from './SponsorRankings';
import { SponsorRankings } from './SponsorRankings';

interface Props extends SponsorRankingLists {
  ref?: Ref<SheetHandle>;
}

/** Who gave the channel the most gems. The last tab that was looked at comes back. */
export function BottomSheetLiveSponsorRanking({ ref, ...lists }: Props) {
  const [index, setIndex] = useState(0);
  return (
    <BottomSheet ref={ref} snapPoints={['55%']} enableContentPanningGesture={false}>
      <View style={styles.tabs}>
        <SponsorRankings index={index} onIndexChange={setIndex} {...lists} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ tabs: { flex: 1 } });
