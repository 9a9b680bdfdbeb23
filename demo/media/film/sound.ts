/**
 * The music under the bay: four quiet chords, 5 s each. A note that outlasts the loop goes on at its
 * beginning, so the loop has no seam. The two languages play on different instruments: a harp and
 * a music box over a choir of soft tones.
 */
export const SAMPLE_RATE = 32_000;
export const LOOP_SECONDS = 20;
const LENGTH = SAMPLE_RATE * LOOP_SECONDS;
const CHORD_SECONDS = 5;

/** Notes as steps from A at 440 Hz, lowest first. */
const CHORDS = [
  [-28, -16, -12, -9, -5, 0, 3],
  [-29, -17, -14, -9, -5, -2, 3],
  [-24, -12, -9, -5, -2, 3, 7],
  [-26, -14, -10, -7, -2, 2, 5],
];

type Voice = (time: number, pitch: number) => number;

const tone = (time: number, pitch: number) => Math.sin(2 * Math.PI * pitch * time);

const harp: Voice = (time, pitch) => {
  const attack = Math.min(1, time / 0.006);
  return (
    attack *
    (tone(time, pitch) * Math.exp(-time * 1.5) +
      0.45 * tone(time, pitch * 2.001) * Math.exp(-time * 2.8) +
      0.18 * tone(time, pitch * 3.003) * Math.exp(-time * 5))
  );
};

const musicBox: Voice = (time, pitch) => {
  const attack = Math.min(1, time / 0.003);
  return (
    attack *
    (tone(time, pitch * 2) * Math.exp(-time * 1.9) +
      0.22 * tone(time, pitch * 5.4) * Math.exp(-time * 7) +
      0.1 * tone(time, pitch * 8.1) * Math.exp(-time * 14))
  );
};

const choir: Voice = (time, pitch) => {
  const swell = Math.sin(Math.PI * Math.min(1, time / 7.5)) ** 1.5;
  return (
    swell * (tone(time, pitch) + 0.6 * tone(time, pitch * 1.0035) + 0.2 * tone(time, pitch * 2))
  );
};

interface Note {
  voice: Voice;
  at: number;
  seconds: number;
  step: number;
  volume: number;
  /** 0 left, 1 right. */
  side: number;
}

function* notesOf(voice: Voice): Generator<Note> {
  for (const [index, chord] of CHORDS.entries()) {
    const start = index * CHORD_SECONDS;
    for (const [place, step] of chord.slice(0, 5).entries()) {
      const volume = place ? 0.045 : 0.075;
      yield { voice: choir, at: start - 1.2, seconds: 7.5, step, volume, side: 0.3 + place * 0.1 };
    }
    const pattern = voice === harp ? [1, 3, 4, 5, 6, 5, 4, 3] : [6, 4, 5, 3];
    for (const [beat, place] of pattern.entries()) {
      const at = start + (beat * CHORD_SECONDS) / pattern.length;
      const volume = 0.13 - (beat % 2) * 0.035;
      yield { voice, at, seconds: 4.5, step: chord[place] ?? 0, volume, side: 0.25 + 0.07 * place };
    }
  }
}

/** Interleaved stereo samples of one loop. */
export function composeLoop(language: 'sk' | 'en'): Float32Array {
  const samples = new Float32Array(LENGTH * 2);
  for (const note of notesOf(language === 'en' ? harp : musicBox)) {
    const pitch = 440 * 2 ** (note.step / 12);
    const first = Math.round(note.at * SAMPLE_RATE);
    const count = note.seconds * SAMPLE_RATE;
    for (let i = 0; i < count; i++) {
      const fade = Math.min(1, (count - i) / 3200);
      const value = note.voice(i / SAMPLE_RATE, pitch) * note.volume * fade;
      const place = (((first + i) % LENGTH) + LENGTH) % LENGTH;
      samples[place * 2] = (samples[place * 2] ?? 0) + value * (1 - note.side);
      samples[place * 2 + 1] = (samples[place * 2 + 1] ?? 0) + value * note.side;
    }
  }
  return addEcho(samples);
}

/** Two echoes that cross between the sides; they wrap around like the notes. */
function addEcho(dry: Float32Array): Float32Array {
  const wet = Float32Array.from(dry);
  for (const [seconds, share] of [
    [0.31, 0.3],
    [0.67, 0.18],
    [1.13, 0.1],
  ] as const) {
    const delay = Math.round(seconds * SAMPLE_RATE) * 2 + 1;
    for (let i = 0; i < dry.length; i++) {
      wet[i] = (wet[i] ?? 0) + (dry[(i - delay + dry.length) % dry.length] ?? 0) * share;
    }
  }
  return wet;
}
