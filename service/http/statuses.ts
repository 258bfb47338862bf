import type { Refusal, RefusalCode } from '../world/Refusal';

/** The HTTP status with which each refusal is answered. */
const statusByCode: Record<RefusalCode, number> = {
  API1000: 400,
  API1001: 401,
  API1002: 404,
  API1003: 403,
  /** These three sign the application out. They mean a stopped account or channel, never a missing or expired sign-in. */
  API1004: 403,
  API1005: 403,
  API1006: 403,
  API1007: 401,
  API1500: 500,

  MEM10001: 400,
  MEM10002: 409,
  MEM10003: 404,
  MEM10004: 400,
  MEM10005: 400,
  MEM10006: 429,
  MEM10007: 403,
  MEM10008: 400,
  MEM10009: 400,
  MEM10011: 410,
  MEM10012: 400,
  MEM10029: 403,
  MEM10042: 409,
  MEM10043: 409,
  MEM10044: 409,
  MEM10045: 410,
  MEM10046: 410,
  MEM10047: 410,

  CHA30001: 400,
  CHA30002: 409,
  CHA30006: 404,
  CHA30007: 400,
  CHA30008: 409,
  CHA30015: 410,
  CHA30016: 403,
  CHA30020: 403,
  CHA30021: 403,
  CHA30022: 403,
  CHA30033: 403,
  CHA30048: 409,
  CHA30049: 409,
  CHA30060: 404,
  CHA30061: 404,
  CHA30062: 400,
  CHA30071: 403,
  CHA43005: 403,

  STR40001: 404,
  STR40014: 409,
  STR41002: 400,

  VOD1000: 404,
  VOD1005: 403,
  VOD1008: 403,
  VOD1011: 403,
  VOD1014: 410,
  VOD1015: 400,
  VOD1017: 403,
  VOD1018: 403,

  ITE10007: 402,
};

export const isRefusalCode = (code: string): code is RefusalCode => Object.hasOwn(statusByCode, code);

export const statusOf = ({ code }: Refusal): number => statusByCode[code];
