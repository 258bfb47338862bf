import type { Ref } from 'react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { Column } from '@/design/Column';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { InputBox } from '@/design/inputs/InputBox';
import { StoreKitTest } from '@/native/StoreKitTest';

async function startRefund(transactionId: string) {
  if (!StoreKitTest) return;
  try {
    await StoreKitTest.beginRefundProcess(Number(transactionId));
    console.warn('Refund process started successfully.');
  } catch (error) {
    console.warn('Refund process failed to start:', String(error));
  }
}

/** Starts the store's refund of a subscription, on iOS alone. */
export function BottomSheetRefundSubs({ ref }: { ref?: Ref<SheetHandle> }) {
  const [transactionId, setTransactionId] = useState('');
  return (
    <BottomSheet ref={ref} snapPoints={['90%']}>
      <Column gap={10} style={styles.content}>
        <Text color="label/labelSecondary">Transaction Id</Text>
        <InputBox
          size="56"
          bottmSheetMode
          placeholder="Transaction Id"
          keyboardType="numeric"
          value={transactionId}
          onChangeText={setTransactionId}
        />
        <Button size="32" text="취소하기" onPress={() => startRefund(transactionId)} />
      </Column>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ content: { padding: 12 } });
