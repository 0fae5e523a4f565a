import { TestEnvironment } from 'jest-environment-node';

/** For tests of what happens when the clocks change: wherever they run, they run by the clocks of New York. */
export default class NewYorkEnvironment extends TestEnvironment {
  private readonly zoneBefore = process.env.TZ;

  constructor(...options: ConstructorParameters<typeof TestEnvironment>) {
    super(...options);
    process.env.TZ = 'America/New_York';
  }

  override async teardown() {
    if (this.zoneBefore === undefined) delete process.env.TZ;
    else process.env.TZ = this.zoneBefore;
    await super.teardown();
  }
}
