import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { BottomLayer } from '@/components/layers/BottomLayer';
import { Button } from '@/design/buttons/Button';
import { Text } from '@/design/Text';
import { orientationService } from '@/platform/orientation';

export default function Layer() {
  const layer = useRef<BottomLayerHandle>(null);
  const [changes, setChanges] = useState<string[]>([]);
  return (
    <View style={styles.page}>
      <View style={styles.content}>
        <Button text="Settings" onPress={() => layer.current?.expand()} />
        <Button text="Turn" onPress={() => orientationService.lockToLandscapeLeft()} />
        <Text color="label/labelPrimary">{`Changes: ${changes.join(' ')}`}</Text>
      </View>
      <BottomLayer
        ref={layer}
        openHeightBottom="40%"
        openHeightRight="45%"
        backDropColor="black"
        onChangeOpenState={(isOpen) => setChanges((earlier) => [...earlier, isOpen ? 'open' : 'closed'])}
      >
        <View testID="layer" style={styles.layer} />
      </BottomLayer>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 8, padding: 24 },
  layer: { flex: 1, backgroundColor: '#234' },
});
