import type { Locator } from '@playwright/test';

interface Drawn {
  memoizedProps?: {
    navigation?: { navigate(name: string, params?: object): void };
    route?: { params?: object };
  };
  return?: Drawn;
}

/** Opens a screen that no control leads to, from the one that holds the element, with what that one was handed. */
export const openScreen = (from: Locator, name: string, params?: object): Promise<void> =>
  from.evaluate(
    (element, [screen, given]) => {
      const key = Object.keys(element).find((property) => property.startsWith('__reactFiber$')) ?? '';
      let drawn = Reflect.get(element, key) as Drawn | undefined;
      while (drawn && !(drawn.memoizedProps?.navigation && drawn.memoizedProps.route)) drawn = drawn.return;
      const { navigation, route } = drawn?.memoizedProps ?? {};
      if (!navigation) throw new Error('The element belongs to no screen');
      navigation.navigate(screen, { ...route?.params, ...given });
    },
    [name, params] as const,
  );
