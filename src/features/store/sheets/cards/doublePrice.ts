/** The price text's sign before twice the price: "¥980" becomes "¥1,960". */
export const doublePrice = (localizedPrice: string, price: number): string =>
  (/^\D*/.exec(localizedPrice)?.[0] ?? '') + (price * 2).toLocaleString();
