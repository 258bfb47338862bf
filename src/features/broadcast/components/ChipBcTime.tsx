import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { useBroadcastTimer } from './useBroadcastTimer';

interface ChipBcTimeProps {
  /** When the stream began, in milliseconds; otherwise the chip counts from the moment in which it appears. */
  start?: number;
}

/** How long the member has been on the air. */
export function ChipBcTime({ start }: ChipBcTimeProps) {
  const { theme } = useTheme();
  const { startTimer, resetTimer, formatTime } = useBroadcastTimer();

  useEffect(() => {
    startTimer(start);
    return resetTimer;
  }, [start, startTimer, resetTimer]);

  return (
    <View style={[styles.chip, { backgroundColor: theme['red/red450'] }]}>
      <Text type="body/b_sm_r" color="label/labelFixedLight" style={styles.time}>
        {formatTime}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { height: 28, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 8 },
  /** Otherwise the chip would change its width each second. */
  time: { fontVariant: ['tabular-nums'] },
});
