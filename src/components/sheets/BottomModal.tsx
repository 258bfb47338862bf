import { useTheme } from '@/design/useTheme';
import { Backdrop } from './Backdrop';
import { HandleBar } from './HandleBar';
import type { SheetProps } from './Sheet';
import { Sheet } from './Sheet';

/** A sheet in the shape of a card, made to float: give it `detached`, `bottomInset` and side margins in `style`. */
export function BottomModal(props: SheetProps) {
  const { theme } = useTheme();
  return (
    <Sheet
      {...props}
      handleComponent={HandleBar}
      backdropComponent={Backdrop}
      backgroundStyle={{ backgroundColor: theme['container/ctnBgQuaternary'], borderRadius: 28 }}
    />
  );
}
