/** Of lists that open over a page. */
export const LIST_COLORS = { ground: '#F2F2F2', text: '#383838' } as const;
