import { StyleSheet, View } from 'react-native';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';
import { useTheme } from '@/design/useTheme';
import { RankItem } from './RankItem';
import type { SponsorRankingRow } from './SponsorRankingRow';

interface LiveRankingTopProps extends Omit<PressAreaProps, 'children' | 'style'> {
  /** Best first. */
  sponsorRankingList: SponsorRankingRow[];
  isWeeklyRank: boolean;
}

/** The three best sponsors in one line. */
export function LiveRankingTop({ sponsorRankingList, isWeeklyRank, ...rest }: LiveRankingTopProps) {
  const { theme } = useTheme();
  return (
    <PressArea {...rest} style={[styles.strip, { backgroundColor: theme['container/ctnBgSecondary'] }]}>
      {sponsorRankingList.slice(0, 3).map(({ name = '' }, place) => (
        <View key={place} style={styles.column}>
          <RankItem
            type="top3"
            rankType={isWeeklyRank ? 'weekly' : 'monthly'}
            rankingNumber={place + 1}
            nickName={name}
          />
        </View>
      ))}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)',
  },
  column: { flex: 1 },
});
