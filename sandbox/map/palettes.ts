/**
 * Keeps the map's colours by day and by night; drawings are made with the names in `colors`, and
 * drawTile swaps in the palette of the theme at the end, so the drawing code needn't know the
 * theme.
 */
export const day = {
  sea: '#CFE2EA',
  land: '#F5F3EE',
  shore: '#BCD3DD',
  park: '#D3E6CB',
  highway: '#FBE3AF',
  highwayEdge: '#E7C77D',
  road: '#FFFFFF',
  edge: '#DEDAD2',
  text: '#4B5560',
  faint: '#7C8792',
  station: '#2F5D8A',
  parkName: '#5B8A57',
  halo: '#FFFFFF',
}

/**
 * The type asks for every name that `day` has.
 */
const night: typeof day = {
  sea: '#17263C',
  land: '#242F3E',
  shore: '#1D2B40',
  park: '#263C3F',
  highway: '#746855',
  highwayEdge: '#1F2835',
  road: '#38414E',
  edge: '#212A37',
  text: '#D59563',
  faint: '#9CA5B3',
  station: '#8FB8E0',
  parkName: '#7FB08B',
  halo: '#242F3E',
}

export const palettes = {light: day, dark: night}
export type Theme = keyof typeof palettes

/** Each stands as its name in braces until the drawing is done. */
export const colors = Object.fromEntries(Object.keys(day).map(name => [name, `{${name}}`])) as typeof day
