interface Appointment {
  at: number;
  act: () => void;
}

/** The time by which things happen out in the world. It can run faster than the wall clock, or jump ahead. */
export class Clock {
  private readonly appointments = new Set<Appointment>();
  private speed = 1;
  private reading = 0;
  private readAt = Date.now();
  private timer?: NodeJS.Timeout;

  /** Milliseconds on this clock since it was made. */
  get now(): number {
    return this.reading + (Date.now() - this.readAt) * this.speed;
  }

  after(milliseconds: number, act: () => void): void {
    this.appointments.add({ at: this.now + milliseconds, act });
    this.wait();
  }

  /** Twice as fast with 2; 0 stops the clock, so that only `advance` moves it. */
  run(speed: number): void {
    this.set(this.now);
    this.speed = speed;
    this.wait();
  }

  /** Lets everything happen that is due within this time, in its order and at once. */
  advance(milliseconds: number): void {
    const end = this.now + milliseconds;
    for (let next = this.next(); next && next.at <= end; next = this.next()) {
      this.set(Math.max(next.at, this.now));
      this.appointments.delete(next);
      next.act();
    }
    this.set(end);
    this.wait();
  }

  /** Nothing is due any more, and the clock runs at its usual speed. */
  clear(): void {
    this.appointments.clear();
    this.run(1);
  }

  private set(reading: number): void {
    this.reading = reading;
    this.readAt = Date.now();
  }

  private next(): Appointment | undefined {
    let first: Appointment | undefined;
    for (const each of this.appointments) if (!first || each.at < first.at) first = each;
    return first;
  }

  private wait(): void {
    clearTimeout(this.timer);
    const next = this.next();
    if (!next || !this.speed) return;
    this.timer = setTimeout(() => this.advance(0), Math.max(0, next.at - this.now) / this.speed);
    this.timer.unref();
  }
}
