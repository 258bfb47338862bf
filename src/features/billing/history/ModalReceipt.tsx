import { useTranslation } from 'react-i18next';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { useOpenSheet } from '@/components/sheets/useOpenSheet';
import { Button } from '@/design/buttons/Button';
import { Icon } from '@/design/Icon';
import { IcoBrandLogoLight, IcoClose } from '@/design/icons';
import { PressArea } from '@/design/buttons/PressArea';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { DateFormatType, timeFormatCommon } from '@/hooks/timeFormat';
import { useInsets, useIsWide } from '@/stores/useDeviceStyleStore';
import { currencySymbol } from '../components/currencySymbol';

interface InfoItemProps {
  title: string;
  value: string;
  twoLineValue?: string;
}

const InfoItem = ({ title, value, twoLineValue = '' }: InfoItemProps) => (
  <View style={styles.info}>
    <Text type="label/lb_sm_r" color="label/labelQuaternary" style={styles.half}>
      {title}
    </Text>
    <View style={styles.half}>
      {[value, twoLineValue].filter(Boolean).map((line) => (
        <Text key={line} type="label/lb_sm_sb" color="label/labelFixedDark" style={styles.value}>
          {line}
        </Text>
      ))}
    </View>
  </View>
);

function DottedLine() {
  const { theme } = useTheme();
  return (
    <View style={styles.dots}>
      <View style={[styles.dotted, { borderColor: theme['label/labelQuaternary'] }]} />
    </View>
  );
}

interface Props {
  visible: boolean;
  /** The channel subscribed to. */
  channelId?: string;
  transactionId: string;
  paymentDate: string;
  paymentMethod: string;
  price: number;
  priceCur: string;
  item: string;
  onClose: () => void;
}

/** The receipt of one payment, as light as paper in every theme. */
export function ModalReceipt({ visible, onClose, channelId = '', item, price, priceCur, ...payment }: Props) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { top, bottom } = useInsets();
  const isWide = useIsWide();
  useOpenSheet(visible, onClose);
  return (
    <Modal
      transparent
      visible={visible}
      animationType="slide"
      aria-label={t('itembilling.TransactionInfo')}
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={onClose}
    >
      <ScrollView contentContainerStyle={{ paddingTop: top + 56, paddingBottom: bottom + 16 }}>
        <View
          style={[
            styles.paper,
            isWide ? styles.wide : styles.narrow,
            {
              backgroundColor: theme['label/labelFixedLight'],
              borderColor: theme['label/labelSecondary'],
            },
          ]}
        >
          <View style={styles.ends}>
            <Icon icon={IcoBrandLogoLight} width={112} height={34} />
            <PressArea spokenName="Close" hitSlop={12} onPress={onClose}>
              <Icon icon={IcoClose} size={24} color="label/labelFixedDark" />
            </PressArea>
          </View>
          <DottedLine />
          <Text type="heading/h_md_sb" color="label/labelFixedDark" style={styles.heading}>
            {t('itembilling.TransactionInfo')}
          </Text>
          <InfoItem title={t('itembilling.transactionID')} value={payment.transactionId} />
          <InfoItem
            title={t('itembilling.paymentDate')}
            value={timeFormatCommon(payment.paymentDate)}
            twoLineValue={timeFormatCommon(payment.paymentDate, DateFormatType.OnlyTime)}
          />
          <InfoItem title={t('itembilling.PaymentMethod')} value={payment.paymentMethod} />
          <DottedLine />
          <InfoItem
            title={t('itembilling.item')}
            value={isWide ? `${item} ${channelId}`.trim() : item}
            twoLineValue={isWide ? '' : channelId}
          />
          <DottedLine />
          <View style={styles.ends}>
            <Text type="heading/h_md_sb" color="label/labelFixedDark">
              {`${t('itembilling.price')} \n`}
              <Text type="label/lb_xs_r" color="label/labelFixedDark">
                ({t('itembilling.excludingTax')})
              </Text>
            </Text>
            <Text type="heading/h_md_sb" color="label/labelFixedDark">
              {`${currencySymbol(priceCur)} ${price}`}
            </Text>
          </View>
          <Button
            hierarchy="secondary"
            size="44"
            width={190}
            alignSelf="center"
            text={t('itembilling.confirmButton')}
            onPress={onClose}
            style={styles.button}
          />
        </View>
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  paper: { padding: 20, borderWidth: 8 },
  wide: { width: 360, alignSelf: 'center' },
  narrow: { marginHorizontal: 16 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { marginBottom: 12 },
  info: { flexDirection: 'row', paddingVertical: 4 },
  half: { flex: 1 },
  value: { textAlign: 'right' },
  /** A dotted line. A view has dots on all its sides or on none, so all but the upper side are cut off. */
  dots: { height: 1, marginVertical: 20, overflow: 'hidden' },
  dotted: { height: 3, borderWidth: 1, borderStyle: 'dashed' },
  button: { marginTop: 24 },
});
