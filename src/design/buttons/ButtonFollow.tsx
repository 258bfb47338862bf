import { useTranslation } from 'react-i18next';
import type { DimensionValue } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { IcoHeart, IcoHeartFill } from '@/design/icons';
import type { ColorKey } from '@/design/tokens';
import { useTheme } from '@/design/useTheme';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';
import { toReach } from './toReach';
import { toLength } from './toLength';

type FollowSize = '32' | '40' | '44';

export interface ButtonFollowProps extends Omit<PressAreaProps, 'children'> {
  isFollow?: boolean;
  size?: FollowSize;
  /** "narrowPlace" shows the heart alone. */
  type?: 'default' | 'narrowPlace';
  /** What the button of a followed channel says: "Following" or "Remove". */
  textType?: 'default' | 'remove';
  width?: DimensionValue | `${number}px`;
}

const followedTexts = { default: 'common.following', remove: 'common.remove' };

const heartSizes = { '32': undefined, '40': 20, '44': 16 };

export const getBgColor = (isFollow: boolean): ColorKey => (isFollow ? 'fill/fillQuinary' : 'primary');

export const getButtonSize = (size: FollowSize, onlyIcon: boolean) =>
  onlyIcon ? { width: Number(size), height: Number(size) } : sizes[size];

/** The heart's colour. */
export const getButtonFollowColor = (isFollow: boolean): ColorKey =>
  isFollow ? 'fill/fillSecondary' : 'fill/fillFixedDark';

export function ButtonFollow({
  isFollow = false,
  size = '32',
  type = 'default',
  textType = 'default',
  width,
  style,
  ...rest
}: ButtonFollowProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const onlyIcon = type === 'narrowPlace';
  const heartSize = heartSizes[size];
  const text = t(isFollow ? followedTexts[textType] : 'common.follow');
  return (
    <PressArea
      aria-label={text}
      hitSlop={toReach(Number(size), onlyIcon ? Number(size) : undefined)}
      {...rest}
      style={[
        styles.surface,
        { width: toLength(width), borderRadius: size === '32' ? 8 : 12, backgroundColor: theme[getBgColor(isFollow)] },
        style,
      ]}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.layer,
            getButtonSize(size, onlyIcon),
            pressed && { backgroundColor: theme[isFollow ? 'action/actHoverPrimary' : 'action/actFixedHoverDark'] },
          ]}
        >
          {heartSize && (
            <Icon
              icon={pressed || isFollow ? IcoHeartFill : IcoHeart}
              size={heartSize}
              color={getButtonFollowColor(isFollow)}
            />
          )}
          {!onlyIcon && (
            <Text type="callToAction/cta_sm_sb" color={isFollow ? 'label/labelSecondary' : 'label/labelFixedDark'}>
              {text}
            </Text>
          )}
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  surface: { alignSelf: 'flex-start', overflow: 'hidden' },
  layer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});

const sizes = StyleSheet.create({
  '32': { height: 32, paddingHorizontal: 8 },
  '40': { height: 40, paddingHorizontal: 12, gap: 4 },
  '44': { height: 44, paddingHorizontal: 12, gap: 6 },
});
