import { StyleSheet, View } from 'react-native';
import GemColorImg from '@/assets/images/gemColorImg.png';
import { IcoManagerBadge } from '@/design/icons';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { Picture } from '@/platform/image';
import type { TextPiece } from '../emoticons/emoticonText';
import type { ChatLook } from './BcChatUserMsg';
import { ChatBadge } from './ChatBadge';
import { ChatBadgeSub } from './ChatBadgeSub';
import { getGemColor } from './getGemColor';
import { getSponsorBadge } from './getSponsorBadge';
import { getLineStyle, MessageBody } from './MessageBody';
import { numberWithCommas } from './numberWithCommas';

interface ChatGemProps extends Pick<ChatLook, 'subscribeStyleInfo' | 'getSubscribeEmoticonUrl'> {
  gem: number;
  nickname: string;
  /** What the giver wrote, cut around its emoticons. */
  content?: TextPiece[];
  isVip?: boolean;
  isManager?: boolean;
  subscribeMonth?: number;
  weeklyTopRank?: number;
  monthlyTopRank?: number;
}

/** A gift of gems. The colour tells how large it is; the veils over it are dark in both themes, and the texts light. */
export function ChatGem({
  gem,
  nickname,
  content = [],
  isVip = false,
  isManager = false,
  subscribeMonth = 0,
  weeklyTopRank,
  monthlyTopRank,
  subscribeStyleInfo,
  getSubscribeEmoticonUrl,
}: ChatGemProps) {
  const { theme } = useTheme();
  const sponsorBadge = isVip && getSponsorBadge(monthlyTopRank, weeklyTopRank);
  return (
    <View style={[styles.box, { backgroundColor: theme[getGemColor(gem)] }]}>
      <View style={styles.giver}>
        <View style={styles.line}>
          {isManager && <ChatBadge icon={IcoManagerBadge} />}
          {!isManager && subscribeMonth > 0 && (
            <ChatBadgeSub subscribeMonth={subscribeMonth} subscribeStyleInfo={subscribeStyleInfo} />
          )}
          {sponsorBadge && <ChatBadge icon={sponsorBadge} />}
          <Text type="body/b_sm_sb" color="grey/grey850" style={styles.nickname}>
            {nickname}
          </Text>
        </View>
        {content.length > 0 && (
          <Text type="body/b_sm_sb" color="grey/grey850" style={getLineStyle(content)}>
            <MessageBody pieces={content} getSubscribeEmoticonUrl={getSubscribeEmoticonUrl} />
          </Text>
        )}
      </View>
      <View style={styles.amount}>
        <Picture source={GemColorImg} style={styles.gem} />
        <Text type="body/b_md_sb" color="label/labelFixedLight">
          {numberWithCommas(gem)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginVertical: 2, marginHorizontal: 8, borderRadius: 12, overflow: 'hidden' },
  giver: { gap: 2, paddingVertical: 8, paddingHorizontal: 12, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  line: { flexDirection: 'row', alignItems: 'center' },
  nickname: { flex: 1 },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  gem: { width: 24, height: 24 },
});
