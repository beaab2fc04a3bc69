/** A node that takes every connection, and whose values can be set. */
class FakeNode {
  [name: string]: unknown;
  readonly gain = fakeParam();
  readonly frequency = fakeParam();
  readonly Q = fakeParam();
  readonly delayTime = fakeParam();
  readonly playbackRate = fakeParam();
  readonly threshold = fakeParam();
  readonly knee = fakeParam();
  readonly ratio = fakeParam();
  readonly attack = fakeParam();
  readonly release = fakeParam();

  connect<T>(to: T): T {
    return to;
  }

  disconnect(): void {}
}

function fakeParam(): Pick<AudioParam, 'value'> & Record<string, unknown> {
  const param = { value: 1 };
  const setLater = (value: number): void => {
    param.value = value;
  };
  const nothing = (): void => {};
  return Object.assign(param, {
    setValueAtTime: nothing,
    linearRampToValueAtTime: nothing,
    cancelScheduledValues: nothing,
    setTargetAtTime: setLater,
  });
}

/** A sound that was handed to the speaker. */
export class FakeSource extends FakeNode {
  buffer: { readonly name: string } | null = null;
  loop = false;
  onended: () => void = () => {};
  started: { readonly time: number; readonly from: number } | undefined;
  ended = false;

  start(time: number, from: number): void {
    this.started = { time, from };
  }

  stop(): void {
    this.ended = true;
  }
}

/** As much of the browser's audio as our player uses, with a clock that tests set. */
export class FakeAudio {
  currentTime = 0;
  state = 'suspended';
  onstatechange: () => void = () => {};
  readonly destination = new FakeNode();
  readonly sources: FakeSource[] = [];

  async resume(): Promise<void> {
    this.state = 'running';
  }

  async suspend(): Promise<void> {
    this.state = 'suspended';
  }

  /** The bytes of a test file are its name. */
  async decodeAudioData(bytes: ArrayBuffer): Promise<unknown> {
    const name = new TextDecoder().decode(bytes);
    const samples = new Float32Array(1000);
    samples[50] = 1;
    return { name, sampleRate: 1000, getChannelData: () => samples };
  }

  createBufferSource(): FakeSource {
    const source = new FakeSource();
    this.sources.push(source);
    return source;
  }

  createGain = (): FakeNode => new FakeNode();
  createDelay = (): FakeNode => new FakeNode();
  createBiquadFilter = (): FakeNode => new FakeNode();
  createChannelMerger = (): FakeNode => new FakeNode();
  createDynamicsCompressor = (): FakeNode => new FakeNode();
}
