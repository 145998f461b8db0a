import type { ComponentType, PropsWithChildren } from 'react';

type Provider = ComponentType<PropsWithChildren>;

/** One provider out of many, each enclosing those that follow it. */
export function nest(providers: readonly Provider[]): Provider {
  return function Nested({ children }) {
    return providers.reduceRight((inner, Provider) => <Provider>{inner}</Provider>, children);
  };
}
