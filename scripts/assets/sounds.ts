import { mkdirSync, writeFileSync } from 'node:fs';
import { assets } from './paths.ts';

const RATE = 22050;
const ATTACK = 0.003;
const TAU = 2 * Math.PI;

interface Note {
  /** Hertz. */
  pitch: number;
  /** Seconds from the beginning. */
  at?: number;
  /** Seconds until a third of the loudness is left. */
  decay: number;
  loudness?: number;
}

const [C4, E4, C5, E5, G5] = [261.63, 329.63, 523.25, 659.26, 783.99];

/** Soft strokes on wood: they are heard hundreds of times a day. */
const sounds: Record<string, Note[]> = {
  click: [{ pitch: 1400, decay: 0.007 }],
  button: [{ pitch: C5, decay: 0.025, loudness: 0.7 }],
  punch: [
    { pitch: E5, decay: 0.06, loudness: 0.8 },
    { pitch: G5, at: 0.06, decay: 0.09, loudness: 0.7 },
  ],
  'detection-success': [
    { pitch: C5, decay: 0.1, loudness: 0.8 },
    { pitch: E5, at: 0.09, decay: 0.1, loudness: 0.8 },
    { pitch: G5, at: 0.18, decay: 0.16 },
  ],
  'detection-failure': [
    { pitch: E4, decay: 0.11 },
    { pitch: C4, at: 0.17, decay: 0.17 },
  ],
};

/** A struck wooden bar: its own tone, and a short one two octaves above. */
function strike({ pitch, at = 0, decay, loudness = 1 }: Note, time: number) {
  const since = time - at;
  if (since < 0) return 0;
  const tone = Math.sin(TAU * pitch * since) * Math.exp(-since / decay);
  const knock = 0.25 * Math.sin(TAU * pitch * 4 * since) * Math.exp((-since * 5) / decay);
  return loudness * Math.min(1, since / ATTACK) * (tone + knock);
}

function toWave(notes: Note[]) {
  const seconds = Math.max(...notes.map(({ at = 0, decay }) => at + decay * 4));
  const samples = Math.ceil(seconds * RATE);
  const wave = Buffer.alloc(44 + samples * 2);
  wave.write('RIFF', 0);
  wave.writeUInt32LE(36 + samples * 2, 4);
  wave.write('WAVEfmt ', 8);
  wave.writeUInt32LE(16, 16);
  wave.writeUInt16LE(1, 20);
  wave.writeUInt16LE(1, 22);
  wave.writeUInt32LE(RATE, 24);
  wave.writeUInt32LE(RATE * 2, 28);
  wave.writeUInt16LE(2, 32);
  wave.writeUInt16LE(16, 34);
  wave.write('data', 36);
  wave.writeUInt32LE(samples * 2, 40);
  for (let sample = 0; sample < samples; sample++) {
    const sum = notes.reduce((total, note) => total + strike(note, sample / RATE), 0);
    const fade = Math.min(1, (samples - sample) / (RATE * 0.01));
    wave.writeInt16LE(Math.round(sum * fade * 0.4 * 32767), 44 + sample * 2);
  }
  return wave;
}

export function buildSounds() {
  mkdirSync(`${assets}audio`, { recursive: true });
  for (const [name, notes] of Object.entries(sounds)) {
    writeFileSync(`${assets}audio/${name}.wav`, toWave(notes));
  }
}
