import type { ComponentProps } from 'react';
import { ChatTextSheet } from './ChatTextSheet';

type Props = Omit<ComponentProps<typeof ChatTextSheet>, 'kind'>;

/** What viewers agree to before they chat. */
export const BottomSheetBcChatRuleSetting = (props: Props) => <ChatTextSheet {...props} kind="rule" />;
