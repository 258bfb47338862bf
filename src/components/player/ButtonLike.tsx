import type { ButtonProps } from '@/design/buttons/Button';
import { Button } from '@/design/buttons/Button';
import { formatBigNumberCount } from '@/design/format/numbers';
import { IcoLikeFill, IcoLikeLine } from '@/design/icons';
import { useSpokenName } from '@/i18n/useSpokenName';

interface ButtonLikeProps extends ButtonProps {
  isLike?: boolean;
  count?: number;
}

export function ButtonLike({ isLike = false, count, ...rest }: ButtonLikeProps) {
  const name = useSpokenName(isLike ? 'Unlike' : 'Like');
  const text = formatBigNumberCount(count);
  return (
    <Button
      type="clear"
      size="32"
      hierarchy={isLike ? 'primary' : 'secondary'}
      icon={isLike ? IcoLikeFill : IcoLikeLine}
      iconColor={isLike ? 'fill/fillPrimary' : 'fill/fillSecondary'}
      text={text}
      aria-label={[name, text].filter(Boolean).join(', ')}
      {...rest}
    />
  );
}
