/*
 * Samples of the building blocks for text, layout and pictures, gathered under one title. Each
 * case pairs a label with an element that is already built, so nothing here holds state of its
 * own. Where a part needs surroundings to be judged, the case brings them as inline styles: a
 * grid, a flex row, a tinted ground or a narrow box. IsMobile and AspectRatio take a function as
 * their child, which receives the window's kind in one and a style class in the other. The back
 * handlers are empty, so a press on them changes nothing.
 */
import type { Examples } from 'modules/ui/examples';
import { AspectRatio } from '../pictures/AspectRatio';
import { Avatar } from '../pictures/Avatar';
import { Button } from '../buttons/Button';
import { Card } from './Card';
import { EmptyNote } from './EmptyNote';
import { Notice } from './Notice';
import { Image } from '../pictures/Image';
import { IsMobile } from './IsMobile';
import { PageContainer } from './PageContainer';
import { Paragraph } from '../text/Paragraph';
import { RatingWithCount } from '../text/RatingWithCount';
import { SectionHeader } from '../text/SectionHeader';
import { SectionTitle } from '../text/SectionTitle';
import { Strong } from '../text/Strong';
import { Tick } from '../text/Tick';
import { TopBar } from './TopBar';
import { WordsOnPhoto } from '../pictures/WordsOnPhoto';

/**
 * One photo serves the three AspectRatio boxes and the WordsOnPhoto case. Each asks for its own
 * crop through the options, 200 by 200 for the boxes and 400 by 200 under the words.
 */
const picture = '/cloudinary/image/upload/rome/table-1.jpg';
/**
 * Shared by the four Card cases. Card passes it on with its remaining props, so it reaches the
 * link as well as the plain tiles.
 */
const inset = { padding: 24 };

/**
 * The AspectRatio grid has columns of 96 pixels, so 16:9 comes out 54 high, 3:4 comes out 128 and
 * 1:1 comes out 96; aligning them at the end puts their lower edges on one line. The TopBar cases
 * are 328 pixels wide at most, which makes a long title compete with the buttons for room.
 */
export default {
  title: 'Text and layout',
  cases: {
    SectionTitle: <SectionTitle>Das Beste von Rom, gezeigt von Menschen, die dort leben</SectionTitle>,
    SectionHeader: <SectionHeader>Popular with travellers like you</SectionHeader>,
    'Paragraph, with Strong': (
      <Paragraph>
        Every experience is <Strong>private</Strong>, and your host is <Strong weight="semi-bold">the one you chose</Strong>.{' '}
        <Strong color="razzmatazz">Geschwindigkeitsbegrenzungsüberschreitungen</Strong> leave the column to no side.
      </Paragraph>
    ),
    RatingWithCount: (
      <>
        <RatingWithCount rating={4.8} nrOfReviews={312} />
        <RatingWithCount rating={5} nrOfReviews={0} />
      </>
    ),
    Avatar: (
      <div style={{ display: 'flex', alignItems: 'center', gap: 12 }}>
        {[40, 56, 80].map((size) => (
          <Avatar key={size} size={size} url="/cloudinary/image/upload/faces/emma.jpg" />
        ))}
      </div>
    ),
    AspectRatio: (
      <div style={{ display: 'grid', gridTemplateColumns: 'repeat(3, 96px)', alignItems: 'end', gap: 12 }}>
        {(['16:9', '3:4', '1:1'] as const).map((ratio) => (
          <AspectRatio key={ratio} aspectRatio={ratio}>
            {(child) => <Image className={child} src={picture} options={{ width: 200, height: 200, crop: 'fill' }} alt={ratio} />}
          </AspectRatio>
        ))}
      </div>
    ),
    Card: <Card style={inset}>Rises under the pointer</Card>,
    'Card with more depth': (
      <Card moreDepth style={inset}>
        Stands higher
      </Card>
    ),
    'Card that stays': (
      <Card noHover style={inset}>
        Rests under the pointer
      </Card>
    ),
    'Card, as a link': (
      <Card as="a" href="#Text and layout" style={inset}>
        Leads somewhere
      </Card>
    ),
    WordsOnPhoto: (
      <WordsOnPhoto as="div" photo={{ src: picture, options: { width: 400, height: 200, crop: 'fill' } }}>
        <h3 style={{ padding: '8rem 1rem 1rem', font: 'var(--type-title)' }}>Rom, wie es die Römer kennen</h3>
      </WordsOnPhoto>
    ),
    EmptyNote: <EmptyNote>No upcoming bookings yet.</EmptyNote>,
    'Notice, for an empty list': (
      <Notice drawing="letter">
        <h2>All caught up</h2>
        <p>New messages from your guests will show up here.</p>
      </Notice>
    ),
    'Notice, for what isn’t there': <Notice drawing="signpost">There is no such page</Notice>,
    'Notice, for what failed': (
      <Notice drawing="plug" actions={<Button size="S">Try again</Button>}>
        This couldn’t be loaded.
      </Notice>
    ),
    Tick: (
      <ul style={{ display: 'grid', gap: 8, padding: 0 }}>
        <Tick title="Private and personalized">Just you, your people and your host</Tick>
        <Tick isMissing>Tickets for public transport</Tick>
      </ul>
    ),
    TopBar: (
      <div style={{ width: 328, maxWidth: '100%' }}>
        <TopBar title="Deine Reisegruppe bearbeiten und Gäste einladen" onBack={() => {}} />
      </div>
    ),
    'TopBar with an action, without a border': (
      <div style={{ width: 328, maxWidth: '100%' }}>
        <TopBar title="Dates" noBorder onBack={() => {}} actions={<Button size="S">Save</Button>} />
      </div>
    ),
    'TopBar with little room': (
      <div style={{ width: 328, maxWidth: '100%' }}>
        <TopBar title="Verfügbarkeit und Preise" onBack={() => {}} actions={<Button size="S">Speichern</Button>} />
      </div>
    ),
    IsMobile: <IsMobile>{({ isMobile }) => (isMobile ? 'A narrow window' : 'A wide window')}</IsMobile>,
    PageContainer: (
      <div style={{ background: 'var(--wash)' }}>
        <PageContainer topSpacing bottomSpacing>
          <Paragraph style={{ background: 'var(--paper)' }}>The column of a page, with space above and below</Paragraph>
        </PageContainer>
      </div>
    ),
  },
} satisfies Examples;
