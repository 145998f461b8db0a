import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

type Choice<Product> = {
  products: readonly Product[];
  /** What is chosen before the user has touched anything. */
  findPreselected: () => Product | undefined;
  onChoose: (product: Product) => void;
};

/** The one chosen product of a list. It is preselected once, as soon as there are products. */
export function usePreselectedChoice<Product>({
  products,
  findPreselected,
  onChoose,
}: Choice<Product>) {
  const [chosen, setChosen] = useState<Product>();
  const isPreselected = useRef(false);

  const choose = (product: Product) => {
    setChosen(product);
    onChoose(product);
  };
  const preselect = useEffectEvent(() => {
    isPreselected.current = true;
    const product = findPreselected();
    if (product) choose(product);
  });
  const hasProducts = products.length > 0;
  useLayoutEffect(() => {
    if (hasProducts && !isPreselected.current) preselect();
  }, [hasProducts]);

  return { chosen, choose };
}
