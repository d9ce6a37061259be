import type {Asker} from './Asker.ts'

/** A part of the second app's data service: what can be asked there, in the schema's own language, and who answers each root field. */
export interface Topic {
  types: string
  answers: Record<string, (args: any, asker: Asker) => unknown>
}
