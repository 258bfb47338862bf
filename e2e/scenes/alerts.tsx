import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AlertProps } from '@/components/alerts/Alert';
import { Alert } from '@/components/alerts/Alert';
import { Button } from '@/design/buttons/Button';
import { Text } from '@/design/Text';

const alerts: Record<string, AlertProps> = {
  Block: { buttonType: 'a', title: 'Block Bob?', desc: 'You will no longer see his messages.' },
  Notice: { buttonType: 'c', title: 'Your channel is ready.' },
};

export default function Alerts() {
  const [shown, setShown] = useState<string>();
  const [calls, setCalls] = useState<string[]>([]);
  const note = (call: string) => setCalls((earlier) => [...earlier, call]);
  return (
    <View style={styles.page}>
      {Object.keys(alerts).map((name) => (
        <Button key={name} text={name} onPress={() => setShown(name)} />
      ))}
      <Text color="label/labelPrimary">{`Calls: ${calls.join(' ')}`}</Text>
      <Alert
        {...(shown && alerts[shown])}
        visible={Boolean(shown)}
        onConfirm={() => note('confirm')}
        onClose={() => {
          note('close');
          setShown(undefined);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, gap: 8, padding: 24 } });
