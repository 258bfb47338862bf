import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ButtonLike } from '@/components/player/ButtonLike';
import { Button } from '@/design/buttons/Button';
import { IcoReply } from '@/design/icons';

interface ChatCommentFunctionTopProps {
  isLike?: boolean;
  /** The comment or post can't be liked. */
  isBlock?: boolean;
  likeCount?: number;
  showMoreButton?: boolean;
  showReplyButton?: boolean;
  /** The whole text is shown, and can be folded. */
  isFold?: boolean;
  onClickLikeButton?: () => void;
  onClickReplyButton?: () => void;
  onClickMoreButton?: () => void;
}

/** What can be done with a comment or a post, in the line beneath it. */
export function ChatCommentFunctionTop({
  isLike = false,
  isBlock = false,
  likeCount = 0,
  showMoreButton = true,
  showReplyButton = true,
  isFold = false,
  onClickLikeButton,
  onClickReplyButton,
  onClickMoreButton,
}: ChatCommentFunctionTopProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.line}>
      <View style={styles.left}>
        <ButtonLike isLike={isLike} count={likeCount} disabled={isBlock} onPress={() => onClickLikeButton?.()} />
        {showReplyButton && (
          <Button
            type="clear"
            hierarchy="secondary"
            size="32"
            icon={IcoReply}
            text={t('vod.reply')}
            onPress={() => onClickReplyButton?.()}
          />
        )}
      </View>
      {showMoreButton && (
        <Button
          type="clear"
          hierarchy="secondary"
          size="32"
          text={t(isFold ? 'vod.fold' : 'vod.seeMore')}
          textColor="label/labelTertiary"
          hoverTextColor="label/labelSecondary"
          onPress={() => onClickMoreButton?.()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  left: { flexDirection: 'row' },
});
