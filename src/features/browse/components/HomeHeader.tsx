import { AppHeader } from '@/components/headers/AppHeader';
import { useBroadcastMoveScreen } from '@/features/broadcast/useBroadcastMoveScreen';
import { SearchableHeader } from './SearchableHeader';

/** The brand, the search and the way to the studio. */
export function HomeHeader() {
  const { onClickBroadcast, renderBottomSheetStreamServiceTerms, renderStreamServiceTermsAlert } =
    useBroadcastMoveScreen();
  return (
    <>
      <SearchableHeader
        renderTitleBar={(onClickSearch) => (
          <AppHeader onClickSearch={onClickSearch} onClickBroadcast={() => void onClickBroadcast()} />
        )}
      />
      {renderBottomSheetStreamServiceTerms()}
      {renderStreamServiceTermsAlert()}
    </>
  );
}
