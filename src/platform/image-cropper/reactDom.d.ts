/** The one call that is used here: the package comes without types. */
declare module 'react-dom/client' {
  export function createRoot(container: Element): {
    render: (node: import('react').ReactNode) => void;
    unmount: () => void;
  };
}
