import { BasicContainer } from '@/components/containers/BasicContainer';
import { WebviewPlayer2 } from '../components/WebviewPlayer2';

export const WebviewTest2 = () => (
  <BasicContainer>
    <WebviewPlayer2 />
  </BasicContainer>
);
