import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import type { ButtonProps } from '@/design/buttons/Button';
import { Button } from '@/design/buttons/Button';
import { IcoArrowLeft, IcoClose, IcoMore, IcoSearch, IcoShare } from '@/design/icons';
import { FULL_LOADING_LAYER } from '@/design/Loading';
import { useTheme } from '@/design/useTheme';
import { useIsLineAwaited } from '@/stores/useWaitingWrites';
import { BrandLogo } from './BrandLogo';

interface NavigationBarModalProps {
  /** "logo" shows the brand in place of the title, and no buttons but back and close. */
  type?: 'default' | 'logo';
  title?: string;
  showBackIcon?: boolean;
  showSearchIcon?: boolean;
  showShare?: boolean;
  showMoreIcon?: boolean;
  showCloseIcon?: boolean;
  /** The back and the close button. */
  onBackClick?: () => void;
  onSearchPress?: () => void;
  onSharePress?: () => void;
  onMoreClick?: () => void;
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
}

const BarButton = (props: ButtonProps) => <Button type="clear" size="44" {...props} />;

export function NavigationBarModal({
  type = 'default',
  title = '',
  showBackIcon = true,
  showSearchIcon = false,
  showShare = false,
  showMoreIcon = false,
  showCloseIcon = false,
  onBackClick,
  onSearchPress,
  onSharePress,
  onMoreClick,
  style,
  onLayout,
}: NavigationBarModalProps) {
  const { theme } = useTheme();
  const isDefault = type === 'default';
  /** A request waits for the connection, nobody knows for how long. The way back must not be covered meanwhile. */
  const isLineAwaited = useIsLineAwaited();
  return (
    <View
      onLayout={onLayout}
      style={[
        styles.bar,
        isDefault && styles.defaultBar,
        isLineAwaited && styles.uncovered,
        { backgroundColor: theme['background/bgSecondary'] },
        style,
      ]}
    >
      <Row style={[styles.side, isDefault && styles.wide]}>
        {showBackIcon && <BarButton icon={IcoArrowLeft} spokenName="Back" onPress={() => onBackClick?.()} />}
        {isDefault && (
          <Text
            type="heading/h_lg_sb"
            color="label/labelPrimary"
            numberOfLines={1}
            style={[styles.title, { marginLeft: showBackIcon ? 4 : 16 }]}
          >
            {title}
          </Text>
        )}
      </Row>
      {!isDefault && <BrandLogo />}
      <Row>
        {isDefault && showSearchIcon && (
          <BarButton icon={IcoSearch} spokenName="Search" onPress={() => onSearchPress?.()} />
        )}
        {isDefault && showShare && <BarButton icon={IcoShare} spokenName="Share" onPress={() => onSharePress?.()} />}
        {isDefault && showMoreIcon && <BarButton icon={IcoMore} spokenName="More" onPress={() => onMoreClick?.()} />}
        {showCloseIcon && <BarButton icon={IcoClose} spokenName="Close" onPress={() => onBackClick?.()} />}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 4 },
  defaultBar: { paddingLeft: 0, paddingRight: 8 },
  uncovered: { zIndex: FULL_LOADING_LAYER + 1 },
  side: { alignItems: 'center' },
  wide: { flex: 1, marginRight: 8 },
  title: { flex: 1 },
});
