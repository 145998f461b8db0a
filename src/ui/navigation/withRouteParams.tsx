import { createElement, useMemo, type ComponentType } from 'react';

import type { RouteParams } from '@/core/navigation/routeParams';
import { useRouteParams } from '@/core/navigation/useParams';
import { MissingScreen } from '@/ui/components/MissingView';

import { ScreenSubject } from './ScreenSubject';

/**
 * A screen that can't do without its parameters gets them as its properties. `read` makes them out of the
 * address's texts, and nothing out of an address that lacks one: nobody then sees a screen about nothing.
 * Another address makes another screen of it.
 */
export const withRouteParams = <Params extends object>(
  read: (params: RouteParams) => Params | '' | undefined,
  Screen: ComponentType<Params>,
): ComponentType =>
  function RouteScreen() {
    const texts = useRouteParams();
    const params = useMemo(() => read(texts), [texts]);
    if (!params) return <MissingScreen />;
    return (
      <ScreenSubject key={JSON.stringify(params)}>{createElement(Screen, params)}</ScreenSubject>
    );
  };
