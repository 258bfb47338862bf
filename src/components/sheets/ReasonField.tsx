import { StyleSheet } from 'react-native';
import type { TextAreaProps } from '@/design/inputs/TextArea';
import { TextArea } from '@/design/inputs/TextArea';
import { useIsCramped } from '@/hooks/useIsCramped';

/**
 * Where the reason of a report is written. Above the keyboard of a phone on its side there is room for two lines. A field
 * that grew there would sink behind the keyboard, so further lines scroll within it.
 */
export function ReasonField({ size, ...rest }: Omit<TextAreaProps, 'bottmSheetMode' | 'style'>) {
  const isCramped = useIsCramped();
  return <TextArea {...rest} bottmSheetMode size={isCramped ? '104' : size} style={isCramped && styles.twoLines} />;
}

const styles = StyleSheet.create({ twoLines: { height: 58 } });
