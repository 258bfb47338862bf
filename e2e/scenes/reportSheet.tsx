import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReportSheetHandle } from '@/components/sheets/BottomSheetVideoReport';
import { BottomSheetVideoReport } from '@/components/sheets/BottomSheetVideoReport';
import { Button } from '@/design/buttons/Button';
import { Text } from '@/design/Text';

const reasons = ['Spam', 'Violence', 'Other'].map((content, index) => ({ reportReasonIdx: index + 1, content }));

/** The first report fails, as it may without a network, and the sheet stays. All others close it. */
export default function ReportSheet() {
  const sheet = useRef<ReportSheetHandle>(null);
  const [reports, setReports] = useState<string[]>([]);
  return (
    <View style={styles.page}>
      <Button text="Open" onPress={() => sheet.current?.present()} />
      {reports.map((report) => (
        <Text key={report} color="label/labelPrimary">
          {report}
        </Text>
      ))}
      <BottomSheetVideoReport
        ref={sheet}
        channelId="ann"
        reportReasonList={reasons}
        onConfirm={(report) => {
          setReports([...reports, `${reports.length + 1}: ${JSON.stringify(report)}`]);
          if (reports.length > 0) sheet.current?.close();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, gap: 8, padding: 24 } });
