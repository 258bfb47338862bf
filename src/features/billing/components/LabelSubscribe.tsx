import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';

const texts = {
  consumeSubs: 'itembilling.subscription30Days',
  regularSubs: 'itembilling.monthlySubscription',
  endSubs: 'itembilling.subscriptionEnd',
};

interface Props {
  type?: keyof typeof texts;
}

/** Names the kind of a subscription that the member has. What one costs is on the button of `BottomSheetSubscribe`. */
export function LabelSubscribe({ type = 'consumeSubs' }: Props) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isOver = type === 'endSubs';
  return (
    <View style={[styles.pill, { borderColor: theme[isOver ? 'stroke/strokePrimary' : 'accent/accentPrimary'] }]}>
      <Text type="label/lb_xs_r" color={isOver ? 'label/labelSecondary' : 'accent/accentPrimary'}>
        {t(texts[type])}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 24,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 19,
  },
});
