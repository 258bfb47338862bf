interface Props<Value extends string | number> {
  options: Record<Value, string>;
  value: Value;
  onChange(value: Value): void;
}

/** One of a few, all in sight. */
export function Choice<Value extends string | number>({ options, value, onChange }: Props<Value>) {
  return (
    <div className="choice">
      {(Object.entries(options) as [Value, string][]).map(([option, name]) => (
        <button key={option} aria-pressed={String(option) === String(value)} onClick={() => onChange(option)}>
          {name}
        </button>
      ))}
    </div>
  );
}
