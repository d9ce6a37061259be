import {action, computed, makeObservable, observable, observableRef} from 'mobx'
import type {GestureResponderEvent} from 'react-native'
import {Load} from '@/core/loading/Load'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {whenDrawn} from '@/platform/frame'
import {paced} from '@/platform/pace'
import {pressedAt} from '@/platform/pointer'

/** What is wrong, by field, as the user reads it. */
export type Errors<Values> = {[Name in keyof Values]?: string}

type TextName<Values> = {[Name in keyof Values]: Values[Name] extends string ? Name : never}[keyof Values]

/** So soon nobody has read a form: the finger was after what had led to it. */
const UNREAD_MS = paced(800)

interface FormSetup<Values> {
  /** To begin with, in the order in which the fields stand. */
  values: Values
  check: (values: Values) => Errors<Values>
  /**
   * Sends the form and does what follows. What the service finds wrong with single fields is handed to `refuse`; any other failure is
   * thrown, or answered as a failed result.
   */
  send: (values: Values, refuse: (errors: Errors<Values>) => void) => Promise<unknown>
}

interface Blur {
  nativeEvent: {target?: unknown; relatedTarget?: {matches?: (selector: string) => boolean} | null}
}

/** In browsers a press on a button blurs the field first: an error that shows then moves the button away from under the finger. */
const leadsToButton = (blur?: Blur) => blur?.nativeEvent.relatedTarget?.matches?.('button, [role=button], [role=checkbox]') ?? false

/**
 * What somebody fills in. A field's error shows once the field was left, and all of them when the form is to be sent; the first wrong field
 * then has the focus.
 *
 *   const [form] = useState(() => new Form({
 *     values: {email: ''},
 *     check: ({email}) => ({email: isEmailValid(email) ? undefined : t('email_invalid')}),
 *     send: async ({email}) => {
 *       await repository.subscribe(email)
 *       navigation.goBack()
 *     },
 *   }))
 *   <TextField label={t('email')} {...form.text('email')} />
 *   <BlockButton title={t('send')} isLoading={form.isSending} onPress={form.submit} />
 */
export class Form<Values extends object> {
  values: Values
  /** What the service found wrong, until the field changes. */
  private refused: Errors<Values> = {}
  private readonly check: FormSetup<Values>['check']
  private readonly sending: Load<unknown, unknown>
  private readonly touched = observable.set<keyof Values>()
  private readonly inputs = new Map<keyof Values, {focus(): void}>()
  /** Until when no finger sends what stood there from the beginning. */
  private unreadUntil = 0
  /** Whoever wrote it has left: what it holds is nobody else's. */
  isClosed = false

  constructor({values, check, send}: FormSetup<Values>) {
    this.values = values
    this.check = check
    this.sending = new Load(() => send(this.values, errors => this.refuse(errors)))
    makeObservable<this, 'refused' | 'refuse' | 'touch'>(this, {
      values: observableRef,
      refused: observableRef,
      errors: computed,
      set: action,
      refuse: action,
      touch: action,
    })
  }

  private get names() {
    return Object.keys(this.values) as (keyof Values)[]
  }

  /** The errors of all fields, also of those that nobody has seen yet. */
  get errors(): Errors<Values> {
    const found = this.check(this.values)
    return Object.fromEntries(this.names.map(name => [name, found[name] ?? this.refused[name]])) as Errors<Values>
  }

  get isSending() {
    return this.sending.isLoading
  }

  /** Why the form could not be sent, when that is no matter of a field. */
  get failure() {
    return this.sending.failure
  }

  /** The service may have taken it all the same: whoever sends it again should know. */
  get mayHaveArrived() {
    const {result} = this.sending
    return result.status === 'failure' && outcomeOf(result.exception) === 'unknown'
  }

  private get firstWrong() {
    return this.names.find(name => this.errors[name])
  }

  /** To be shown beside the field. */
  errorOf(name: keyof Values) {
    return this.touched.has(name) ? this.errors[name] : undefined
  }

  set<Name extends keyof Values>(name: Name, value: Values[Name]) {
    this.values = {...this.values, [name]: value}
    this.refused = {...this.refused, [name]: undefined}
  }

  private refuse(errors: Errors<Values>) {
    this.refused = errors
  }

  private touch(...names: (keyof Values)[]) {
    for (const name of names) this.touched.add(name)
  }

  /** What a text field needs. Its return key leads to the next one, and from the last one sends the form. */
  text(name: TextName<Values>) {
    const isLast = name === this.names.findLast(other => typeof this.values[other] === 'string')
    return {
      returnKeyType: isLast ? ('send' as const) : ('next' as const),
      // The keyboard stays for the next field.
      submitBehavior: isLast ? ('blurAndSubmit' as const) : ('submit' as const),
      // Browsers go by this one, and would let go only after the form has led back to a wrong field.
      blurOnSubmit: false,
      ref: (input: {focus(): void} | null) => {
        if (input) this.inputs.set(name, input)
        else this.inputs.delete(name)
      },
      value: this.values[name] as string,
      errorText: this.errorOf(name),
      onChangeText: (text: string) => {
        this.unreadUntil = 0
        this.set(name, text as Values[typeof name])
      },
      onBlur: (event?: Blur) => {
        if (!leadsToButton(event)) this.touch(name)
      },
      onSubmitEditing: () => {
        const next = this.names.slice(this.names.indexOf(name) + 1).find(later => this.inputs.has(later))
        if (next === undefined) void this.submit()
        else this.inputs.get(next)!.focus()
      },
    }
  }

  /** Begins with the first field. */
  focus() {
    this.inputs.values().next().value?.focus()
  }

  /** It is about to come up, perhaps with all that it needs. */
  show() {
    this.unreadUntil = Infinity
    whenDrawn(() => {
      if (this.unreadUntil) this.unreadUntil = performance.now() + UNREAD_MS
    })
  }

  /** It is never sent from here on, whoever still has it in hand. */
  close() {
    this.isClosed = true
  }

  /** While the form is on its way, nothing is sent again. Whoever has a button for it hands on its press, which tells when the finger let go. */
  readonly submit = async (press?: GestureResponderEvent) => {
    if (this.isSending || this.isClosed) return
    this.touch(...this.names)
    this.refuse({})
    // Keys and screen readers press what they have found.
    const isRead = !this.unreadUntil || !press || (pressedAt(press) ?? Infinity) >= this.unreadUntil
    if (!this.firstWrong && isRead) await this.sending.start()
    if (this.firstWrong) this.inputs.get(this.firstWrong)?.focus()
  }
}
