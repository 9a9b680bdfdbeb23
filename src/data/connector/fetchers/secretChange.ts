import { successResponseMock } from '@/models/failures/connectorError';
import { isNoNetwork } from '@/models/failures/failureKinds';
import { toFailure } from '@/models/failures/failureRecord';
import type { MiddlewareAnswer } from '@/models/records/home';

/** Whatever else fails has left the request unanswered. */
const isRefusal = (error: unknown): boolean =>
  Boolean(toFailure(error).errorCode) && !isNoNetwork(error);

/**
 * Changes a PIN or a password by naming the old one. A change whose answer was lost may have been made
 * all the same, and its repeat is refused then: the old one is wrong by now. After such a repeat, the
 * app's own or the viewer's, and only then, it is asked whether the new one holds.
 */
export class SecretChange {
  private isInDoubt = false;

  async make(
    change: () => Promise<MiddlewareAnswer>,
    holds: () => Promise<boolean>,
  ): Promise<MiddlewareAnswer> {
    try {
      const answer = await change();
      this.isInDoubt = false;
      return answer;
    } catch (error) {
      const wasInDoubt = this.isInDoubt || toFailure(error).isRepeated;
      this.isInDoubt = !isRefusal(error);
      if (this.isInDoubt || !wasInDoubt) throw error;
      // What can't be confirmed stays refused.
      if (await holds().catch(() => false)) return { ...successResponseMock };
      throw error;
    }
  }
}
