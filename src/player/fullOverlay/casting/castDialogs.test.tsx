import { act, fireEvent, render, screen } from '@testing-library/react-native';
import '@/platform/testing';
import { useModalOperations } from '@/kit/access/kitModal/KitModalProvider';
import { createPage, KitHost } from '@/kit/testing/KitHost';
import { createScriptedCast, type ScriptedCast } from '@/platform/googleCast/scripted';
import { CAST_BUTTON_TEST_IDS, CastButton } from './CastButton';
import { CAST_MEDIA_DETAIL_TEST_IDS } from './CastMediaDetail';
import { CAST_VOLUME_CONTROLLER } from './CastVolumeController';
import { STOP_CASTING_TEST_IDS } from './ChromecastStopCasting';
import { GoogleCastProvider } from './googleCast';

const film = {
  contentUrl: 'film',
  contentId: 'film',
  metadata: { title: 'Harbour Lights', subtitle: null, images: [{ url: 'poster.jpg' }] },
};

let openOther: () => void;
function Other() {
  const { setModalChildren } = useModalOperations();
  openOther = () => setModalChildren('Other');
  return null;
}

function draw(cast: ScriptedCast, params: object = { enableCastButton: true }) {
  const page = createPage();
  Object.assign(page.route, { params });
  render(
    <KitHost page={page}>
      <GoogleCastProvider client={cast}>
        <CastButton />
        <Other />
      </GoogleCastProvider>
    </KitHost>,
  );
}

const setUp = () => createScriptedCast({ deliver: (answer) => answer() });
const findButton = () => screen.queryByTestId(CAST_BUTTON_TEST_IDS.CAST_BUTTON);
const pressButton = () => fireEvent.press(screen.getByTestId(CAST_BUTTON_TEST_IDS.CAST_BUTTON));
const readTitle = () => screen.getByRole('header').props.children;

test('the button is there for pages that ask for it, while there is a receiver', () => {
  const cast = setUp();
  draw(cast, {});
  expect(findButton()).toBeNull();
  draw(cast);
  expect(findButton()).toBeTruthy();
  act(() => cast.setDevices([]));
  expect(findButton()).toBeNull();
});

test('a press closes whatever the modal holds; the next one opens the receivers', () => {
  draw(setUp());
  act(() => openOther());
  pressButton();
  expect(screen.queryByText('Other')).toBeNull();
  pressButton();
  expect(readTitle()).toBe('Cast to');
  expect(screen.getByText('Living room')).toBeTruthy();
});

test('of two receivers of one model either can be chosen, steered and left', async () => {
  const cast = setUp();
  draw(cast);
  pressButton();
  await act(async () => fireEvent.press(screen.getByText('Bedroom')));
  expect(cast.getSnapshot().castDevice?.deviceId).toBe('bedroom');
  expect(screen.queryByText('Living room')).toBeNull();

  pressButton();
  expect(readTitle()).toBe('Bedroom');
  expect(screen.getByText('No media selected')).toBeTruthy();
  const slider = () => screen.getByTestId(CAST_VOLUME_CONTROLLER.VOLUME_SLIDER);

  await act(() => cast.getRemoteMediaClient().loadMedia({ mediaInfo: film }));
  expect(screen.getByText('Harbour Lights').props.numberOfLines).toBe(2);
  expect(slider().props.value).toBe(40);
  await act(async () => fireEvent(slider(), 'valueChange', 75));
  expect(cast.getSnapshot().mediaStatus?.volume).toBe(0.75);

  const action = () => screen.getByTestId(CAST_MEDIA_DETAIL_TEST_IDS.ACTION_BUTTON);
  await act(async () => fireEvent.press(action()));
  expect(cast.getSnapshot().mediaStatus?.playerState).toBe('paused');
  await act(async () => fireEvent.press(action()));
  expect(cast.getSnapshot().mediaStatus?.playerState).toBe('playing');

  act(() => cast.report({ volume: 0.37, mediaInfo: { ...film, contentId: 'next' } }));
  expect(slider().props.value).toBe(37);

  const disconnect = screen.getByTestId(STOP_CASTING_TEST_IDS.DISCONNECT);
  expect(screen.getByText('Stop casting')).toBeTruthy();
  await act(async () => fireEvent.press(disconnect));
  expect(cast.getSnapshot().isConnected).toBe(false);
  expect(screen.queryByText('Stop casting')).toBeNull();
});

test('an open dialog goes with the session', async () => {
  const cast = setUp();
  draw(cast);
  await act(() => cast.getSessionManager().startSession('kitchen'));
  pressButton();
  expect(readTitle()).toBe('Kitchen display');
  act(() => cast.breakSession());
  expect(readTitle()).toBe('Cast to');
});
