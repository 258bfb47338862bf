import { Button } from '@/design/buttons/Button';
import { PressArea } from '@/design/buttons/PressArea';
import { Toast } from '@/design/toast/Toast';
import { useToast } from '@/design/toast/useToast';

export default function Toasts() {
  const { addToast } = useToast();
  return (
    <>
      <Button text="One" onPress={() => addToast({ message: 'Saved' })} />
      <Button
        text="Eleven"
        onPress={() => {
          for (let number = 1; number <= 11; number++) addToast({ message: `${number}` });
        }}
      />
      <Button
        text="With a way back"
        onPress={() =>
          addToast({
            message: 'Removed',
            isAutoClose: false,
            isUndoButton: true,
            onPressUndo: () => addToast({ message: 'Back again' }),
          })
        }
      />
      <PressArea onPress={() => addToast({ message: 'Pressed beneath' })} style={{ flex: 1 }} />
      <Toast />
    </>
  );
}
