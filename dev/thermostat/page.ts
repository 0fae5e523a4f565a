import type { Thermostat } from './index';
import { models } from './models';

const networks = {
  home: 'the home network',
  thermostat: "the thermostat's own network",
  neighbour: 'the network of a thermostat in the next room',
  none: 'no network',
};

/** Stands for the phone's Wi-Fi settings and for the thermostat on the wall. */
export function developersPage({ phone, datamap, behaviour }: Thermostat): string {
  const choice = (name: string, value: string, label: string, isChosen: boolean) =>
    `<label><input type="radio" name="${name}" value="${value}" ${isChosen ? 'checked' : ''}> ${label}</label>`;
  const { delay, echoTime } = behaviour;
  const habit = (name: 'joinsWithoutAnswer' | 'restartsAtWrite', label: string) =>
    `<label><input type="checkbox" name="${name}" ${behaviour[name] ? 'checked' : ''}> ${label}</label>`;
  const time = (name: string, label: string, value: number) =>
    `<label>${label} <input type="number" name="${name}" min="0" step="500" value="${value}"> ms</label>`;
  return `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>Thermostat</title>
<style>
  body { font: 17px/1.5 system-ui; max-width: 26em; margin: 2em auto; padding: 0 1em; color: #222 }
  fieldset { margin: 0 0 1em; border: 1px solid #ccc; border-radius: 8px }
  label { display: block; padding: .3em 0 }
  input[type=number] { font: inherit; width: 6em }
</style>
<h1>Thermostat</h1>
<form method="post" onchange="this.submit()">
  <fieldset><legend>The phone is on</legend>
    ${Object.entries(networks)
      .map(([value, label]) => choice('network', value, label, phone.network === value))
      .join('\n    ')}
  </fieldset>
  <fieldset><legend>On the wall</legend>
    ${Object.entries(models)
      .map(([name, { statModel, statFirmware }]) =>
        choice('model', name, `${name}: ${statModel} ${statFirmware}`, datamap.statModel === statModel),
      )
      .join('\n    ')}
  </fieldset>
  <fieldset><legend>It</legend>
    ${time('delay', 'answers after', delay)}
    ${time('echoTime', 'shows what was written after', echoTime)}
    ${habit('joinsWithoutAnswer', 'joins the home network without an answer')}
    ${habit('restartsAtWrite', 'restarts in the middle of the next write')}
  </fieldset>
</form>
</html>`;
}
