import { BottomSheetScrollView, BottomSheetView } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomModal } from '@/components/sheets/BottomModal';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { BottomSheetInfo } from '@/components/sheets/BottomSheetInfo';
import { BottomSheetScreen } from '@/components/sheets/BottomSheetScreen';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { Button } from '@/design/buttons/Button';
import { Text } from '@/design/Text';
import { backKey } from '@/platform/backKey';

/** A view that takes the back key, as a player does, under sheets of three kinds. */
export default function Sheets() {
  const quality = useRef<SheetHandle>(null);
  const profile = useRef<SheetHandle>(null);
  const editor = useRef<SheetHandle>(null);
  const rules = useRef<SheetHandle>(null);
  const [presses, setPresses] = useState(0);
  const [position, setPosition] = useState(-1);

  useEffect(
    () =>
      backKey.addHandler(() => {
        setPresses((count) => count + 1);
        return true;
      }),
    [presses],
  );

  return (
    <View style={styles.page}>
      <Text color="label/labelPrimary">{`Back reached the view ${presses} times`}</Text>
      <Text color="label/labelPrimary">{`Position ${position}`}</Text>
      <Button text="Quality" onPress={() => quality.current?.present()} />
      <Button text="Editor" onPress={() => editor.current?.present()} />
      <Button text="Rules" onPress={() => rules.current?.present()} />
      <BottomSheet ref={quality} snapPoints={['55%', '80%']} onChange={setPosition}>
        <BottomSheetScrollView>
          <Button text="Profile" onPress={() => profile.current?.present()} />
          <Button text="Editor above" onPress={() => editor.current?.present()} />
          {Array.from({ length: 60 }, (_, row) => (
            <Text key={row} color="label/labelPrimary" style={styles.row}>{`Row ${row}`}</Text>
          ))}
        </BottomSheetScrollView>
      </BottomSheet>
      <BottomModal ref={profile} detached bottomInset={16} style={styles.card}>
        <BottomSheetView style={styles.profile}>
          <Text color="label/labelPrimary">A card as high as its content</Text>
        </BottomSheetView>
      </BottomModal>
      <BottomSheetScreen ref={editor}>
        <View style={styles.editor}>
          <Text color="label/labelPrimary">The whole window</Text>
          <Button text="Done" onPress={() => editor.current?.close()} />
        </View>
      </BottomSheetScreen>
      <BottomSheetInfo
        ref={rules}
        title="Chat rules"
        description={Array.from({ length: 12 }, (_, rule) => `Rule ${rule + 1}: be kind to each other.`)}
        showFooterButton
        buttonText="I agree"
        onClickButtom={() => rules.current?.close()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 8, padding: 24 },
  row: { padding: 10 },
  card: { marginHorizontal: 8 },
  profile: { padding: 24, height: 160 },
  editor: { flex: 1, padding: 24, backgroundColor: '#234' },
});
