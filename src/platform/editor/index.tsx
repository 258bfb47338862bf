import type { DOMProps } from 'expo/dom';
import type { RefObject } from 'react';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { WebView } from 'react-native-webview';
import { pageFields } from '../keyboard/pageFields';
import EditorPage from './EditorPage';
import type { EditorHandle, WebviewEditorProps } from './types';

const webView: DOMProps = {
  useExpoDOMWebView: false,
  scrollEnabled: false,
  overScrollMode: 'never',
  contentInsetAdjustmentBehavior: 'never',
  textZoom: 100,
  hideKeyboardAccessoryView: true,
  keyboardDisplayRequiresUserAction: false,
};

/** The page takes a moment to load. Until then there is nothing that it could be told to do. */
type Page = Partial<EditorHandle> & Pick<WebView, 'requestFocus'>;

export function WebviewEditor({ ref, style, onSubmit: _onSubmit, ...props }: WebviewEditorProps) {
  const { lineHeight, paddingVertical } = props.editorStyle;
  const [height, setHeight] = useState(lineHeight + 2 * paddingVertical);
  const page = useRef<Page>(null);
  const hasKeyboard = useRef(true);
  const text = useRef(props.initialHtml);
  const [start, setStart] = useState({ number: 0, html: props.initialHtml });

  /** A phone that needs memory ends pages behind other applications. The next page goes on with the text. */
  const replacePage = () => {
    // The new page gives its handle only where there is none.
    page.current = null;
    props.onBlur?.();
    setStart(({ number }) => ({ number: number + 1, html: text.current }));
  };

  useEffect(() => {
    const leave = () => {
      // With the emoticons in the keyboard's place the editor keeps its cursor.
      if (hasKeyboard.current) page.current?.blurContentEditor?.();
    };
    pageFields.add(leave);
    return () => void pageFields.delete(leave);
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      setContentHTML: (html) => page.current?.setContentHTML?.(html),
      insertAtStart: (html) => page.current?.insertAtStart?.(html),
      insertImage: (address, style) => page.current?.insertImage?.(address, style),
      insertText: (text) => page.current?.insertText?.(text),
      insertClearContent: () => page.current?.insertClearContent?.(),
      setEditEditorHeight: (editorHeight) => page.current?.setEditEditorHeight?.(editorHeight),
      blurContentEditor: () => page.current?.blurContentEditor?.(),
      focusContentEditor() {
        hasKeyboard.current = true;
        // The keyboard comes up for a page only while its view has the phone's own focus.
        page.current?.requestFocus();
        page.current?.focusContentEditor?.();
      },
      focusEvent() {
        page.current?.requestFocus();
        page.current?.focusEvent?.();
      },
      setEditInputModeNone() {
        hasKeyboard.current = false;
        page.current?.setEditInputModeNone?.();
      },
      setEditInputModeText() {
        hasKeyboard.current = true;
        page.current?.setEditInputModeText?.();
      },
    }),
    [],
  );

  return (
    <View style={style}>
      <EditorPage
        {...props}
        key={start.number}
        ref={page as RefObject<EditorHandle | null>}
        initialHtml={start.html}
        onChange={(html) => {
          text.current = html;
          props.onChange?.(html);
        }}
        onHeightChange={setHeight}
        dom={{
          ...webView,
          containerStyle: { flex: 0, height },
          onContentProcessDidTerminate: replacePage,
          onRenderProcessGone: replacePage,
        }}
      />
    </View>
  );
}
