import { useTranslation } from 'react-i18next';
import { SearchList } from '@/components/fields/SearchList';
import { TextField } from '@/components/fields/TextField';
import { useTheme } from '@/design/useTheme';
import { keyboard } from '@/platform/keyboard';
import type { useInputSearchCategory } from './useInputSearchCategory';

interface Props {
  field: ReturnType<typeof useInputSearchCategory>;
  /** The clip was submitted without a category. */
  isMissing: boolean;
  onClear: () => void;
}

/** The category of a clip, searched by its name. */
export function ClipCategoryField({ field, isMissing, onClear }: Props) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <TextField
      bottmSheetMode
      size="48"
      labelText={t('category.header')}
      aria-label={t('category.header')}
      isTextCounter={false}
      value={field.inputValueSearchCategory}
      inputType={isMissing ? 'error' : 'default'}
      placeholder={t(isMissing ? 'vod.categoryRequired' : 'vod.enterTheSubject')}
      placeholderTextColor={theme[isMissing ? 'label/labelPrimary' : 'label/labelTertiary']}
      onChange={field.onDebounceChangeValueSearchCategory}
      onBlur={field.onBlurSearchCategory}
      onClear={() => {
        field.onResetSearchCategory();
        onClear();
      }}
    >
      {field.suggestions.length > 0 && (
        <SearchList
          dataSearchList={field.suggestions}
          onPressSearchListItem={(item) => {
            field.onPickCategory(item);
            keyboard.dismiss();
          }}
        />
      )}
    </TextField>
  );
}
