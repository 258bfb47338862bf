import { type } from './system';

const rows = ['1234567890', 'qwertyuiop', 'asdfghjkl', 'zxcvbnm'];

/** The phone's keyboard. A press on a key leaves the focus in the application's text field. */
export const Keyboard = ({ height }: { height: number }) => (
  <div className="keyboard" style={{ height }} onMouseDown={(event) => event.preventDefault()}>
    {rows.map((row) => (
      <div key={row}>
        {[...row].map((letter) => (
          <button key={letter} onClick={() => type(letter)}>
            {letter}
          </button>
        ))}
        {row === 'zxcvbnm' && (
          <button className="wide" onClick={() => type('Backspace')} title="Delete">
            ⌫
          </button>
        )}
      </div>
    ))}
    <div>
      <button onClick={() => type(',')}>,</button>
      <button className="space" onClick={() => type(' ')} title="Space" />
      <button onClick={() => type('.')}>.</button>
      <button className="wide" onClick={() => type('Enter')} title="Enter">
        ⏎
      </button>
    </div>
  </div>
);
