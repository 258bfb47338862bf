import { useBottomSheetThumbCard } from '@/components/cards/menu/useBottomSheetThumbCard';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { CurationList } from '../components/CurationList';
import { ScreenHeader } from '../components/ScreenHeader';

/** A section of the Home tab in full, as it was when "See all" was pressed. */
export function CurationListScreen() {
  const { header, item } = useStackNavigation<'curation-list'>().route.params;
  const { onMorePress, onUndoPress, onSettingPress, ...menu } = useBottomSheetThumbCard();
  return (
    <BasicContainer bottomInset={false}>
      <ScreenHeader title={header} />
      {item.type !== 'category' && (
        <CurationList thumbCardList={item.contentList} menu={{ onMorePress, onUndoPress, onSettingPress }} />
      )}
      {menu.renderBottomSheetThumbCard()}
      {menu.renderBottomSheetVideoReport()}
    </BasicContainer>
  );
}
