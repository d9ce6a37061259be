// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const AudioMusicPlaylistMusicalNoteOutline = createIcon(
  'M19.96 1.66a.75 .75 0 0 0-.64-.14l-12 3a.75 .75 0 0 0-.57 .73v10.32a3.38 3.38 0 1 0 1.5 2.8v-8.03l10.5-2.63v4.86a3.38 3.38 0 1 0 1.5 2.8v-13.12a.75 .75 0 0 0-.29-.59zm-15.09 18.59a1.88 1.88 0 1 1 1.88-1.87 1.88 1.88 0 0 1-1.88 1.87zm3.38-11.46v-2.95l10.5-2.63v2.95zm8.63 8.46a1.88 1.88 0 1 1 1.87-1.87 1.88 1.88 0 0 1-1.88 1.87z',
)
