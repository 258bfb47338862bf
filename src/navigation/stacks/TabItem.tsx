import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/design/Avatar';
import { Icon } from '@/design/Icon';
import type { Drawing } from '@/design/icons/drawing';
import { Text } from '@/design/Text';
import { useIsSignedIn, useUserStore } from '@/stores/useUserStore';

interface Props {
  label: string;
  icon: Drawing;
  focused: boolean;
  /** Shows the signed-in member's channel instead of the icon. */
  isMember: boolean;
}

export function TabItem({ label, icon, focused, isMember }: Props) {
  const isSignedIn = useIsSignedIn();
  const picture = useUserStore(({ channel }) => channel?.channelProfileImg);

  return (
    <View style={styles.item}>
      {isMember && isSignedIn ? (
        <Avatar type="tab" size="24" imageUri={picture} useGray isActive={focused} />
      ) : (
        <Icon icon={icon} size={24} color={focused ? 'accent/accentPrimary' : 'fill/fillTertiary'} />
      )}
      <Text type="label/lb_xs_r" color={focused ? 'label/labelSecondary' : 'label/labelQuaternary'}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { width: 62, padding: 4, alignItems: 'center' },
});
