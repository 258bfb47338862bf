export * from './content';
export { EmptyBox } from './empty/EmptyBox';
export { SearchList } from './fields/SearchList';
export { MenuPopupHeader } from './headers/MenuPopupHeader';
export { TitleGroup } from './headers/TitleGroup';
