import { NativeModules } from 'react-native';
import type { StoreKitTest as Module } from './types';

export const StoreKitTest: Module | undefined = NativeModules.StoreKitTest;
