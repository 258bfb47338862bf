import { Icon } from './Icon';

interface Props {
  title: string;
  body: string;
  onPress(): void;
  onClose(): void;
}

/** A notification. */
export const Card = ({ title, body, onPress, onClose }: Props) => (
  <div className="card">
    <button className="content" onClick={onPress}>
      <i className="logo" />
      <span>
        <b>{title}</b>
        {body}
      </span>
    </button>
    <button className="close" onClick={onClose} title="Dismiss">
      <Icon name="close" />
    </button>
  </div>
);
