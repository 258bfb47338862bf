/** The value that this part of all values stays below: 0.5 gives the median, 1 the highest. */
export const getQuantile = (values: number[], part: number): number =>
  values.toSorted((one, other) => one - other)[Math.floor(part * (values.length - 1))]!;
