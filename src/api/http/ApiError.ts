import type { ApiErrorBody } from '../records/errors';

/** The server's refusal, with the fields of its body. Holds nothing of what was sent, so that it may be logged. */
export class ApiError extends Error implements ApiErrorBody {
  readonly code: string;
  readonly statusCode: number;
  readonly data?: unknown;

  constructor(
    /** Method and path. */
    readonly request: string,
    { code, statusCode, message, data }: ApiErrorBody,
  ) {
    super(message);
    this.code = code;
    this.statusCode = statusCode;
    this.data = data;
  }

  override toString(): string {
    return `${this.request}: ${this.statusCode} ${this.code} ${this.message}`;
  }
}
