import { splitAtTerm } from './splitAtTerm';

it.each([
  ['Continuous Subscription Badge', 'continuous subscription', ['', 'Continuous Subscription', ' Badge']],
  ['A (long-term) plan', 'LONG TERM', ['A (', 'long-term', ') plan']],
  ['ป้ายสมาชิก', 'ต่อเนื่อง', ['ป้ายสมาชิก', '', '']],
])('finds in "%s" the term "%s"', (label, term, parts) => expect(splitAtTerm(label, term)).toEqual(parts));
