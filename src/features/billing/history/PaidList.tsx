import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, View } from 'react-native';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { EmptyBox } from '@/components/empty/EmptyBox';
import { IcoEmptyCharacter } from '@/design/icons';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { timeFormatCommon } from '@/hooks/timeFormat';

interface Props<Entry> {
  /** Missing until it has come: a list that could not be loaded is not an empty one. */
  list?: Entry[];
  /** The list could not be loaded. */
  isLost?: boolean;
  emptyText: string;
  keyOf?: (entry: Entry) => string;
  renderEntry: (entry: Entry) => ReactElement;
  /** Puts a head above the entries of each day. */
  dateOf?: (entry: Entry) => string;
  /** Between two days, or between two entries without them. */
  gap: number;
  onEndReached: () => void;
}

/** One kind of what the member has paid for. Entries with days share a box, the others have boxes of their own. */
export function PaidList<Entry>({
  list,
  isLost = false,
  emptyText,
  keyOf,
  renderEntry,
  dateOf,
  gap,
  onEndReached,
}: Props<Entry>) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const toDay = (entry?: Entry) => entry && dateOf && timeFormatCommon(dateOf(entry));
  const hasBox = isLost || (list && (dateOf || !list.length));

  const renderDay = (entry: Entry, index: number) => {
    const day = toDay(entry);
    const isFirst = day !== undefined && day !== toDay(list?.[index - 1]);
    return (
      <View style={isFirst && index > 0 && { marginTop: gap - ENTRY_GAP }}>
        {isFirst && (
          <Text type="label/lb_xs_r" color="accent/accentSecondary" style={styles.day}>
            {day}
          </Text>
        )}
        {renderEntry(entry)}
      </View>
    );
  };

  return (
    <FlatList
      data={list}
      keyExtractor={(entry, index) => keyOf?.(entry) ?? String(index)}
      renderItem={({ item, index }) => (dateOf ? renderDay(item, index) : renderEntry(item))}
      ListEmptyComponent={
        list || isLost ? (
          <EmptyBox type="content" description={t(isLost ? 'membership.problem' : emptyText)}>
            <EmptyBox.Icon icon={IcoEmptyCharacter} size={48} />
          </EmptyBox>
        ) : null
      }
      ListFooterComponent={MiniPlayerSpacer}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.2}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={[
        hasBox && [styles.box, { backgroundColor: theme['container/ctnBgSecondary'] }],
        { gap: dateOf ? ENTRY_GAP : gap },
      ]}
    />
  );
}

const ENTRY_GAP = 16;

const styles = StyleSheet.create({
  list: { flex: 1, marginTop: 12, marginHorizontal: 16 },
  box: { padding: 16, borderRadius: 16 },
  day: { marginBottom: 8 },
});
