import { Loading } from '@/design/Loading';

export default () => <Loading type="full" />;
