import { useTranslation } from 'react-i18next';
import { IcoArrowRightSm } from '@/design/icons';
import type { Drawing } from '@/design/icons/drawing';
import { ListItem } from '@/design/rows/ListItem';

interface MenuRowProps {
  /** The key of the row's text. */
  title: string;
  icon: Drawing;
  /** What is chosen at present. */
  label?: string;
  /** The row leads to another page. */
  hasArrow?: boolean;
  onPress: () => void;
}

export function MenuRow({ title, icon, label, hasArrow = true, onPress }: MenuRowProps) {
  const { t } = useTranslation();
  return (
    <ListItem
      type="icon"
      text={t(title)}
      leftIcon={icon}
      label={label}
      rightIcon={hasArrow ? IcoArrowRightSm : undefined}
      onPress={onPress}
    />
  );
}
