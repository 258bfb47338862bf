import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What the editor can be told to do. Each change of the content is reported as if it had been typed. */
export type EditorHandle = {
  /** Replaces the content by one that `onChange` has told before. The cursor keeps its distance from the end. */
  setContentHTML(html: string): void;
  /** Puts a content that `onChange` has told before the present one. The cursor stays where it is. */
  insertAtStart(html: string): void;
  /** Puts a picture at the cursor; `style` is CSS text. */
  insertImage(address: string, style: string): void;
  insertText(text: string): void;
  insertClearContent(): void;
  /** "auto": as high as the content. */
  setEditEditorHeight(height: number | 'auto'): void;
  blurContentEditor(): void;
  /** Focuses the editor and brings up the keyboard, whatever the input mode was. */
  focusContentEditor(): void;
  /** Focuses the editor. The input mode decides about the keyboard. */
  focusEvent(): void;
  /** From now on the editor has its cursor without a keyboard on the screen. */
  setEditInputModeNone(): void;
  setEditInputModeText(): void;
};

/** Lengths in layout units. */
export interface EditorStyle {
  color: string;
  placeholderColor: string;
  caretColor: string;
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing: number;
  paddingVertical: number;
  paddingHorizontal: number;
  /** A longer content scrolls, and the line with the cursor stays in sight. */
  maxHeight: number;
}

export interface EditorEvents {
  /**
   * Tells the whole content after each change, "" when there is none: a `div` for each line, holding text, pictures
   * (`img` with `src` and `style`) or, when it is empty, a `br`. Of the characters "&", "<", ">" and the non-breaking
   * space stand as entities. What is pasted arrives as plain text.
   */
  onChange?: (html: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Enter on the computer's keyboard; with Shift it starts a new line, as a phone's return key always does. */
  onSubmit?: () => void;
}

export interface WebviewEditorProps extends EditorEvents {
  ref?: Ref<EditorHandle>;
  placeholder?: string;
  /** True by default. */
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
  editorStyle: EditorStyle;
  /** A content that `onChange` has told before, for the editor to begin with. */
  initialHtml?: string;
}
