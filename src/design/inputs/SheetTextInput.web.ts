/** A page has no keyboard that a sheet would have to make room for, and the sheet's own input fails there on a blur. */
export { TextInput as SheetTextInput } from 'react-native';
