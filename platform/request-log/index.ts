const secretHeaders = /^(authorization|cookie|set-cookie|x-api-key|x-client.*)$/i
const secretFields = /("(?:password|otp|token|accessToken|refreshToken|idToken)"\s*:\s*")[^"]*/g

const headersOf = ({headers}: Request | Response) =>
  Object.fromEntries([...headers.entries()].map(([name, value]) => [name, secretHeaders.test(name) ? '…' : value]))

const bodyOf = async (message: Request | Response) => (await message.text()).replaceAll(secretFields, '$1…')

/** For the people who make the app: writes what services are asked and answer, without what would let anybody in. */
export const requestLog = {
  isOn: false,

  /** Once, on their builds only. */
  install() {
    const {fetch} = globalThis
    globalThis.fetch = async (input, init) => {
      if (!requestLog.isOn) return fetch(input, init)
      const start = Date.now()
      const request = new Request(input, init)
      const sent = request.clone()
      const answer = await fetch(request)
      void write(sent, answer.clone(), Date.now() - start).catch(() => {})
      return answer
    }
  },
}

async function write(sent: Request, answer: Response, ms: number) {
  const line = `${sent.method} ${sent.url} - ${answer.status} ${answer.statusText} (in ${ms} ms)`
  const told = [headersOf(sent), await bodyOf(sent), headersOf(answer), await bodyOf(answer)]
  console.info(line, ...told)
}
