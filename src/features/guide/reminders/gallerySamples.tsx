/*
 * Gives the component gallery one section that draws the reminder dialog twice, in a plain frame
 * and in a wide one, with a long text and handlers that do nothing.
 */
import { type GallerySection, LONG_TEXT, Row, Screen } from '@/kit/gallerySamples/frames';
import { NotificationDialog } from './NotificationDialog';

const ignore = () => {};
const TEXT = `${LONG_TEXT} sa začína o 15 minút. Chcete si ho pozrieť?`;

export const reminderSections: GallerySection[] = [
  {
    title: 'Reminder',
    keywords: 'dialog notification alarm',
    render: () => (
      <Row>
        <Screen>
          <NotificationDialog text={TEXT} onWatchPress={ignore} close={ignore} />
        </Screen>
        <Screen isWide>
          <NotificationDialog isLandscape text={TEXT} onWatchPress={ignore} close={ignore} />
        </Screen>
      </Row>
    ),
  },
];
