import { StyleSheet } from 'react-native';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { PressArea } from '@/design/buttons/PressArea';
import { toReach } from '@/design/buttons/toReach';
import { IcoInfo } from '@/design/icons';
import { IsAndroid } from '@/platform/system';

export interface InputLabelGroupProps {
  labelText?: string;
  isInfoIcon?: boolean;
  onClickInfoIcon?: () => void;
  isTextLabel?: boolean;
  isTextCounter?: boolean;
  /** The current length. The caller counts and limits. */
  textCounter?: number;
  maxLength?: number;
  editable?: boolean;
}

export const InputLabelGroup = ({
  labelText,
  isInfoIcon = false,
  onClickInfoIcon,
  isTextLabel = true,
  isTextCounter = true,
  textCounter,
  maxLength,
  editable = false,
}: InputLabelGroupProps) => (
  <Row alignItems="center">
    <Row alignItems="center" flex={1}>
      {isTextLabel && (
        <Text type="label/lb_sm_r" color={editable ? 'label/labelSecondary' : 'label/labelTertiary'}>
          {labelText}
        </Text>
      )}
      {isInfoIcon && (
        <PressArea
          spokenName="Information"
          hitSlop={toReach(16, 16)}
          onPress={() => onClickInfoIcon?.()}
          style={styles.info}
        >
          <Icon icon={IcoInfo} size={16} color="fill/fillTertiary" />
        </PressArea>
      )}
    </Row>
    {isTextCounter && (
      <Text
        type="label/lb_sm_r"
        color={editable ? 'label/labelTertiary' : 'label/labelQuaternary'}
        style={styles.counter}
      >
        {`${textCounter}/${maxLength}`}
      </Text>
    )}
  </Row>
);

const styles = StyleSheet.create({
  info: { marginLeft: 4, marginTop: IsAndroid ? 1 : 0 },
  counter: { alignSelf: 'flex-end', paddingHorizontal: 8 },
});
