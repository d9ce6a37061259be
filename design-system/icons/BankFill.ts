// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const BankFill = createIcon(
  'M23.25 19.5a.75 .75 0 0 1-.75 .75h-21a.75 .75 0 0 1 0-1.5h21a.75 .75 0 0 1 .75 .75zm-21.72-10.3a.75 .75 0 0 1 .33-.84l9.75-6a.75 .75 0 0 1 .78 0l9.75 6a.75 .75 0 0 1-.39 1.39h-2.25v6h1.5a.75 .75 0 0 1 0 1.5h-18a.75 .75 0 0 1 0-1.5h1.5v-6h-2.25a.75 .75 0 0 1-.72-.55zm11.97 5.8a.75 .75 0 0 0 1.5 0v-4.5a.75 .75 0 0 0-1.5 0zm-4.5 0a.75 .75 0 0 0 1.5 0v-4.5a.75 .75 0 0 0-1.5 0z',
)
