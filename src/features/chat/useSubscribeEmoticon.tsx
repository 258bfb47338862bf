import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useGetSubscribeEmoticons } from '@/api/queries/items';
import type { SubscribeEmoticon } from '@/api/records/items';
import { Text } from '@/design/Text';
import { Picture } from '@/platform/image';
import { cutAroundEmoticons, toSentText } from './emoticons/emoticonText';

/** Leads from a keyword or a whole token to the picture's address, and from the address to the keyword. */
const toMap = (emoticons: SubscribeEmoticon[]) =>
  new Map(
    emoticons.flatMap(({ emoticonKeyword: keyword, emoticonImgUrl: address }) => [
      [keyword, address] as const,
      [`{:${keyword}:}`, address] as const,
      [address, keyword] as const,
    ]),
  );

/**
 * The emoticons that a channel's subscribers may use, for texts in both directions: from the editor to the server, and
 * from there to the screen. All of it is made anew when the list arrives, so that texts without pictures get theirs.
 */
export function useSubscribeEmoticon({ channelId }: { channelId: string }) {
  const { data, isSuccess } = useGetSubscribeEmoticons(channelId);

  const texts = useMemo(() => {
    const subscribeEmoticonMap = toMap(data?.subscribeEmoticonList ?? []);
    const getSubscribeEmoticonUrl = (key: string) => subscribeEmoticonMap.get(key) ?? '';
    return {
      subscribeEmoticonMap,
      getSubscribeEmoticonUrl,
      /** The text that is sent for the editor's content. The length limit applies to this text. */
      parseHtmlContent: (html: string) => toSentText(html, getSubscribeEmoticonUrl),
      /** The text with its pictures, to stand within a `Text`. */
      renderMessage: (text: string) =>
        cutAroundEmoticons(text).map(({ text, keyword }, place) => {
          const address = keyword && getSubscribeEmoticonUrl(keyword);
          return address ? (
            <Picture key={place} source={{ uri: address }} style={styles.emoticon} />
          ) : (
            <Text key={place} type="body/b_sm_r_lhs" color="label/labelSecondary">
              {text}
            </Text>
          );
        }),
    };
  }, [data]);

  return { ...texts, subscribEmoticonLoadingIsSuccess: isSuccess };
}

const styles = StyleSheet.create({
  emoticon: { width: 20, height: 20, verticalAlign: 'middle' },
});
