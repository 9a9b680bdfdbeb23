import { Fragment, type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { portalContent } from './portalContent';

/** Draws its children in the portal host, above the tree. They see the contexts of the host. */
export function Portal({ children }: { children: ReactNode }) {
  const [id] = useState(portalContent.createId);
  useEffect(() => portalContent.put(id, children), [id, children]);
  useEffect(() => () => portalContent.remove(id), [id]);
  return null;
}

/** Mounted once, around everything that a portal may cover. */
export function PortalHost({ children }: { children: ReactNode }) {
  const entries = useSyncExternalStore(portalContent.subscribe, portalContent.get);
  return (
    <>
      {children}
      {entries.map(({ id, content }) => (
        <Fragment key={id}>{content}</Fragment>
      ))}
    </>
  );
}
