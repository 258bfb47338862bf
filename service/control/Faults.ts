import { setTimeout as wait } from 'node:timers/promises';
import type { ApiErrorBody } from '@/api/records/errors';
import { isRefusalCode } from '../http/statuses';
import { Refusal } from '../world/Refusal';

interface Target {
  /** An endpoint's path without "/api". With a "*" at its end it stands for all paths that begin so. */
  path: string;
  method?: string;
}

export interface RefusalOrder extends Target {
  code: string;
  /** The next so many requests; 1 unless told otherwise. */
  times?: number;
  statusCode?: number;
  message?: string;
  data?: unknown;
}

export interface LossOrder extends Target {
  /** The next so many answers; 1 unless told otherwise. */
  times?: number;
}

export interface DelayOrder extends Target {
  /** 0 ends the delay. */
  milliseconds: number;
}

/** An answer that was ordered, with a code that the service itself may not know. */
export class OrderedRefusal extends Error {
  constructor(readonly body: ApiErrorBody) {
    super(body.code);
  }
}

/** Makes chosen endpoints refuse or dawdle, whatever they would have said. */
export class Faults {
  private refusals: (RefusalOrder & { times: number })[] = [];
  private delays: DelayOrder[] = [];
  private losses: (LossOrder & { times: number })[] = [];

  refuse(order: RefusalOrder) {
    this.refusals.push({ times: 1, ...order });
  }

  lose(order: LossOrder) {
    this.losses.push({ times: 1, ...order });
  }

  slow(order: DelayOrder) {
    this.delays = this.delays.filter(({ path, method }) => path !== order.path || method !== order.method);
    if (order.milliseconds > 0) this.delays.push(order);
  }

  clear() {
    this.refusals = [];
    this.delays = [];
    this.losses = [];
  }

  /** Whether the answer to a request that was done is to be lost. */
  takesAnswer(method: string, path: string): boolean {
    const loss = this.losses.find((order) => isMeant(order, method, path));
    if (!loss) return false;
    loss.times -= 1;
    this.losses = this.losses.filter(({ times }) => times > 0);
    return true;
  }

  async meet(method: string, path: string) {
    const delay = this.delays.find((order) => isMeant(order, method, path));
    if (delay) await wait(delay.milliseconds);
    const refusal = this.refusals.find((order) => isMeant(order, method, path));
    if (!refusal) return;
    refusal.times -= 1;
    this.refusals = this.refusals.filter(({ times }) => times > 0);
    const { code, data, message, statusCode } = refusal;
    if (isRefusalCode(code) && !message && !statusCode) throw new Refusal(code, data);
    throw new OrderedRefusal({ code, statusCode: statusCode ?? 400, message: message ?? code, data });
  }
}

function isMeant(order: Target, method: string, path: string): boolean {
  if (order.method && order.method.toUpperCase() !== method) return false;
  return order.path.endsWith('*') ? path.startsWith(order.path.slice(0, -1)) : path === order.path;
}
