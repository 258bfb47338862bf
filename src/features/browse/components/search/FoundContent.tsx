import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { NavigationBarInput } from '@/components/headers/NavigationBarInput';
import { TitleSection } from '@/components/headers/TitleSection';
import { ContentList } from '../ContentList';
import type { useSearchFilters } from '../../hooks/useSearchFilters';
import { FilterRow } from '../FilterRow';

/** What a screen with all streams or videos of a search is opened with. */
export interface FoundContentProps {
  inputValue: string;
  /** The word is a tag. */
  isSearchTag?: boolean;
}

interface Props
  extends ReturnType<typeof useSearchFilters>,
    Pick<ComponentProps<typeof ContentList>, 'query' | 'thumbCardList' | 'keyUniquePreview' | 'emptyText'> {
  title: string;
}

/** All streams or all videos of a search, in whose place another word can be searched for. */
export function FoundContent({ title, params, change, buttons, renderSheets, ...list }: Props) {
  return (
    <BasicContainer>
      <NavigationBarInput
        inputValueParam={params.searchWord}
        onSubmitInput={(searchWord) => change({ searchWord, tagType: 'none' })}
      />
      <TitleSection margin title={title} showButton={false} />
      <FilterRow buttons={buttons} />
      <ContentList
        {...list}
        isShown={useIsFocused()}
        infoType="search"
        numberOfLinesTitle={2}
        hasMenu={false}
        hasRefresh={false}
        topButtonLift={12}
      />
      {renderSheets()}
    </BasicContainer>
  );
}
