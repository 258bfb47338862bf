import type { ButtonProps } from '@/design/buttons/Button';
import { Button } from '@/design/buttons/Button';
import { formatBigNumberCount } from '@/design/format/numbers';
import { IcoLikeFill, IcoLikeLine } from '@/design/icons';

interface ButtonLikeProps extends ButtonProps {
  isLike?: boolean;
  count?: number;
}

export function ButtonLike({ isLike = false, count, ...rest }: ButtonLikeProps) {
  const text = formatBigNumberCount(count);
  return (
    <Button
      type="clear"
      size="32"
      hierarchy={isLike ? 'primary' : 'secondary'}
      icon={isLike ? IcoLikeFill : IcoLikeLine}
      iconColor={isLike ? 'fill/fillPrimary' : 'fill/fillSecondary'}
      text={text}
      aria-label={`${isLike ? 'Unlike' : 'Like'}, ${text}`}
      {...rest}
    />
  );
}
