/*
 * Computes a tune from sine waves and a hiss, without recorded sounds. Chords, bass, melody and
 * drums are all functions of time that one helper samples and adds into two shared channels, so
 * their order does not matter. Only the last loop turns the sums into whole numbers.
 */
import { LOOP_SECONDS } from '../renditions';

export const SAMPLE_RATE = 48_000;
/**
 * Samples in one channel: four bars of 2 seconds make 384,000.
 */
const LENGTH = LOOP_SECONDS * SAMPLE_RATE;

/** Four bars at 120 beats a minute last exactly one loop. */
const BEAT = 0.5;

export type Tune = {
  /** One chord a bar, as semitones from A3. */
  chords: readonly (readonly number[])[];
  /** Steps through the chord on every half beat; `-` rests. */
  melody: string;
  drums: boolean;
  brightness: number;
};

/**
 * Twelve semitones double the pitch: 0 gives 220 Hz, 12 gives 440 and -12 gives 110.
 */
const frequency = (semitone: number) => 220 * 2 ** (semitone / 12);

/** A quiet tune as 16-bit stereo samples. Whatever rings past the end goes on at the start, so that no seam is heard. */
export function compose({ chords, melody, drums, brightness }: Tune): Buffer {
  const left = new Float32Array(LENGTH);
  const right = new Float32Array(LENGTH);

  const add = (start: number, seconds: number, pan: number, wave: (time: number) => number) => {
    const from = Math.round(start * SAMPLE_RATE);
    for (let index = 0; index < seconds * SAMPLE_RATE; index++) {
      const value = wave(index / SAMPLE_RATE);
      // A chord that starts at 6 seconds and lasts 2.8 puts its last 0.8 seconds on the loop's
      // beginning.
      const place = (from + index) % LENGTH;
      left[place]! += value * (1 - pan);
      right[place]! += value * pan;
    }
  };

  const voice = (note: number, time: number, overtones: number) => {
    const turn = Math.PI * 2 * frequency(note) * time;
    return (
      Math.sin(turn) + overtones * (0.5 * Math.sin(2 * turn) + 0.25 * Math.sin(3 * turn) + 0.1 * Math.sin(5 * turn))
    );
  };

  chords.forEach((chord, bar) => {
    const start = bar * BEAT * 4;
    chord.forEach((note, index) => {
      // Rises for 0.4 seconds, holds until 1.6 and reaches zero at 2.8, just when the note is cut
      // off, so no click is heard.
      const swell = (time: number) => Math.min(1, time / 0.4) * Math.max(0, 1 - Math.max(0, time - 1.6) / 1.2);
      add(
        start,
        2.8,
        0.35 + 0.3 * (index % 2),
        (time) => 0.045 * swell(time) * voice(note, time * 1.001, brightness * 0.5),
      );
    });
    for (const beat of [0, 1.5, 2.5]) {
      add(start + beat * BEAT, 0.7, 0.5, (time) => 0.13 * Math.exp(-time * 5) * voice(chord[0]! - 24, time, 0.3));
    }
  });

  [...melody].forEach((step, index) => {
    if (step === '-') return;
    const chord = chords[Math.floor(index / 8) % chords.length]!;
    // Steps beyond the chord go on an octave higher: on 0, 3, 7, 10 step 5 takes the 3 and adds
    // 24, which gives 27.
    const note = chord[Number(step) % chord.length]! + 12 * (1 + Math.floor(Number(step) / chord.length));
    const pan = index % 2 ? 0.65 : 0.35;
    for (const [echo, volume] of [
      [0, 0.075],
      [0.375, 0.03],
      [0.75, 0.012],
    ] as const) {
      add(
        (index * BEAT) / 2 + echo,
        0.9,
        echo ? 1 - pan : pan,
        (time) => volume * Math.exp(-time * 6) * voice(note, time, brightness),
      );
    }
  });

  if (drums) {
    for (let half = 0; half < 32; half++) {
      const start = (half * BEAT) / 2;
      if (half % 4 === 0) {
        // The pitch drops quickly from 225 Hz towards 45, as the slope of the phase is 45 + 180 ·
        // exp(-30 · time).
        add(
          start,
          0.25,
          0.5,
          (time) => 0.2 * Math.exp(-time * 16) * Math.sin(Math.PI * 2 * (45 * time + 6 * (1 - Math.exp(-time * 30)))),
        );
      }
      // The second part of the product is a cheap, repeatable hiss.
      const hiss = (time: number) => (Math.sin(time * 91_733.1) * 43_758.5453) % 1;
      if (half % 8 === 4) add(start, 0.15, 0.5, (time) => 0.05 * Math.exp(-time * 28) * hiss(time));
      if (half % 2 === 1) add(start, 0.05, 0.6, (time) => 0.018 * Math.exp(-time * 90) * hiss(time));
    }
  }

  const samples = Buffer.alloc(LENGTH * 4);
  for (let index = 0; index < LENGTH; index++) {
    // The hyperbolic tangent stays within 1, so loud sums bend softly and never pass 32,000,
    // inside the 16-bit range that writeInt16LE demands.
    samples.writeInt16LE(Math.round(Math.tanh(left[index]!) * 32_000), index * 4);
    samples.writeInt16LE(Math.round(Math.tanh(right[index]!) * 32_000), index * 4 + 2);
  }
  return samples;
}
