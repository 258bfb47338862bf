import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Column } from '@/design/Column';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { IcoCharacterEmptyBox } from '@/design/icons';
import { useIsWide } from '@/stores/useDeviceStyleStore';

interface NonContentsProps {
  isImg?: boolean;
  text?: string;
  isText?: boolean;
  buttonText?: string;
  isButton?: boolean;
  onPress?: () => void;
  styleText?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** Fills the place of a channel's or a category's list that has nothing to show. */
export function NonContents({
  isImg = true,
  text = '',
  isText = true,
  buttonText,
  isButton = true,
  onPress,
  styleText,
  buttonStyle,
}: NonContentsProps) {
  const size = useIsWide() ? 120 : 100;
  return (
    <Column flex={1} alignItems="center" justifyContent="center" gap={12}>
      {isImg && <Icon icon={IcoCharacterEmptyBox} size={size} />}
      {isText && (
        <Text type="body/b_md_r" color="label/labelTertiary" style={styleText}>
          {text}
        </Text>
      )}
      {isButton && (
        <Button
          hierarchy="tertiary"
          size="40"
          alignSelf="center"
          text={buttonText}
          onPress={() => onPress?.()}
          style={buttonStyle}
        />
      )}
    </Column>
  );
}
