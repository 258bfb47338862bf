import { BasicContainer } from '@/components/containers/BasicContainer';
import { WebviewPlayer } from '../engines/WebviewPlayer';

/** For testers: the web player alone, without a channel. */
export const WebviewTest = () => (
  <BasicContainer>
    <WebviewPlayer />
  </BasicContainer>
);
