import ExpoModulesCore
import NetworkExtension

public class WifiModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Wifi")

    // Nil without a network, and without leave to know the precise position.
    AsyncFunction("currentName") { (promise: Promise) in
      NEHotspotNetwork.fetchCurrent { network in
        promise.resolve(network?.ssid)
      }
    }

    // Answers before the phone is on the network, and also when it then fails to get there.
    AsyncFunction("joinByPrefix") { (prefix: String, password: String, promise: Promise) in
      let network = NEHotspotConfiguration(ssidPrefix: prefix, passphrase: password, isWEP: false)
      NEHotspotConfigurationManager.shared.apply(network) { error in
        let code = (error as NSError?)?.code
        let isDenied = code == NEHotspotConfigurationError.userDenied.rawValue
        promise.resolve(isDenied ? "userDenied" : "accepted")
      }
    }

    // The phone leaves only a network that the app has let it join.
    AsyncFunction("leave") { (name: String) in
      NEHotspotConfigurationManager.shared.removeConfiguration(forSSID: name)
    }
  }
}
