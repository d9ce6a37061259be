import './keepFocus'

const settled = () => new Promise(done => setTimeout(done))
const focused = () => document.activeElement!.textContent

beforeEach(() => {
  document.body.innerHTML = `<main>
    <nav><button>Back</button></nav>
    <ul><li><button>First</button></li><li><button>Second</button></li><li><button>Third</button></li></ul></main>`
  document.querySelectorAll('button').forEach((button, index) => {
    button.getBoundingClientRect = () => ({x: 0, y: index * 100}) as DOMRect
  })
})
const row = (index: number) => document.querySelectorAll('li')[index]

test('who removes a row is at the next one, and who removes the last of all at what is left', async () => {
  row(2).querySelector('button')!.focus()
  row(2).remove()
  await settled()
  expect(focused()).toBe('Second')
  document.querySelector('ul')!.remove()
  await settled()
  expect(focused()).toBe('Back')
})

test('what is disabled while it is sent has the focus again, or what comes in its place', async () => {
  const button = row(1).querySelector('button')!
  const send = async () => {
    button.focus()
    button.blur()
    button.disabled = true
    await settled()
    expect(document.activeElement).toBe(document.body)
  }
  await send()
  button.disabled = false
  await settled()
  expect(focused()).toBe('Second')
  await send()
  row(1).innerHTML = '<button>Undo</button>'
  await settled()
  expect(focused()).toBe('Undo')
})

test('who leaves a field of their own accord isn’t brought back', async () => {
  const button = row(1).querySelector('button')!
  button.focus()
  button.blur()
  await settled()
  row(1).remove()
  await settled()
  expect(document.activeElement).toBe(document.body)
})
