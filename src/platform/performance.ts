/*
 * Times a piece of work by the clock and records it with its attributes when stopped.
 */
import { record } from './standIn';

export type Trace = { putAttribute(name: string, value: string): void; stop(): void };

export function startTrace(name: string, attributes: { name: string; value: string }[] = []): Trace {
  const startedAt = Date.now();
  const values = Object.fromEntries(attributes.map((attribute) => [attribute.name, attribute.value]));
  let isRunning = true;
  return {
    putAttribute(attribute, value) {
      values[attribute] = value;
    },
    stop() {
      // Only the first stop counts.
      if (!isRunning) return;
      isRunning = false;
      // Coming last, the measured time wins over an attribute named `milliseconds`.
      record('performance', name, { ...values, milliseconds: Date.now() - startedAt });
    },
  };
}
