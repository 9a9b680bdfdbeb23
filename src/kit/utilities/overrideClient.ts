/**
 * The client with some operations of its own. All others run on `client` itself: a copy would lose
 * the methods of a class, and what they keep to themselves.
 */
export const overrideClient = <Client extends object>(
  client: Client,
  own: Partial<Client>,
): Client =>
  new Proxy({} as Client, {
    get(_target, member) {
      if (Object.hasOwn(own, member)) return Reflect.get(own, member);
      const value: unknown = Reflect.get(client, member);
      return typeof value === 'function' ? value.bind(client) : value;
    },
  });
