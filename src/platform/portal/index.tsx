import { Fragment, type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { portalContent } from './portalContent';

/** The host around the whole app. */
const APP = 'app';

interface PortalProps {
  /** Name of the host. */
  to?: string;
  children: ReactNode;
}

/** Draws its children in a host, above what the host encloses. They see the contexts of the host. */
export function Portal({ to = APP, children }: PortalProps) {
  const [id] = useState(portalContent.createId);
  useEffect(() => portalContent.put({ id, host: to, content: children }), [id, to, children]);
  useEffect(() => () => portalContent.remove(id), [id]);
  return null;
}

/** Mounted once for each name, around or above everything that its portals may cover. */
export function PortalHost({ name = APP, children }: { name?: string; children?: ReactNode }) {
  const entries = useSyncExternalStore(portalContent.subscribe, portalContent.get);
  return (
    <>
      {children}
      {entries.map(({ id, host, content }) =>
        host === name ? <Fragment key={id}>{content}</Fragment> : null,
      )}
    </>
  );
}
