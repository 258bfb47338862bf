import { Column } from '@/design/Column';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { IcoEmptyCharacter } from '@/design/icons';
import { useIsWide } from '@/stores/useDeviceStyleStore';

interface NonContentsProps {
  text?: string;
  buttonText?: string;
  onClickButton?: () => void;
}

export function NonContents({ text = '', buttonText = '', onClickButton }: NonContentsProps) {
  const padding = useIsWide() ? 12 : 16;
  return (
    <Column alignItems="center" justifyContent="center" gap={12} padding={padding}>
      <Icon icon={IcoEmptyCharacter} size={94} />
      <Text type="body/b_md_sb" color="label/labelTertiary">
        {text}
      </Text>
      <Button hierarchy="tertiary" size="40" alignSelf="center" text={buttonText} onPress={() => onClickButton?.()} />
    </Column>
  );
}
