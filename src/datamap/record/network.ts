import { flag, integer, readOnly, text } from './definition';

/** Wi-Fi, the cloud platform and the sub-GHz radio network of the wireless sensors. */
export const network = {
  /** Wi-Fi radio on; the same switch is offered to the dealer and to the homeowner. */
  wifiEnabled: flag(),
  /** Wi-Fi link: 0 disconnected, 1 connecting, 2 connected; drives the network status shown. */
  wifiLinkStatus: readOnly(integer(0, [0, 2])),
  /** The internet is reachable through the Wi-Fi network; drives the internet status shown. */
  wifiNetworkStatus: readOnly(flag()),
  /** IPv4 address of the thermostat in dotted form; filled by the cloud platform. */
  wifiIPv4Address: readOnly(text('', 15)),
  /** IPv6 address of the thermostat; filled by the cloud platform. */
  wifiIPv6Address: readOnly(text('', 45)),
  /** Wi-Fi MAC address, six hexadecimal pairs separated by colons. */
  wifiMACAddress: readOnly(text('', 17)),
  /** Name of the home network that the thermostat has joined. */
  wifiNetworkName: readOnly(text('', 32)),
  /** Signal strength of the joined network, percent. */
  wifiNetworkSignal: readOnly(integer(0, [0, 100])),
  /** The thermostat is connected to the cloud platform; drives the cloud status shown. */
  ambrixStatus: readOnly(flag()),
  /** Homeowner account to which the thermostat is linked (its e-mail address), shown on the account screen. */
  ambrixAccountID: readOnly(text('', 64)),
  /** Account association token issued by the cloud platform; empty when there is none. */
  ambrixAuthToken: readOnly(text('', 64)),
  /** Pairing code issued by the cloud platform, up to six digits. */
  ambrixPairingToken: readOnly(integer(0, [0, 999999])),
  /** The cloud platform has commissioned the thermostat. */
  ambrixCommissioned: readOnly(flag()),
  /** Sub-GHz radio network on. */
  rfEnabled: flag(),
  /** Reserved: allow changes to other nodes of the network. */
  rfAllowControl: flag(),
  /** Radio network state: 0 off, 1 broadcasting, 2 searching, 3 connected to the parent. */
  rfStatus: readOnly(integer(0, [0, 3])),
  /** Reserved: role of this thermostat, 0 parent, 1 child. */
  rfNetworkType: readOnly(integer(0, [0, 1])),
  /** Reserved: signal strength of the radio network, percent. */
  rfNetworkSignal: readOnly(integer(0, [0, 100])),
  /** Reserved: name of the radio network. */
  rfNetworkName: readOnly(text('', 32)),
  /** Restarts of the coprocessor. */
  rfCoprocRestartCount: readOnly(integer(4294967295, [0, 4294967295])),
  /** Uptime of the coprocessor. */
  rfCoprocUptime: readOnly(integer(4294967295, [0, 4294967295])),
  /** Packets sent from the host processor to the coprocessor. */
  rfCoprocHostTxPackets: readOnly(integer(4294967295, [0, 4294967295])),
  /** Packets received by the host processor from the coprocessor. */
  rfCoprocHostRxPackets: readOnly(integer(4294967295, [0, 4294967295])),
  /** Errors between host and coprocessor. */
  rfCoprocHostErrors: readOnly(integer(4294967295, [0, 4294967295])),
  /** Time-outs between host and coprocessor. */
  rfCoprocHostTimeouts: readOnly(integer(4294967295, [0, 4294967295])),
  /** Coprocessor firmware version, three numbers separated by dots. */
  rfCoprocFwVersion: readOnly(text('', 16)),
  /** Radio channel in use; 255 when not reported. */
  rfCoprocActiveChannelNum: readOnly(integer(255, [0, 255])),
  /** Radio network identifier; 255 when not reported. */
  rfCoprocNetworkID: readOnly(integer(255, [0, 255])),
};
