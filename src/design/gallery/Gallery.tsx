import { View } from 'react-native';
import { useTheme } from '../useTheme';
import { Buttons } from './Buttons';
import { Choices } from './Choices';
import { Colors } from './Colors';
import { Avatars, Displays } from './Displays';
import { Icons } from './Icons';
import { Inputs } from './Inputs';
import { Rows } from './Rows';
import { Typography } from './Typography';

/** Every primitive in every form, for looking at. `npm run gallery` makes the pictures. */
export function Gallery() {
  const { theme } = useTheme();
  return (
    <View style={{ backgroundColor: theme['background/bgSecondary'], padding: 32 }}>
      <Colors />
      <Typography />
      <Icons />
      <Avatars />
      <Displays />
      <Buttons />
      <Choices />
      <Inputs />
      <Rows />
    </View>
  );
}
