import { useReducer } from 'react';
import { Channel } from '@/api/endpoints/Channel';
import { LocaleInfo } from '@/i18n/LocaleInfo';
import { generateSelectItem } from '@/i18n/localeMap';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import { extractLanguageCode } from './extractLanguageCode';
import { useChatTranslationStore } from './useChatTranslationStore';

/** How long the translate button of a row stays up. */
const BUTTON_TIME = 10_000;

const MAX_TRANSLATIONS = 30;

function getTargetLanguage() {
  const { uiLanguageList } = useLocaleStore.getState();
  return extractLanguageCode(generateSelectItem(uiLanguageList)?.code || LocaleInfo.getLanguage())!;
}

/** The translation of one message, and the button that asks for it. */
export function useChatTranslation(chatMessage: string, logIdentity: string, isChatTranslation: boolean) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const { translationChatMessages, translationChatButtonStatus, ...store } = useChatTranslationStore.getState();
  const translation = translationChatMessages.get(logIdentity);

  /** Shows the translate button, or hides it again. Every press also hides it after a while. */
  function handleShowTranslationButton() {
    const isUp = translationChatButtonStatus.get(logIdentity);
    if (isUp) translationChatButtonStatus.delete(logIdentity);
    else store.setTranslationChatButtonStatus({ key: logIdentity, value: chatMessage });
    // The timer isn't cleared when the row unmounts, or a row that comes back would show its button for good.
    setTimeout(() => {
      translationChatButtonStatus.delete(logIdentity);
      redraw();
    }, BUTTON_TIME);
    redraw();
  }

  async function handleShowTranslationMsg() {
    try {
      const { translated } = await Channel.getChannelTranslation({
        translateText: chatMessage,
        targetLanguageCode: getTargetLanguage(),
      });
      if (translationChatMessages.size > MAX_TRANSLATIONS) translationChatMessages.clear();
      store.setTranslationChatMessages({ key: logIdentity, value: { chatMessage, translated, logIdentity } });
      redraw();
    } catch (error) {
      console.warn('translation error', String(error));
    }
  }

  return {
    translated: translation?.translated,
    isButtonUp: isChatTranslation && !translation && Boolean(translationChatButtonStatus.get(logIdentity)),
    handleShowTranslationButton,
    handleShowTranslationMsg,
  };
}
