/*
 * Maps the account routes to their handlers. Each handler takes the call, checks it, and either
 * returns the fields of the answer or throws a refusal. Changes go to the viewer by putting a new
 * object in place of the old profile or locking settings, after the checks, so a refused request
 * leaves them as they were. The steps of a reset remember nothing of each other: the last one
 * checks the code again itself.
 */
import { badRequest, Refused } from '../server/answer.ts';
import { Fields } from '../server/fields.ts';
import type { Query } from '../server/query.ts';
import type { Viewer } from '../state/viewer.ts';
import { type Call, documentsOf, type Endpoints, heldPackages, requireUser } from './call.ts';

/** Sent to nobody: every code of this program is the same. */
const RESET_CODE = '123456';
const LEAST_PASSWORD_LENGTH = 6;
/**
 * A PIN stays text throughout; as a number, "0042" would lose its zeros.
 */
const PIN = /^\d{4}$/;

/** Password, PIN, parental control, profile and subscription. */
export const ACCOUNT_ENDPOINTS: Endpoints = {
  'POST /auth/password-reset-requests': (call) => {
    // Called for its refusal alone: an unknown name throws, and the viewer found is not used.
    findAccount(call, call.request.query.required('loginOrNickname'));
    return undefined;
  },
  'POST /auth/password-recovery-code-validation': (call) => {
    const { query } = call.request;
    findAccount(call, query.required('loginOrNickname'));
    checkCode(query.required('code'));
    return undefined;
  },
  'POST /v2/auth/reset-password': resetPassword,
  'POST /v2/auth/profile': changeProfile,

  'POST /auth/parental-pin/validation': (call) => {
    requireUser(call);
    // A wrong PIN is a successful answer with `data` false here, whereas changePin refuses it with
    // an error.
    return { data: call.request.query.required('pin') === call.viewer.profile.pin };
  },
  'GET /auth/setParentalPin': changePin,
  'POST /auth/pin-reset-requests': (call) => {
    requireUser(call);
    checkPinType(call.request.query);
    return undefined;
  },
  'POST /auth/pin-recovery-code-validation': (call) => {
    requireUser(call);
    checkPinType(call.request.query);
    checkCode(call.request.query.required('code'));
    return undefined;
  },
  'POST /auth/reset-pin': resetPin,

  'GET /v2/auth/parental-locking': ({ viewer }) => ({ parentalLocking: viewer.parentalLocking }),
  'POST /v2/auth/parental-locking': saveParentalLocking,

  'GET /auth/prepaid-users/my-account': (call) => {
    const { subscription } = call.viewer.seed;
    const packages = heldPackages(call).map(({ name }) => name[call.form.locale]);
    // Without a subscription its empty value is passed on as it is, and the packages are left out.
    return { subscription: subscription && { ...subscription, packages } };
  },
  'POST /auth/prepaid-users/manage-subscription': (call) => {
    requireUser(call);
    return { otvCode: { url: `https://www.tavelo.example/account/${call.viewer.seed.accountId}` } };
  },
};

function findAccount({ backend }: Call, name: string): Viewer {
  const viewer = backend.viewers.findByName(name);
  if (!viewer) throw new Refused('UNKNOWN_LOGIN', 'There is no such login');
  return viewer;
}

function checkCode(code: string): void {
  if (code !== RESET_CODE) throw new Refused('INVALID_CODE', 'The code is wrong');
}

function checkPassword(password: string): void {
  // Spaces at the ends do not count towards the length, so "  abc  " has three characters and is
  // refused. The password is stored as it was sent, spaces included.
  if (password.trim().length < LEAST_PASSWORD_LENGTH) {
    throw new Refused(
      'WEAK_PASSWORD',
      `A password has at least ${LEAST_PASSWORD_LENGTH} characters`,
    );
  }
}

function setPassword(viewer: Viewer, password: string): void {
  checkPassword(password);
  viewer.profile = { ...viewer.profile, password };
  // Both ways to a new password, the reset and the change, pass here and so lift the demand to
  // change it.
  viewer.enforceChangePassword = false;
}

/**
 * Needs nobody signed in: the viewer to change is the one named in the body, not the one of the
 * call.
 */
function resetPassword(call: Call): undefined {
  const fields = new Fields(call.request.body);
  const viewer = findAccount(call, fields.requiredText('loginOrNickname'));
  checkCode(fields.requiredText('code'));
  setPassword(viewer, fields.requiredText('password'));
}

function changeProfile(call: Call): undefined {
  requireUser(call);
  const { backend, request, viewer } = call;
  const fields = new Fields(request.body);
  const nickname = fields.text('nickname');
  // One route serves two changes, and the nickname decides. If it is present, passwords in the
  // same body are ignored; if it is missing, both the old and the new password are needed.
  if (nickname === undefined) {
    if (fields.requiredText('oldPassword') !== viewer.profile.password) {
      throw new Refused('WRONG_PASSWORD', 'The old password is wrong');
    }
    setPassword(viewer, fields.requiredText('newPassword'));
    return;
  }
  if (nickname.trim() === '') throw badRequest('"nickname" is empty');
  const holder = backend.viewers.findByName(nickname);
  // Finding oneself is no conflict, so a viewer can send the present nickname again. The
  // comparison is by object: the lookup must return the very viewer that the call carries.
  if (holder && holder !== viewer)
    throw new Refused('NICKNAME_TAKEN', 'Somebody else has this nickname');
  viewer.profile = { ...viewer.profile, nickname };
}

function changePin(call: Call): undefined {
  requireUser(call);
  const { viewer, request } = call;
  // The form of the new PIN is tested before the old one is compared, so a request with both wrong
  // is refused with INVALID_PIN.
  const newPin = readNewPin(request.query);
  const oldPin = request.query.required('oldPin');
  if (oldPin !== viewer.profile.pin) throw new Refused('WRONG_PIN', 'The old PIN is wrong');
  viewer.profile = { ...viewer.profile, pin: newPin };
}

function resetPin(call: Call): undefined {
  requireUser(call);
  const { viewer, request } = call;
  checkPinType(request.query);
  checkCode(request.query.required('code'));
  // Here the code takes the place of the old PIN. readNewPin runs before the assignment, so a
  // malformed PIN leaves the old one in force.
  viewer.profile = { ...viewer.profile, pin: readNewPin(request.query) };
}

function readNewPin(query: Query): string {
  const pin = query.required('newPin');
  if (!PIN.test(pin)) throw new Refused('INVALID_PIN', 'A PIN has four digits');
  return pin;
}

function checkPinType(query: Query): void {
  query.requiredChoice('type', ['PARENTAL']);
}

function saveParentalLocking(call: Call): undefined {
  const { query } = call.request;
  const rating = query.required('rating');
  // Only a rating from the documents of this call can be saved; any other text is a bad request.
  if (!documentsOf(call).allRatings.some((offered) => offered.rating === rating)) {
    throw badRequest('"rating" is none of the limits offered');
  }
  // The settings are replaced as a whole, with nothing merged from the earlier ones, so the query
  // has to carry every flag.
  call.viewer.parentalLocking = {
    enabled: query.requiredFlag('enabled'),
    rating,
    lockUnratedContent: query.requiredFlag('lockUnratedContent'),
    hideAdultChannels: query.requiredFlag('hideAdultChannels'),
    lockAdultContent: query.requiredFlag('lockAdultContent'),
  };
}
