'use dom';
import type { DOMImperativeFactory, DOMProps } from 'expo/dom';
import { IS_DOM, useDOMImperativeHandle } from 'expo/dom';
import type { CSSProperties, Ref } from 'react';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createTextEditor } from './createTextEditor';
import type { EditorEvents, EditorStyle, WebviewEditorProps } from './types';

interface EditorPageProps extends Omit<WebviewEditorProps, 'style'> {
  onHeightChange?: (height: number) => void;
  /** For the web view that a phone shows the page in. */
  dom?: DOMProps;
}

/** Lines break as in a `pre`, so that the content stays one row of texts and pictures. */
const field: CSSProperties = {
  boxSizing: 'border-box',
  whiteSpace: 'pre-wrap',
  overflowWrap: 'anywhere',
  overflowY: 'auto',
  scrollbarWidth: 'none',
  outline: 'none',
  userSelect: 'text',
  cursor: 'text',
};

const hint: CSSProperties = {
  position: 'absolute',
  inset: '0 0 auto',
  overflow: 'hidden',
  whiteSpace: 'nowrap',
  textOverflow: 'ellipsis',
  pointerEvents: 'none',
  userSelect: 'none',
};

/** Firefox before version 136 can't edit a plain text alone, and would take the value for none. */
function getEditing(): 'plaintext-only' | true {
  const probe = document.createElement('div');
  probe.setAttribute('contenteditable', 'plaintext-only');
  return probe.contentEditable === 'plaintext-only' ? 'plaintext-only' : true;
}

function toFont({ fontFamily, fontSize, lineHeight, letterSpacing, paddingVertical, paddingHorizontal }: EditorStyle) {
  return {
    fontFamily: `${fontFamily}, sans-serif`,
    fontSize,
    lineHeight: `${lineHeight}px`,
    letterSpacing,
    padding: `0 ${paddingHorizontal}px`,
    // A border makes the room above and below: text that is scrolled away would show in a padding.
    border: 'solid transparent',
    borderWidth: `${paddingVertical}px 0`,
    // Whole lines come into sight, not just the letters, which are some 1.25 of their size high.
    scrollPadding: (lineHeight - 1.25 * fontSize) / 2,
  };
}

/** The editor as a page shows it: in the browser among the application's own elements, on a phone in a web view. */
export default function EditorPage({
  ref,
  placeholder,
  editable = true,
  editorStyle,
  initialHtml = '',
  onChange,
  onFocus,
  onBlur,
  onSubmit,
  onHeightChange,
}: EditorPageProps) {
  const element = useRef<HTMLDivElement>(null);
  const events = useRef<EditorEvents>({});
  const [editor] = useState(() => createTextEditor(events));
  const [editing] = useState(getEditing);
  const [isEmpty, setIsEmpty] = useState(true);
  const font = toFont(editorStyle);

  useLayoutEffect(() => {
    events.current = {
      onFocus,
      onBlur,
      onSubmit,
      onChange(html) {
        setIsEmpty(!html);
        onChange?.(html);
      },
    };
  });

  useLayoutEffect(() => editor.attach(element.current!), [editor]);

  const begin = useEffectEvent(() => initialHtml && editor.handle.setContentHTML(initialHtml));
  useEffect(() => void begin(), []);

  useEffect(() => {
    if (!onHeightChange) return undefined;
    const observer = new ResizeObserver(([entry]) => onHeightChange(entry!.borderBoxSize[0]!.blockSize));
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [onHeightChange]);

  useDOMImperativeHandle(ref as Ref<DOMImperativeFactory>, () => editor.handle as DOMImperativeFactory, [editor]);

  return (
    <div style={{ position: 'relative', flex: 1 }}>
      {IS_DOM && <style>{'body { margin: 0; }'}</style>}
      {isEmpty && (
        <div aria-hidden style={{ ...hint, ...font, color: editorStyle.placeholderColor }}>
          {placeholder}
        </div>
      )}
      <div
        ref={element}
        contentEditable={editable && editing}
        role="textbox"
        dir="auto"
        aria-multiline
        aria-label={placeholder}
        style={{
          ...field,
          ...font,
          color: editorStyle.color,
          caretColor: editorStyle.caretColor,
          minHeight: editorStyle.lineHeight + 2 * editorStyle.paddingVertical,
          maxHeight: editorStyle.maxHeight,
        }}
      />
    </div>
  );
}
