/** A set that holds equal records once. Records are equal when their JSON is, so the order of fields counts. */
export class DeepSet<T> extends Set<T> {
  add(value: T): this {
    for (const member of this) {
      if (this.deepCompare(member, value)) return this;
    }
    return super.add(value);
  }

  deepCompare(a: T, b: T): boolean {
    return JSON.stringify(a) === JSON.stringify(b);
  }
}
