import type { ApiFailure } from '@/api/records/errors';
import { unlessRefused } from '@/api/unlessRefused';

/**
 * Asks with a password as it was typed and, if the server refuses it, without its blanks. The sign-up leaves them out
 * unseen, so a new member types more than the server knows, while passwords that were changed later may hold some.
 */
export const tryPassword = <Answer>(typed: string, ask: (password: string) => Promise<Answer>): Promise<Answer> =>
  ask(typed).catch(async (failure: ApiFailure) => {
    const withoutBlanks = typed.replace(/\s/g, '');
    if (!failure.code || withoutBlanks === typed) throw failure;
    const accepted = await unlessRefused(ask(withoutBlanks).then((answer) => ({ answer })));
    if (!accepted) throw failure;
    return accepted.answer;
  });
