/** Stands in a context until a provider brings a real client: every look-up fails and says why. */
export const getDummyClient = <Client extends object>(): Client =>
  new Proxy({} as Client, {
    get(_target, member) {
      const name = String(member);
      throw new Error(
        `Accessing '${name}'. This is dummy implementation. If you want to use '${name}', use real data client.`,
      );
    },
  });
