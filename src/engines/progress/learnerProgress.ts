import {
  applyChange,
  createDefaultProgress,
  mergeProgress,
  normalizeProgress,
  type ProgressChange,
  type UserProgress,
} from "./record";

export type ProgressDevice = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, text: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
};

export type ProgressCloud = {
  /**
   * Reads the learner's document and writes what `answer` makes of it, or nothing for null. No other device's
   * write comes between the two: `answer` is asked again instead. Rejects when the cloud was not reached.
   */
  exchange: (uid: string, answer: (stored: UserProgress | null) => UserProgress | null) => Promise<void>;
};

/** How long a screen waits for the cloud, and after what time a silent exchange counts as failed. */
const PATIENCE_MS = 2_500;
const EXCHANGE_LIMIT_MS = 30_000;

export const getProgressStorageKey = (uid: string | null) => `userProgress_v2_${uid || "guest"}`;
const getWaitingKey = (uid: string) => `userProgress_waiting_${uid}`;

/**
 * The progress of one learner, or of the guest (no uid), on the device and in the cloud.
 *
 * Every change is written to the device twice: as part of the record, and in the list of changes that wait for the
 * cloud. The cloud's record wins over the device's, and the waiting changes are applied on top of it. A change
 * leaves the list only when the cloud has confirmed it.
 */
export class LearnerProgress {
  private state = { progress: createDefaultProgress(), isLoading: true };
  private listeners = new Set<() => void>();
  private loads = 0;

  private waiting: ProgressChange[] = [];
  /** Until then a device record with waiting changes may hold more than the cloud has ever seen. */
  private hasMetCloud = false;
  private cloudAnswers = true;

  private opening?: Promise<void>;
  private writing = Promise.resolve();
  private exchanging = Promise.resolve();

  constructor(
    private uid: string | null,
    private device: ProgressDevice,
    private cloud: ProgressCloud,
  ) {}

  getState = () => this.state;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  async load() {
    this.loads += 1;
    this.show({ isLoading: true });
    if (this.uid) console.log("👤 Usuario autenticado:", this.uid);
    else console.log("👤 Usuario no autenticado, usando progreso local");
    await this.open();
    await this.meetCloud();
    this.loads -= 1;
    this.show({ isLoading: this.loads > 0 });
  }

  /** Shows at once; resolves when the device has it, and the cloud too if that answers in time. */
  async change(change: ProgressChange) {
    this.waiting = [...this.waiting, change];
    this.show({ progress: applyChange(this.state.progress, change) });
    await this.open();
    await this.write();
    await this.meetCloud();
  }

  /** To be called now and then: delivers what an unreachable cloud has missed. */
  retry() {
    if (!this.cloudAnswers) this.queueExchange();
  }

  private show(change: Partial<typeof this.state>) {
    this.state = { ...this.state, ...change };
    this.listeners.forEach((listener) => listener());
  }

  /** Reads the device, once: from then on the memory is ahead of it. */
  private open() {
    return (this.opening ??= this.read());
  }

  private async read() {
    const record = await this.readJson(getProgressStorageKey(this.uid));
    const waiting = this.uid && (await this.readJson(getWaitingKey(this.uid)));
    if (Array.isArray(waiting)) this.waiting = [...waiting, ...this.waiting];
    this.show({ progress: this.waiting.reduce(applyChange, normalizeProgress(record)) });
  }

  private async readJson(key: string): Promise<unknown> {
    try {
      return JSON.parse((await this.device.getItem(key)) ?? "null");
    } catch (error) {
      console.warn("❌ Error cargando progreso local:", error);
      return null;
    }
  }

  private write() {
    return (this.writing = this.writing.then(async () => {
      const key = getProgressStorageKey(this.uid);
      try {
        if (this.uid) {
          if (this.waiting.length) await this.device.setItem(getWaitingKey(this.uid), JSON.stringify(this.waiting));
          else await this.device.removeItem(getWaitingKey(this.uid));
        }
        await this.device.setItem(key, JSON.stringify(this.state.progress));
        console.log("💾 Progreso guardado en AsyncStorage:", key);
      } catch (error) {
        console.warn("❌ Error guardando progreso local:", error);
      }
    }));
  }

  /** A cloud that does not answer is waited for once; then it is left to the background until it answers again. */
  private async meetCloud() {
    const exchange = this.queueExchange();
    if (this.cloudAnswers && !(await endsWithin(PATIENCE_MS, exchange))) this.cloudAnswers = false;
  }

  private queueExchange() {
    return (this.exchanging = this.exchanging.then(() => this.exchange()));
  }

  private async exchange() {
    if (!this.uid) {
      this.waiting = [];
      return;
    }
    let sent: ProgressChange[] = [];
    let agreed = this.state.progress;
    const answer = (stored: UserProgress | null) => {
      sent = this.waiting;
      agreed = this.state.progress;
      if (!stored) return agreed;
      const base = sent.length && !this.hasMetCloud ? mergeProgress(stored, agreed) : stored;
      agreed = sent.reduce(applyChange, base);
      return sent.length ? agreed : null;
    };
    try {
      if (!(await endsWithin(EXCHANGE_LIMIT_MS, this.cloud.exchange(this.uid, answer)))) throw new Error("timeout");
    } catch (error) {
      this.cloudAnswers = false;
      const step = this.waiting.length ? "guardando progreso en" : "cargando progreso desde";
      console.warn(`❌ Error ${step} Firebase:`, error);
      return;
    }
    console.log(`☁️ Progreso ${sent.length ? "guardado en" : "cargado desde"} Firebase para usuario:`, this.uid);
    this.cloudAnswers = true;
    this.hasMetCloud = true;
    this.waiting = this.waiting.filter((change) => !sent.includes(change));
    this.show({ progress: this.waiting.reduce(applyChange, agreed) });
    await this.write();
  }
}

/** Whether the work ended in time. It goes on in any case. */
function endsWithin(milliseconds: number, work: Promise<void>) {
  return new Promise<boolean>((resolve, reject) => {
    const timer = setTimeout(() => resolve(false), milliseconds);
    work.then(() => resolve(true), reject).finally(() => clearTimeout(timer));
  });
}
