import { BottomSheetScrollView, useBottomSheet } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BottomModal } from '@/components/sheets/BottomModal';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useBottomRoom } from '@/components/sheets/useBottomRoom';
import { Button } from '@/design/buttons/Button';
import { SelectListItem } from '@/design/choices/SelectListItem';
import { Line } from '@/design/rows/Line';
import { Text } from '@/design/Text';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import type { NewsfeedFilterGroup } from './newsfeedFilter';
import { toggleGroup, toggleKind } from './newsfeedFilter';

interface FilterProps {
  values: NewsfeedFilterGroup[];
  onChageValues: (groups: NewsfeedFilterGroup[]) => void;
}

/** Mounted anew at each opening: what wasn't saved is gone. */
function Filter({ values, onChageValues }: FilterProps) {
  const { t } = useTranslation();
  const { close } = useBottomSheet();
  const [groups, setGroups] = useState(values);
  return (
    <View style={styles.content}>
      <Text type="heading/h_lg_sb" color="label/labelPrimary" style={styles.title}>
        {t('broadcast.bottomModalNewsFeedFilterTitle')}
      </Text>
      <BottomSheetScrollView style={styles.content}>
        {groups.map(({ id, label, isChecked, children }, place) => (
          <View key={id}>
            <SelectListItem
              title={t(label)}
              selected={isChecked}
              onSelect={() => setGroups(toggleGroup(groups, id))}
            />
            {children.map((kind) => (
              <SelectListItem
                key={kind.id}
                title={t(kind.label)}
                selected={kind.isChecked}
                onSelect={() => setGroups(toggleKind(groups, kind.id))}
                style={styles.kind}
              />
            ))}
            {place < groups.length - 1 && <Line padding="0 16px" isMargin />}
          </View>
        ))}
      </BottomSheetScrollView>
      <View style={styles.footer}>
        <Button
          size="44"
          width="100%"
          text={t('broadcast.bottomModalNewsFeedFilterSaveButtonText')}
          onPress={() => {
            onChageValues(groups);
            close();
          }}
        />
      </View>
    </View>
  );
}

/** Chooses what the news feed shows. */
export function BottomModalNewsFeedFilter({ ref, ...filter }: FilterProps & { ref?: Ref<SheetHandle> }) {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  return (
    <BottomModal
      ref={ref}
      detached
      bottomInset={useBottomRoom()}
      snapPoints={[horizontalMode ? '90%' : '75%']}
      style={horizontalMode ? styles.narrow : styles.wide}
    >
      <Filter {...filter} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  narrow: { marginHorizontal: '25%' },
  wide: { marginHorizontal: 8 },
  content: { flex: 1 },
  title: { paddingHorizontal: 16, paddingVertical: 8 },
  kind: { paddingLeft: 48 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
