type Listener = (payload: object) => void;

/** Events and refusals, in which the package's native halves are alike. */
export function createNativeHalf() {
  const listeners: Record<string, Set<Listener>> = {};
  const emit = (name: string, payload: object) => {
    for (const listener of [...(listeners[name] ?? [])]) listener({ ...payload });
  };
  const createError = (code: string) =>
    Object.assign(new Error(`OPENIAP_ERROR_JSON:${JSON.stringify({ code, message: code })}`), {
      code,
    });

  return {
    emit,
    createError,
    /** A purchase that fails is told twice. */
    refuse: (code: string) => {
      emit('purchase-error', { code, message: code });
      throw createError(code);
    },
    addListener(name: string, listener: Listener) {
      (listeners[name] ??= new Set()).add(listener);
      return { remove: () => void listeners[name]?.delete(listener) };
    },
  };
}

/** Where the package's JavaScript looks for it. */
export const installNativeHalf = (module: object) =>
  Object.assign(globalThis.expo.modules, { ExpoIap: module });
