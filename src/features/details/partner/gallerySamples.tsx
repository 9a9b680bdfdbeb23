/*
 * Supplies the gallery with samples of the partner badge and of two VOYO scenes, drawn from
 * made-up records. The badge samples run through BADGES, which pairs a platform with a playouts
 * record or with none. The scenes get fixed props, and the handlers passed in do nothing.
 */
import type { GallerySection } from '@/kit/gallerySamples/frames';
import { Column, Row, Screen } from '@/kit/gallerySamples/frames';
import type { Playouts } from '@/models/records/onDemand';
import { BadgeButton } from './badge/BadgeButton';
import { RedirectScene } from './voyo/RedirectScene';
import { VoyoUpsell } from './voyo/VoyoUpsell';

const DAY = 86_400_000;

const nothing = () => {};

/**
 * A complete record whose fields can be replaced one by one: more is spread last, so it wins over
 * the defaults. The renewal date is counted from the moment the record is made.
 */
const playouts = (more: Partial<Playouts>): Playouts => ({
  consent: true,
  packageDescriptionString: 'Ochutnávka VOYO',
  playoutsActualCount: null,
  playoutsMaxCount: null,
  renewalDate: new Date(Date.now() + 5 * DAY).toISOString(),
  ...more,
});

const tasting = (used: number, allowed: number) =>
  playouts({ type: 'TASTING', playoutsActualCount: used, playoutsMaxCount: allowed });

/**
 * Entries must differ from each other, since platform and record together make the React key.
 */
const BADGES: readonly [platform: string, playouts: Playouts | undefined][] = [
  ['VOYO', tasting(0, 5)],
  ['VOYO', tasting(2, 5)],
  ['VOYO', tasting(5, 5)],
  ['VOYO', tasting(8, 10)],
  ['VOYO', playouts({ type: 'TRIAL' })],
  ['VOYO', playouts({ type: 'FULL' })],
  ['VOYO', playouts({ type: 'FULL', consent: false })],
  ['CANALPLUS', undefined],
];

export const partnerSections: GallerySection[] = [
  {
    title: 'Partner badge',
    keywords: 'offer voyo canal ring',
    render: () => (
      <Column>
        {BADGES.map(([platform, record]) => (
          <BadgeButton
            key={platform + JSON.stringify(record)}
            platform={platform}
            playouts={record}
            onPress={nothing}
          />
        ))}
      </Column>
    ),
  },
  {
    title: 'Partner scenes',
    keywords: 'offer voyo upsell store',
    render: () => (
      <Row>
        <Screen>
          <VoyoUpsell close={nothing} />
        </Screen>
        <Screen>
          <RedirectScene
            close={nothing}
            thirdPartyApp="sk.voyo"
            deeplinkUrl="https://www.example.com"
          />
        </Screen>
      </Row>
    ),
  },
];
