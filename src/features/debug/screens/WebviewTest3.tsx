import { BasicContainer } from '@/components/containers/BasicContainer';
import { WebviewPlayer3 } from '../components/WebviewPlayer3';

export const WebviewTest3 = () => (
  <BasicContainer>
    <WebviewPlayer3 />
  </BasicContainer>
);
