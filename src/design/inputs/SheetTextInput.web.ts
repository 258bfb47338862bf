import type { ComponentProps } from 'react';
import { createElement } from 'react';
import { TextInput } from 'react-native';

const mark = { dataSet: { sheetInput: true } };

/** Stands in for the bottom sheet's own input, which fails in a browser on a blur. Sheets know it by its mark. */
export const SheetTextInput = (props: ComponentProps<typeof TextInput>) =>
  createElement(TextInput, { ...props, ...mark });
