import { createElement, useMemo, type ComponentType } from 'react';

import type { RouteParams } from '@/core/navigation/routeParams';
import { useRouteParams } from '@/core/navigation/useParams';
import { MissingScreen } from '@/ui/components/MissingView';

/**
 * A screen that can't do without its parameters gets them as its properties. `read` makes them out of the
 * address's texts, and nothing out of an address that lacks one: nobody then sees a screen about nothing.
 */
export const withRouteParams = <Params extends object>(
  read: (params: RouteParams) => Params | '' | undefined,
  Screen: ComponentType<Params>,
): ComponentType =>
  function RouteScreen() {
    const texts = useRouteParams();
    const params = useMemo(() => read(texts), [texts]);
    return params ? createElement(Screen, params) : <MissingScreen />;
  };
