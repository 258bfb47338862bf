import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { IcoHeart, IcoHeartFill } from '@/design/icons';
import { useTheme } from '@/design/useTheme';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';

interface CateButtonFollowProps extends Omit<PressAreaProps, 'children'> {
  follow?: boolean;
}

export function CateButtonFollow({ follow = false, style, ...rest }: CateButtonFollowProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  return (
    <PressArea
      aria-label={t(follow ? 'common.following' : 'common.follow')}
      {...rest}
      style={[styles.surface, style]}
    >
      {({ pressed }) => (
        <View style={[styles.layer, pressed && { backgroundColor: theme['action/actActivePrimary'] }]}>
          <Icon icon={follow ? IcoHeartFill : IcoHeart} color={follow ? 'red/radicalRed500' : 'fill/fillPrimary'} />
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  surface: { alignSelf: 'flex-start', borderRadius: 12, overflow: 'hidden' },
  layer: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
