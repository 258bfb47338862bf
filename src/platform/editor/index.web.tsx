import { View } from 'react-native';
import EditorPage from './EditorPage';
import type { WebviewEditorProps } from './types';

export const WebviewEditor = ({ style, ...page }: WebviewEditorProps) => (
  <View style={style}>
    <EditorPage {...page} />
  </View>
);
