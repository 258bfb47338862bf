import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CSSTransitionProperties } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import type { SubscribeInfo } from '@/api/records/items';
import { PressArea } from '@/design/buttons/PressArea';
import { Icon } from '@/design/Icon';
import { IcoArrowDownSm } from '@/design/icons';
import { Line } from '@/design/rows/Line';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { AccordionBadgeItem } from './AccordionBadgeItem';
import { AccordionEmoticonItem } from './AccordionEmoticonItem';
import { Fold, FOLD_TIME } from './Fold';

interface Props {
  type?: 'nickname' | 'emotion';
  title: string;
  subscribeInfo?: SubscribeInfo | null;
  /** Whom the badges are shown beside. */
  myNickname?: string;
}

/** One kind of what subscribers get. */
export function SubcribeBenefitsAccordion({ type = 'nickname', title, subscribeInfo, myNickname = '' }: Props) {
  const { theme } = useTheme();
  const [isOpen, setIsOpen] = useState(true);
  const backgroundColor = theme[isOpen ? 'grey/alpha/lightMidAlpha10' : 'grey/alpha/lightMidAlpha5'];
  return (
    <Animated.View style={[styles.box, transition, { backgroundColor }]}>
      <PressArea aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.head}>
        <Text type="label/lb_sm_sb" color="label/labelSecondary" style={styles.title}>
          {title}
        </Text>
        <Icon icon={IcoArrowDownSm} size={20} color="fill/fillSecondary" style={isOpen && styles.up} />
      </PressArea>
      <Fold isOpen={isOpen}>
        <Line type="secondary" padding="12" />
        {type === 'nickname' && (
          <AccordionBadgeItem badgeList={subscribeInfo?.subscribeBadgeList} myNickname={myNickname} />
        )}
        {type === 'emotion' && <AccordionEmoticonItem emotionList={subscribeInfo?.subscribeEmoticonList} />}
      </Fold>
    </Animated.View>
  );
}

const transition: CSSTransitionProperties = {
  transitionProperty: 'backgroundColor',
  transitionDuration: FOLD_TIME,
};

const styles = StyleSheet.create({
  box: { padding: 12, borderRadius: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  up: { transform: [{ scaleY: -1 }] },
});
