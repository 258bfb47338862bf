import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import { ScrollView } from 'react-native';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { BottomLayerHeader } from '@/design/rows/BottomLayerHeader';
import { BottomLayerListItem } from '@/design/rows/BottomLayerListItem';
import { StudioLayer } from './StudioLayer';

interface ChoiceLayerProps<Value> {
  ref?: Ref<BottomLayerHandle>;
  title: string;
  choices: { label: string; value: Value }[];
  value: Value;
  onChoose: (value: Value) => void;
}

/** A setting of which one value is chosen. Each choice closes it. */
export function ChoiceLayer<Value>({ ref, title, choices, value: chosen, onChoose }: ChoiceLayerProps<Value>) {
  const layer = useRef<BottomLayerHandle>(null);
  const close = () => layer.current?.close();
  useImperativeHandle(ref, () => ({ expand: () => layer.current?.expand(), close }));
  return (
    <StudioLayer ref={layer}>
      <BottomLayerHeader title={title} onBackClick={close} />
      <ScrollView showsVerticalScrollIndicator={false}>
        {choices.map(({ label, value }) => (
          <BottomLayerListItem
            key={label}
            label={label}
            showCheckIcon
            selected={value === chosen}
            onPress={() => {
              onChoose(value);
              close();
            }}
          />
        ))}
      </ScrollView>
    </StudioLayer>
  );
}
