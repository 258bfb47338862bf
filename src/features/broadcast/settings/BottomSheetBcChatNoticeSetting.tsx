import type { ComponentProps } from 'react';
import { ChatTextSheet } from './ChatTextSheet';

type Props = Omit<ComponentProps<typeof ChatTextSheet>, 'kind'>;

/** The announcement over the viewers' chat. */
export const BottomSheetBcChatNoticeSetting = (props: Props) => <ChatTextSheet {...props} kind="notice" />;
