import { ownOrigin } from 'core/settings';

/** The services outside that only some pages need. */
export const serviceSettings = {
  translationService: import.meta.env.VITE_TRANSLATION_SERVICE || 'https://translations.tavendi.example',
  /** The payment provider's public key, by which cards are encrypted. Nobody has the other half of the local one. */
  cardEncryptionKey:
    import.meta.env.VITE_CARD_ENCRYPTION_KEY ||
    '10001|9E1026907CD884C93BE66CE84F21B163BAA18C379C75A50CB220F2562C16F2A598003919873FD082665FDF0A98C1EC3395C09F541B320CF4A65BF0638CD33FABF72941A8CB203445ECF1765D79567E262F6B674673085B761CFDF0D94612EAF38ED4C091AF79C1BA7C394CAA9A62CEC6414D3161EE593F37AAE528C715B6F7ED71A30269A753DFE4E3831F76D34A38881035F982A01EEAD2DD3AA066AAD95B6E830B79E56FE1C159B76750C75C67E167DDD21A6B7772C266E1118B86D93561118DC760BD4B120A6309D97CC8D6B68DC65E496B0374147ECEB93CBD6034CE7671495808066D3CA756A1DB63CB3688B33D507485B654657D490AD8C8D585E3273B',
  /** The service that reads reviews. */
  reviewAnalysis: import.meta.env.VITE_REVIEW_ANALYSIS || `${ownOrigin}/sandbox/review-analysis`,
  /** Maps are made of these squares. With those of a service, its name has to stand on the map. */
  mapTiles: import.meta.env.VITE_MAP_TILES || '/sandbox/map/{z}/{x}/{y}.svg',
  mapAttribution: import.meta.env.VITE_MAP_ATTRIBUTION || '',
  /** The library that finds places while somebody types. Without a key of ours the sandbox plays it. */
  placesScript: import.meta.env.VITE_PLACES_KEY
    ? `https://maps.googleapis.com/maps/api/js?libraries=places&language=en&key=${import.meta.env.VITE_PLACES_KEY}`
    : `${ownOrigin}/sandbox/places.js`,
  /** The service that draws a place as one picture. */
  staticMap: {
    origin: import.meta.env.VITE_STATIC_MAP_ORIGIN || ownOrigin,
    token: import.meta.env.VITE_STATIC_MAP_TOKEN || '',
    id: import.meta.env.VITE_STATIC_MAP_ID || 'sandbox',
  },
  /** The service that tells of new messages; without a key of ours the sandbox plays it. */
  realtime: {
    key: import.meta.env.VITE_REALTIME_KEY || 'sandbox',
    cluster: import.meta.env.VITE_REALTIME_CLUSTER || 'eu',
    host: import.meta.env.VITE_REALTIME_KEY ? null : new URL(ownOrigin),
  },
  /** The service that sends notifications to phones. */
  push: { appId: import.meta.env.VITE_PUSH_APP_ID || 'sandbox', senderId: import.meta.env.VITE_PUSH_SENDER_ID || 'sandbox' },
  /** The content service: texts about places, and all other articles. */
  placesContent: import.meta.env.VITE_PLACES_CONTENT || `${ownOrigin}/content/places/api/v2`,
  placesContentToken: import.meta.env.VITE_PLACES_CONTENT_TOKEN || '',
  articlesContent: import.meta.env.VITE_ARTICLES_CONTENT || `${ownOrigin}/content/vizavozezidoro/api/v2`,
  articlesContentToken: import.meta.env.VITE_ARTICLES_CONTENT_TOKEN || '',
  /** Its bar for editors who look at unpublished documents. */
  contentToolbar: import.meta.env.VITE_CONTENT_TOOLBAR || `${ownOrigin}/content/toolbar.js?new=true`,
  /** The player for films about places, and the list from which it goes on. Without a list of ours the sandbox plays them. */
  placeFilms: {
    player: import.meta.env.VITE_PLACE_FILMS ? 'https://www.youtube.com/embed/' : `${ownOrigin}/sandbox/player/`,
    playlist: import.meta.env.VITE_PLACE_FILMS || 'sandbox',
  },
  /** Where people leave their address for our news. */
  newsForm: import.meta.env.VITE_NEWS_FORM || `${ownOrigin}/sandbox/news/forms/1`,
  /** Where the staff's Christmas cards lie, with the token that its rules ask for. */
  realtimeDatabase: {
    url: import.meta.env.VITE_REALTIME_DATABASE || `${ownOrigin}/sandbox/database`,
    token: import.meta.env.VITE_REALTIME_DATABASE_TOKEN || '',
  },
} as const;
