import { StyleSheet, View } from 'react-native';
import type { AvatarSize } from '../Avatar';
import { Avatar } from '../Avatar';
import { Badge } from '../Badge';
import { CateData } from '../CateData';
import { EmptyBox } from '../EmptyBox';
import { LiveTimer } from '../LiveTimer';
import { Loading } from '../Loading';
import { Switch } from '../Switch';
import type { ThumbLabelType } from '../ThumbLabel';
import { ThumbLabel } from '../ThumbLabel';
import { ToastItem } from '../toast/ToastItem';
import { ToastAction } from '../toast/types';
import { VideoTimer } from '../VideoTimer';
import { Section } from './Section';

const sizes: AvatarSize[] = ['24', '28', '40', '56', '64', '100'];
const labels: ThumbLabelType[] = ['live', 'replay', 'clip', 'recent', 'viewers', 'time'];
const toast = { id: '', action: ToastAction.ADD, autoCloseTime: 0, isAutoClose: false, visible: true };

export const Avatars = () => (
  <Section title="Avatars">
    {sizes.map((size) => (
      <Avatar key={size} size={size} live />
    ))}
    <Avatar size="64" live dotStyle="icon" />
    <Avatar size="64" useGray />
    <Avatar size="24" type="tab" isActive useGray />
  </Section>
);

export const Displays = () => (
  <Section title="Labels, counts, messages">
    {labels.map((type) => (
      <ThumbLabel key={type} type={type} viewer="9,999" time={65_000} />
    ))}
    <ThumbLabel size="28" />
    <Badge value={7} />
    <Badge value="12" hierarchy="accent" fontWeightBadge="sb" />
    <Badge value={3} size="md" />
    <Badge value="99+" size="md" hierarchy="accent" fontWeightBadge="sb" />
    <CateData value={12_250} />
    <CateData value={1} />
    <CateData value={1001} type="watching" />
    <View style={styles.video}>
      <LiveTimer />
      <VideoTimer />
    </View>
    <Switch value />
    <Switch value={false} />
    <View style={styles.toasts}>
      <ToastItem toast={{ ...toast, message: 'The link has been copied.' }} animationDuration={0} />
      <ToastItem toast={{ ...toast, message: 'Removed from\\nyour list.', isUndoButton: true }} animationDuration={0} />
    </View>
    <EmptyBox text="No assigned moderators." />
    <View style={styles.loading}>
      <Loading />
    </View>
  </Section>
);

const styles = StyleSheet.create({
  video: { flexDirection: 'row', gap: 16, backgroundColor: '#17191c' },
  toasts: { width: 300 },
  loading: { width: 100, height: 100 },
});
