/** By country in camel case. Elsewhere hosts say "Hello". */
const HELLO_GREETINGS: Readonly<Record<string, string>> = {
  argentina: 'Hola',
  cambodia: 'chomreabsuor',
  croatia: 'Zdravo',
  czechRepublic: 'Ahoj',
  denmark: 'Hej',
  france: 'Bonjour',
  germany: 'Hallo',
  greece: 'Chaírete',
  hongKong: 'Neih hou',
  hungary: 'Helló',
  india: 'Namaste',
  indonesia: 'Halo',
  italy: 'Ciao',
  japan: 'Konnichiwa',
  morocco: 'Salam aleikum',
  nepal: 'Namastē',
  peru: 'Hola',
  phillippines: 'Kamusta',
  poland: 'Cześć',
  portugal: 'Olá',
  scotland: 'hello',
  southKorea: 'Annyeong',
  spain: 'Hola',
  sweden: 'Hallå',
  taiwan: 'Nǐ hǎo',
  thailand: 'S̄wạs̄dī',
  theNetherlands: 'Hallo',
  turkey: 'Merhaba',
  unitedArabEmirates: 'Asalam alaikum',
  vietnam: 'xin chào',
};

const camelCase = (name: string) =>
  name
    .replaceAll('-', ' ')
    .replace(/^\w|[A-Z]|\b\w|\s+/g, (part, at) => (at === 0 ? part.toLowerCase() : part.toUpperCase()).trim());

/** How hosts greet in their country, which may be named as in addresses. It stays as it is in every interface language. */
export function getHelloGreet(country?: string | null) {
  const key = camelCase(country ?? '');
  return Object.hasOwn(HELLO_GREETINGS, key) ? HELLO_GREETINGS[key]! : 'Hello';
}
