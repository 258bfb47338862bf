import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Text } from '@/design/Text';
import { PressArea } from '@/design/buttons/PressArea';
import { CommentText, useFold } from '@/features/comments/postComments';

interface Props {
  text: string;
  getSubscribeEmoticonUrl?: (keyword: string) => string | undefined;
}

/** The text of a post. It stays invisible until its lines are counted, so that it appears together with its button. */
export function PostText({ text, getSubscribeEmoticonUrl }: Props) {
  const { t } = useTranslation();
  const { canFold, isFolded, switchFold, foldProps } = useFold();
  const [isMeasured, setIsMeasured] = useState(false);
  return (
    <View style={{ opacity: isMeasured ? 1 : 0 }}>
      <CommentText
        type="body/b_sm_r"
        text={text}
        getSubscribeEmoticonUrl={getSubscribeEmoticonUrl}
        numberOfLines={foldProps.numberOfLines}
        onCountLines={(lines) => {
          foldProps.onCountLines(lines);
          setIsMeasured(true);
        }}
      />
      {canFold && (
        <PressArea onPress={switchFold} hitSlop={8}>
          <Text type="body/b_sm_r" color="label/labelTertiary">
            {t(isFolded ? 'channeldetail.seeMoreText' : 'channeldetail.seeLessText')}
          </Text>
        </PressArea>
      )}
    </View>
  );
}
