import type {PictureSource} from './types'

export const addressOf = (source: PictureSource) =>
  typeof source === 'object' ? source?.uri : typeof source === 'string' ? source : undefined
