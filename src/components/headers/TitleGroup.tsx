import { StyleSheet } from 'react-native';
import { Column } from '@/design/Column';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { PressArea } from '@/design/buttons/PressArea';
import { IcoError } from '@/design/icons';
import { BrandLogo } from './BrandLogo';

interface TitleGroupProps {
  isIcon?: boolean;
  type?: 'LogoTitle' | 'IconTitle';
  title?: string;
  description?: string;
  onPressLogo?: () => void;
}

export const TitleGroup = ({
  isIcon = false,
  type = 'LogoTitle',
  title,
  description,
  onPressLogo,
}: TitleGroupProps) => (
  <Column alignItems="center" gap={12}>
    {isIcon && type === 'LogoTitle' && (
      <PressArea aria-label="KIVO" onPress={onPressLogo}>
        <BrandLogo width={118} height={40} />
      </PressArea>
    )}
    {isIcon && type === 'IconTitle' && <Icon icon={IcoError} size={52} color="red/red400" />}
    {!!(title || description) && (
      <Column alignItems="center" gap={8}>
        {!!title && (
          <Text type="heading/h_lg_b" color="label/labelPrimary" style={styles.text}>
            {title}
          </Text>
        )}
        {!!description && (
          <Text type="body/b_sm_r" color="label/labelTertiary" style={styles.text}>
            {description}
          </Text>
        )}
      </Column>
    )}
  </Column>
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
