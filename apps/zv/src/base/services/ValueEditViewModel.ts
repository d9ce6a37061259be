/*
 * Keeps the text under edit and its edited flag as observable state, and adds a factory for that
 * state to the core members.
 */
import {makeAutoObservable} from 'mobx'
import {coreMembers} from '../store/AppStore'

/**
 * The member is itself a function, so every call gives a separate view model.
 */
export const valueEditMembers = coreMembers.with({createValueEditViewModel: () => () => new ValueEditViewModel()})

/** The text that the value-edit screen is open for. */
export class ValueEditViewModel {
  isEdited = false
  text = ''

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true})
  }

  setIsEdited(value: boolean) {
    this.isEdited = value
  }

  /**
   * Leaves `isEdited` alone; the caller sets that flag itself.
   */
  setText(value: string) {
    this.text = value
  }

  reset() {
    this.isEdited = false
    this.text = ''
  }
}
