import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import type { ComponentType, Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** The bottom sheet's own input: the sheet moves up with the keyboard while it has the focus. */
export const SheetTextInput = BottomSheetTextInput as ComponentType<TextInputProps & { ref?: Ref<TextInput> }>;
