/** Sections are drawn until they reach this many windows below the top edge. */
const REACH = 2
/** People read what has come up to this share of the window, though the section before it is still there. */
const READ = 1 / 3
/** A movement that a tab has started is over when the page has been still for so long. */
const STILL_MS = 150
/** Offsets that differ less are the same. */
const SLACK = 2

interface Scroller {
  scrollTo(place: {y: number; animated: boolean}): void
}

interface Page {
  /** Told how many sections, counted from the top, have to be drawn. */
  draw(count: number): void
  /** The section that is read, and whether the first one has gone under it. */
  show(top: {section: string; isPastFirst: boolean}): void
  /** Told once of each section that has come into the window. */
  see(section: string): void
}

/**
 * Has sections drawn only as far as the user may see next, and knows which one is at the top. They lie without gaps, so their heights
 * tell where each begins: a browser doesn't say when something merely moves.
 */
export class PageScroll {
  private readonly heights = new Map<string, number>()
  private readonly seen = new Set<string>()
  private offset = 0
  private windowHeight = 0
  private headerHeight = 0
  /** Where a tab is taking the page. */
  private goal?: string
  private stillness?: ReturnType<typeof setTimeout>
  /** Where it has taken it, for as long as nobody moves on: what loads above may push the section away. */
  private reached?: string
  private scroller: Scroller | null = null

  constructor(
    private readonly sections: readonly string[],
    private readonly page: Page,
  ) {}

  /** The list's `ref`. */
  readonly attach = (scroller: Scroller | null) => {
    this.scroller = scroller
  }

  goTo(section: string) {
    this.reached = undefined
    this.goal = section
    this.page.draw(this.sections.indexOf(section) + 1)
    this.moveToGoal()
    this.look()
  }

  setHeight(section: string, height: number) {
    this.heights.set(section, height)
    this.moveToGoal()
    this.returnToReached()
    this.look()
  }

  setWindowHeight(height: number) {
    this.windowHeight = height
    this.look()
  }

  setHeaderHeight(height: number) {
    this.headerHeight = height
    this.look()
  }

  setOffset(offset: number) {
    this.offset = offset
    if (this.goal !== undefined) this.waitUntilStill()
    this.look()
  }

  /** Somebody moves the page themselves. Offsets don't tell: a browser changes them, too, when things above grow. */
  readonly release = () => {
    this.goal = this.reached = undefined
  }

  stop() {
    clearTimeout(this.stillness)
  }

  /** This is not a number while a section above has not been laid out. */
  private beginningOf(section: string): number {
    const above = this.sections.slice(0, this.sections.indexOf(section))
    return above.reduce((sum, name) => sum + (this.heights.get(name) ?? NaN), 0)
  }

  private look() {
    const edge = this.offset + this.headerHeight + 1
    const begunAt = (place: number) => this.sections.filter(section => this.beginningOf(section) <= place)
    const read = begunAt(edge + (this.windowHeight - this.headerHeight) * READ).at(-1)!
    this.page.show({section: this.goal ?? this.reached ?? read, isPastFirst: begunAt(edge).length > 1})

    for (const section of this.sections) {
      // Half of it is more than its heading.
      const middle = this.beginningOf(section) + (this.heights.get(section) ?? NaN) / 2
      if (this.seen.has(section) || !(middle < this.offset + this.windowHeight)) continue
      this.seen.add(section)
      this.page.see(section)
    }

    // Each section that is drawn reports its height, which leads here again.
    const next = this.sections.findIndex(section => !this.heights.has(section))
    if (next > 0 && this.beginningOf(this.sections[next]) < this.offset + REACH * this.windowHeight) this.page.draw(next + 1)
  }

  private moveToGoal() {
    if (this.goal === undefined) return
    const y = this.placeOf(this.goal)
    if (Number.isNaN(y)) return
    this.scroller?.scrollTo({y, animated: true})
    this.waitUntilStill()
  }

  private returnToReached() {
    if (this.reached === undefined) return
    const y = this.placeOf(this.reached)
    if (Math.abs(y - this.offset) > SLACK) this.scroller?.scrollTo({y, animated: false})
  }

  /** The offset that brings a section up to the header. */
  private placeOf(section: string): number {
    return Math.max(0, this.beginningOf(section) - this.headerHeight)
  }

  private waitUntilStill() {
    clearTimeout(this.stillness)
    this.stillness = setTimeout(() => {
      this.reached = this.goal
      this.goal = undefined
      this.returnToReached()
    }, STILL_MS)
  }
}
