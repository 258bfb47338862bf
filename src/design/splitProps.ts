/** Parts a component's properties in two: those whose names are chosen, and the others. */
export function splitProps<Chosen, Others>(props: object, isChosen: (name: string) => boolean): [Chosen, Others] {
  const chosen: Record<string, unknown> = {};
  const others: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) (isChosen(name) ? chosen : others)[name] = value;
  return [chosen as Chosen, others as Others];
}
