import { ButtonCircle } from '@/design/buttons/ButtonCircle';
import { IcoKeyboard, IcoSmile } from '@/design/icons';
import type { EmoticonEditor } from '../inputs/useEmoticonEditor';

type EmoticonToggleProps = Pick<EmoticonEditor, 'isEmoticonIcon' | 'onEmoticonIconPress' | 'onKeyboardIconPress'>;

/** Stands in an input with emoticons and changes between them and the keyboard. */
export const EmoticonToggle = ({ isEmoticonIcon, onEmoticonIconPress, onKeyboardIconPress }: EmoticonToggleProps) => (
  <ButtonCircle
    type="clear"
    size="44"
    keepsFocus
    icon={isEmoticonIcon ? IcoKeyboard : IcoSmile}
    spokenName={isEmoticonIcon ? 'Keyboard' : 'Emoticons'}
    onPress={isEmoticonIcon ? onKeyboardIconPress : onEmoticonIconPress}
  />
);
