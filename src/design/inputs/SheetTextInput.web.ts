/** A browser has no keyboard that needs room from a sheet, and the sheet's own input fails there on a blur. */
export { TextInput as SheetTextInput } from 'react-native';
