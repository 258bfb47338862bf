import { CateData } from '@/design/CateData';
import { Row } from '@/design/Row';

export interface CateDataListProps {
  followers?: number;
  streaming?: number;
  watching?: number;
}

export const CateDataList = ({ followers, streaming, watching }: CateDataListProps) => (
  <Row alignItems="center" gap={8} paddingVertical={4}>
    <CateData type="followers" value={followers} />
    <CateData type="streaming" value={streaming} />
    <CateData type="watching" value={watching} />
  </Row>
);
