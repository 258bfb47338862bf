import { ScrollView } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import type * as Scroll from './types';

export const HandScrollView: Scroll.HandScrollView = ScrollView;

export const renderScrollComponent: Scroll.RenderScrollComponent = undefined;

export const HorizontalList: Scroll.HorizontalList = (props) => <FlatList {...props} horizontal />;

export const costlyRows: Scroll.CostlyRows = { windowSize: 7, maxToRenderPerBatch: 2 };

export const useIsReadable: Scroll.UseIsReadable = () => true;

export const getWheelProps: Scroll.GetWheelProps = () => ({});
