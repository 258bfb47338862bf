const marks = /[{}[\]()/\\?.,;:|*~`!^\-_+<>@#$%&='"]/g;

const toPlain = (text: string) => text.toLocaleUpperCase().replace(marks, ' ');

/** A label in three parts, of which the second is the term. Case and marks don't matter. Without the term it is whole. */
export function splitAtTerm(label: string, term: string): [before: string, term: string, after: string] {
  const start = toPlain(label).indexOf(toPlain(term));
  if (start < 0) return [label, '', ''];
  const end = start + term.length;
  return [label.slice(0, start), label.slice(start, end), label.slice(end)];
}
