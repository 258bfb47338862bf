import type { SheetProps } from './Sheet';
import { Sheet } from './Sheet';

const snapPoints = ['100%'];

/** A sheet that is a whole screen. No drag closes it, and the back key only while another sheet is open beneath it. */
export function BottomSheetScreen(props: SheetProps) {
  return (
    <Sheet
      {...props}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      enablePanDownToClose={false}
      enableOverDrag={false}
      handleComponent={null}
      takesBackKey={false}
    />
  );
}
