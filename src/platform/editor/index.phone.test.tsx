import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import { createRef } from 'react';
import { Platform } from 'react-native';
import { act, create } from 'react-test-renderer';
import EditorPage from './EditorPage';
import { WebviewEditor } from './index';
import type { EditorHandle, EditorStyle } from './types';

const html = '<div>say "hi" \\ ` ${1}\u2028<img src="a.png" style="width: 20px;"></div>';

/** The package's own code that hands a page its object. */
const source = Platform.select({
  android: 'android/src/main/java/com/reactnativecommunity/webview/RNCWebView.java',
  default: 'apple/RNCWebViewImpl.m',
});
const [, before, after] =
  /injectedObjectJson = function[^]*?([\w.]*[(`])(?:" \+ injectedJavaScriptObject \+ "|%@)([)`])/.exec(
    readFileSync(`node_modules/react-native-webview/${source}`, 'utf8'),
  )!;

it('gives the text, whole, to the page that follows one that the phone has ended', async () => {
  const handle = createRef<EditorHandle>();
  let editor!: ReturnType<typeof create>;
  await act(async () => void (editor = create(<WebviewEditor ref={handle} editorStyle={{} as EditorStyle} />)));
  const findView = () => editor.root.find(({ type }) => (type as unknown) === 'RNCWebView');
  await act(async () => {
    editor.root.findByType(EditorPage).props.onChange(html);
    findView().props.onContentProcessDidTerminate({ nativeEvent: {} });
  });

  const given = runInNewContext(`${before}${findView().props.injectedJavaScriptObject}${after}`);
  expect(JSON.parse(given).initialProps.props.initialHtml).toBe(html);
  handle.current!.focusEvent();
});
