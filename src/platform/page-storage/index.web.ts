/** Keeps what the app stores for as long as its page is open. */
class PageStorage implements Storage {
  [name: string]: unknown;

  get length() {
    return Object.keys(this).length;
  }
  key(position: number) {
    return Object.keys(this)[position] ?? null;
  }
  getItem(name: string) {
    return Object.hasOwn(this, name) ? String(this[name]) : null;
  }
  setItem(name: string, text: string) {
    this[name] = String(text);
  }
  removeItem(name: string) {
    Reflect.deleteProperty(this, name);
  }
  clear() {
    Object.keys(this).forEach((name) => this.removeItem(name));
  }
}

/*
 * A browser that blocks all cookies refuses its storage with an error, already to whoever reads its name.
 * The app and its packages read it as soon as they are loaded.
 */
try {
  void localStorage.length;
} catch {
  Object.defineProperty(globalThis, 'localStorage', { value: new PageStorage() });
}

export {};
