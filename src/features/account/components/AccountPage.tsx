export { TitledPage as AccountPage } from '@/components/containers/TitledPage';
