import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Row } from '@/design/Row';
import { Button } from '@/design/buttons/Button';
import { ButtonFollow } from '@/design/buttons/ButtonFollow';
import { IcoCheckSm } from '@/design/icons';

export interface ButtonChannelProps {
  isFollow?: boolean;
  onClickFollow?: () => void;
  isSubscribed?: boolean;
  /** Without it there is no button to subscribe. */
  onClickSubscribe?: () => void;
  /** For a notification bell. Players hand it in, but no bell is drawn. */
  isNotifyBan?: boolean;
  onClickAlarm?: () => void;
}

/** What a viewer can do for the channel they watch. */
export function ButtonChannel({ isFollow, onClickFollow, isSubscribed = false, onClickSubscribe }: ButtonChannelProps) {
  const { t } = useTranslation();
  return (
    <Row gap={8}>
      <ButtonFollow size="40" isFollow={isFollow} onPress={() => onClickFollow?.()} style={styles.share} />
      {onClickSubscribe && (
        <Button
          size="40"
          hierarchy="tertiary"
          icon={isSubscribed ? IcoCheckSm : undefined}
          text={t(isSubscribed ? 'itembilling.subsBeInUse' : 'itembilling.subscribeButtonText')}
          onPress={onClickSubscribe}
          style={styles.share}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({ share: { flex: 1 } });
