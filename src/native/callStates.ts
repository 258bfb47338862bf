import { EVENT_CALL_TYPE_IDLE, EVENT_CALL_TYPE_OFFHOOK, EVENT_CALL_TYPE_RINGING } from './events';

/** How native modules report the calls of the phone that a browser plays. */
export const callStates = {
  idle: EVENT_CALL_TYPE_IDLE,
  ringing: EVENT_CALL_TYPE_RINGING,
  talking: EVENT_CALL_TYPE_OFFHOOK,
};
