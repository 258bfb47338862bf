import { useQueryClient } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Member } from '@/api/endpoints/Member';
import { usePatchChannelInfo } from '@/api/queries/ownChannels';
import type { ApiFailure } from '@/api/records/errors';
import { toFailureText } from '@/api/toFailureText';
import type { HelperTextItem } from '@/components/fields/HelperTextList';
import { SUFFIX_DEFAULT_URL } from '@/design/format/pictureAddress';
import { IcoCamera, IcoImage, IcoTrash } from '@/design/icons';
import { useToast } from '@/design/toast/useToast';
import { findNameError, toName } from '@/features/auth/channelRules';
import { useCheckNetwork } from '@/hooks/useCheckNetwork';
import { emptyField, useForm } from '@/hooks/useForm';
import { useImagePicker } from '@/hooks/useImagePicker';
import { useIsThere } from '@/hooks/useIsThere';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import type { PickedImage, PickerResult } from '@/platform/imagePicker/types';
import { keyboard } from '@/platform/keyboard';
import { toPictureFile } from '@/platform/upload/toPictureFile';
import { watchTokens } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { isPictureAllowed } from './isPictureAllowed';

/** In pixels. The largest avatar has 100 points, of up to four pixels each. */
const PICTURE_SIDE = 640;

/** Stands for the picture that is to be removed. */
const noPicture: PickedImage = { uri: '' };

/** The nickname and the picture of the member's current channel. */
export function useEditProfile() {
  const { t } = useTranslation();
  const client = useQueryClient();
  const { nickname = '', channelProfileImg = '', changeNicknameDate } = useUserStore(({ channel }) => channel) ?? {};
  const isNicknameResting = dayjs(changeNicknameDate ?? null).isAfter(dayjs());
  const { form, onChange } = useForm({ nickname: { ...emptyField, value: nickname, editable: !isNicknameResting } });
  /** The chosen picture, which isn't saved yet. */
  const [image, setImage] = useState<PickedImage>();
  const [isImageAlert, setIsImageAlert] = useState(false);
  const { openCamera, openPicker } = useImagePicker();
  const { onDisconnectedNetwork } = useCheckNetwork();
  // The picture of an earlier visit, still on its way, would otherwise replace the next one.
  const mutationKey = ['channel-profile', useUserStore(({ channel }) => channel?.channelId)];
  const patch = usePatchChannelInfo({ mutationKey });
  const oneAtATime = useOneAtATime();
  const isThere = useIsThere();
  const { addToast } = useToast();

  const field = form.nickname;
  const isDefaultImage = channelProfileImg.includes(SUFFIX_DEFAULT_URL);
  const typedNickname = toName(field.value);
  const isNicknameUnchanged = ['', nickname].includes(typedNickname) || !field.editable || !field.isValidate;

  const warn = (errorMessage: string) => {
    if (isThere()) onChange({ name: 'nickname', inputType: 'error', errorMessage });
    else addToast({ message: errorMessage });
  };

  const take = (result: PickerResult | null) => {
    const picked = result?.assets[0];
    if (!picked) return;
    if (!isPictureAllowed(picked)) return setIsImageAlert(true);
    setImage(picked);
    useUserStore.getState().toggleProfileImgRefreshing();
  };

  /** Brings the new profile to all screens. */
  const reload = async () => {
    const isSameSession = watchTokens();
    const { user: userInfo, channel, wallet } = await Member.GetMeInfo();
    if (!isSameSession()) return;
    const { setUser, lastLoginPlatform, toggleProfileImgRefreshing } = useUserStore.getState();
    setUser({ userInfo, channel, wallet, lastLoginPlatform });
    // Another one may have been chosen since the press.
    setImage((latest) => (latest === image ? undefined : latest));
    // Cards and lists show the channel too.
    void client.invalidateQueries();
    toggleProfileImgRefreshing();
  };

  const save = async () => {
    keyboard.dismiss();
    if (onDisconnectedNetwork(warn)) return;
    try {
      await patch.mutateAsync({
        nickname: isNicknameUnchanged ? undefined : typedNickname,
        file: image === noPicture ? null : image && { ...toPictureFile(image), longestSide: PICTURE_SIDE },
      });
    } catch (error) {
      const failure = error as ApiFailure;
      return warn(failure.code === 'CHA30008' ? t('membership.nicknameUnavailableError') : toFailureText(failure));
    }
    onChange({ name: 'nickname', inputType: 'default', errorMessage: '', editable: false });
    await reload().catch((error: unknown) => console.warn('profile', String(error)));
  };

  const nicknameHelperList: HelperTextItem[] = [{ text: t('accountmanagement.nicknamePolicy') }];
  if (isNicknameResting) {
    const date = dayjs(changeNicknameDate);
    const change = t('accountmanagement.nicknameChangeTime', { m: date.month() + 1, d: date.date() });
    nicknameHelperList.unshift({ text: change });
  }

  return {
    form,
    image,
    isDefaultImage,
    imageControlList: [
      {
        leftIcon: IcoCamera,
        text: t('accountmanagement.takeImage'),
        onPress: () => void openCamera().then(take),
      },
      {
        leftIcon: IcoImage,
        text: t('accountmanagement.pickImage'),
        onPress: () => void openPicker().then(take),
      },
      ...(isDefaultImage
        ? []
        : [{ leftIcon: IcoTrash, text: t('accountmanagement.deleteImage'), onPress: () => setImage(noPicture) }]),
    ],
    isImageAlert,
    setIsImageAlert,
    nicknameHelper: t('accountmanagement.nicknameLengthHelper'),
    nicknameHelperList,
    isDisabledSaveButton: (!image && isNicknameUnchanged) || patch.isPending,
    /** "pending-avatar" while a picture is on its way. */
    statusMutation: image ? (`${patch.status}-avatar` as const) : patch.status,
    onNicknameChange(value: string) {
      const error = findNameError('nickname', value);
      onChange({
        name: 'nickname',
        value,
        inputType: error ? 'error' : 'default',
        isValidate: !error,
        errorMessage: error ? t(error) : '',
      });
    },
    onReset: () => onChange({ name: 'nickname', value: '', inputType: 'default', isValidate: true, errorMessage: '' }),
    onSave: () => oneAtATime(save),
  };
}
