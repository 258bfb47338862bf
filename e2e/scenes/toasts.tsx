import { Button } from '@/design/buttons/Button';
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
      <Toast />
    </>
  );
}
