import PhoneEnvironment from '@react-native/jest-preset/jest/react-native-env.js';
import WebSocket from 'ws';
import { withService } from './jest.service.mjs';

/** A phone's engine, beside which the local service runs. */
export default withService(PhoneEnvironment, { WebSocket });
