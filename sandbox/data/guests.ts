/**
 * Turns one long string per language into an array of first names, so that a name can be added
 * without quotes of its own. The split happens once, while the module loads, and whoever imports
 * the record shares the same arrays. The separator is a comma with exactly one space: without the
 * space two names stay glued together, and nothing trims or removes duplicates. Couples and
 * families count as one entry, such as "Carol & Pete" or "Lola y Paco", so they must be joined
 * without a comma. A language that has no key here gives undefined, not an empty array.
 */
const list = (names: string) => names.split(', ');

/** People who have travelled with Tavendi and said so, by the language in which they did. */
export const GUESTS_BY_LANGUAGE: Readonly<Record<string, readonly string[]>> = {
  en: list(
    'Abigail, Adaeze, Aidan, Aisha, Alistair, Amara, Anders, Anita, Anouk, Arjun, Astrid, Barbara, Ben, Brenda, Bronwyn, Callie, Carol & Pete, Cem, Charlotte, Chris, Christine, Claire, Colin, Connor, Craig, Daniel, Danielle, Deborah, Deepa, Denise, Don, Doris, Douglas, Edwin, Eleanor, Elif, Elin, Ellen, Emil, Esther, Fatima, Fiona, Frank, Gareth, George, Gloria, Graham, Greta, Hannah, Harriet, Heather, Henrik, Hiroshi, Holly, Ian, Ingrid, Isaac, Ivy, Jack, Jana, Janet, Jenny, Jess, Jill, Joan, Joanna, Joel, Johan, Jonathan, Joy, Judith, Julie & Sam, Karen, Karin, Kasper, Katie, Kathleen, Kavya, Keith, Kiran, Kirsten, Lars, Laura, Leah, Lesley, Linda, Linh, Lisa, Lorna, Lucas, Lucy, Maeve, Magda, Malcolm, Marek, Margaret, Marianne, Mark, Martha, Mary, Megan, Mei, Michael, Mike, Miriam, Moira, Monika, Nadia, Naomi, Nathan, Neil, Nicole, Nigel, Nina, Noah, Nora, Norman, Oliver, Olivia, Owen, Pamela, Patrick, Paula, Pauline, Peter, Philippa, Priya, Rachel, Ralph, Ravi, Rebecca, Rhys, Rob, Robin, Rosemary, Ruth, Ryan, Sally, Samira, Sandra, Sanjay, Sarah, Scott, Sean, Shauna, Simon, Siobhan, Sofie, Stephen, Steve, Sue, Susan, Sven, Tamara, Tamsin, Tanya, Tess, The Hendersons, Thomas, Tim, Tom, Tracy, Uma, Vanessa, Vera, Victor, Vikki, Walter, Wendy, Yasmin, Yuki, Yvonne, Zoe',
  ),
  de: list('Birgit, Dagmar, Dirk, Heidi, Klaus, Matthias, Renate, Sabine, Silke, Ulrike, Jörg & Anja, Bettina, Leonie'),
  fr: list('Hélène, Pierre, Jean-Luc, Chloé, Mireille, Antoine, Sandrine, Pauline et Max, Valérie'),
  es: list('Beatriz, Carlos, Marisa, Nieves, Javier, Lola y Paco, Raquel'),
  nl: list('Annelies, Femke, Maaike, Marieke, Martijn, Tineke, Willem, Jasper, Lotte, Familie Postma'),
  it: list('Chiara, Enrico, Ornella, Sergio, Laura e Pino, Donatella'),
};
