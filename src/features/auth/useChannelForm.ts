import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import type { ApiFailure } from '@/api/records/errors';
import { toFailureText } from '@/api/toFailureText';
import type { HelperTextItem } from '@/components/fields/HelperTextList';
import { emptyField, useForm } from '@/hooks/useForm';
import { findNameError, toName } from './channelRules';
import { useCheckChannelIdMutation, useCheckNicknameMutation } from './hooks/authQueries';

type Name = 'channelId' | 'nickname';

/** The id and the nickname of a new channel: first the id alone and, once the server has found it free, both. */
export function useChannelForm() {
  const { t } = useTranslation();
  const { form, onChange, onReset } = useForm({ channelId: emptyField, nickname: emptyField });
  const [isNicknameField, setIsNicknameField] = useState(false);
  const [isCorrectChannelId, setIsCorrectChannelId] = useState(false);
  const [isCorrectNickname, setIsCorrectNickname] = useState(false);
  const { mutateAsync: checkChannelId, isPending: isChannelIdCheckPending } = useCheckChannelIdMutation();
  const { mutateAsync: checkNickname, isPending: isNicknamePending } = useCheckNicknameMutation();
  const nicknameInputRef = useRef<TextInput>(null);
  const names = { channelId: toName(form.channelId.value), nickname: toName(form.nickname.value) };
  /** The answer to the channel's creation was lost. The channel may be there, and its own names count as taken. */
  const mayBeMade = useRef(false);

  const accept = (name: Name) => onChange({ name, inputType: 'default', isValidate: true, errorMessage: '' });
  const refuse = (name: Name, errorMessage: string) =>
    onChange({ name, inputType: 'error', isValidate: false, errorMessage });
  /** Shows why a name wasn't accepted. If the answer was lost it stays valid, so that the next press asks again. */
  const tell = (name: Name, failure: ApiFailure) =>
    onChange({ name, inputType: 'error', isValidate: !failure.code, errorMessage: toFailureText(failure) });

  const type = (name: Name, value: string, error: ReturnType<typeof findNameError>) => {
    onChange({ name, value });
    if (error) refuse(name, t(error));
    else accept(name);
  };

  const refuseNickname = (failure: ApiFailure) => {
    setIsCorrectNickname(false);
    tell('nickname', failure);
  };

  /** These two answer with nothing when the server has refused the name, or hasn't answered. */
  const askForNickname = () =>
    checkNickname({ nickname: names.nickname }).then((answer) => {
      accept('nickname');
      setIsCorrectNickname(true);
      return answer;
    }, refuseNickname);
  const askForChannelId = () =>
    checkChannelId({ channelId: names.channelId }).then(
      (answer) => {
        accept('channelId');
        setIsCorrectChannelId(true);
        return answer;
      },
      (failure: ApiFailure) => {
        setIsCorrectChannelId(false);
        tell('channelId', failure);
      },
    );

  const goToNickname = () => {
    setIsNicknameField(true);
    nicknameInputRef.current?.focus();
  };

  const toLines = (name: Name, hint: string, note: string): HelperTextItem[] => {
    const { errorMessage } = form[name];
    return [
      { text: errorMessage || hint, status: errorMessage ? 'error' : 'enabled' },
      { text: note, status: 'accent' },
    ];
  };

  const isFilled = (name: Name) => form[name].value !== '' && form[name].isValidate;

  return {
    form,
    /** The id and the nickname as the server gets them. */
    names,
    nicknameInputRef,
    isNicknameField,
    isCorrectChannelId,
    isCorrectNickname,
    isChannelIdCheckPending,
    isNicknamePending,
    isDisableNextButton: !isFilled('channelId') || (isCorrectChannelId && !isFilled('nickname')),
    channelHelperList: toLines('channelId', t('membership.channelLengthHelper'), t('membership.channelNoteHelper')),
    nicknameHelperList: toLines('nickname', t('membership.nicknameLengthHelper'), t('membership.nicknameNoteHelper')),
    onReset,
    onChannelChange: (text: string) => type('channelId', text.toLowerCase(), findNameError('channel', text)),
    onNicknameChange: (text: string) => type('nickname', text, findNameError('nickname', text)),
    /** Shows under the current field why nothing is sent. The names stay valid. */
    warn: (errorMessage: string) =>
      onChange({ name: isNicknameField ? 'nickname' : 'channelId', inputType: 'error', errorMessage }),
    /** To be called when the channel wasn't created, or when the answer to its creation was lost. */
    refuseChannel(failure: ApiFailure) {
      mayBeMade.current = !failure.code;
      refuseNickname(failure);
    },
    /**
     * Checks the names that are filled in, and tells whether the channel can be made. An id that isn't refused leads to the
     * nickname.
     */
    async canMakeChannel() {
      if (mayBeMade.current) return true;
      const nickname = isNicknameField ? await askForNickname() : undefined;
      if (isNicknameField && !nickname) return false;
      const channelId = await askForChannelId();
      if (!channelId) return false;
      goToNickname();
      return Boolean(nickname?.isValid && channelId.isValid);
    },
  };
}
