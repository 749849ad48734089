type Families = Record<string, () => object>;

/** An object whose families are built when somebody first reads them: starting the app costs nothing. */
export function lazyFamilies<T extends Families>(builders: T): { readonly [K in keyof T]: ReturnType<T[K]> } {
  const catalogue = {};
  for (const key of Object.keys(builders)) {
    Object.defineProperty(catalogue, key, {
      enumerable: true,
      configurable: true,
      get() {
        const value = builders[key]();
        Object.defineProperty(catalogue, key, { value, enumerable: true });
        return value;
      },
    });
  }
  return catalogue as { [K in keyof T]: ReturnType<T[K]> };
}
