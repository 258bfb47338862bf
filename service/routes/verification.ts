import { oneOf, read, text, written } from '../http/fields';
import { membersOnly } from '../http/visitor';
import { findMember, refuseKnownAddress } from '../world/members';
import type { CodePurpose } from '../world/OneTimeCodes';
import { Refusal } from '../world/Refusal';
import type { Routes } from './Service';

const purpose = oneOf<CodePurpose>('sign-up', 'reset-password', 'change');

interface Named {
  Params: { purpose: string };
}

export const verificationRoutes: Routes = (api, { world }) => {
  api.post<Named>('/member/verification/send/:purpose', (request) => {
    const claim = { ...read(request.params, { purpose }), ...read(request.body, { email: written(100) }) };
    if (claim.purpose === 'change') membersOnly(request);
    if (claim.purpose === 'reset-password') {
      const member = findMember(world, claim.email);
      if (!member || member.isWithdrawn || member.socialPlatform) throw new Refusal('MEM10003');
    } else {
      refuseKnownAddress(world, claim.email);
    }
    world.codes.send({ ...claim, clientId: request.visitor.clientId });
    return {};
  });

  api.post<Named>('/member/verification/check/:purpose', ({ body, params, visitor }) => {
    const { email, code } = read(body, { email: text, code: text });
    world.codes.check({ ...read(params, { purpose }), email, clientId: visitor.clientId }, code);
    return {};
  });
};
