package com.servaline.wifi

import android.net.ConnectivityManager
import android.net.Network
import android.net.NetworkCapabilities
import android.net.NetworkRequest
import android.net.wifi.WifiManager
import android.net.wifi.WifiNetworkSpecifier
import android.os.Build
import expo.modules.kotlin.Promise
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

@Suppress("DEPRECATION") // The successors need a newer Android than the app's oldest.
class WifiModule : Module() {
  private val context by lazy { requireNotNull(appContext.reactContext).applicationContext }
  private val wifi by lazy { context.getSystemService(WifiManager::class.java) }
  private val networks by lazy { context.getSystemService(ConnectivityManager::class.java) }
  private var joined: Joined? = null

  override fun definition() = ModuleDefinition {
    Name("Wifi")

    AsyncFunction<Boolean>("isEnabled") { wifi.isWifiEnabled }

    // Null without a network, and without leave to know the precise position.
    AsyncFunction<String?>("currentName") {
      wifi.connectionInfo.ssid.takeIf { it.startsWith('"') }?.removeSurrounding("\"")
    }

    // Before Android 10 only the user can join a network that leads to no internet and stay on it.
    AsyncFunction("join") { name: String, password: String, promise: Promise ->
      leave()
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q) {
        val network = WifiNetworkSpecifier.Builder().setSsid(name).setWpa2Passphrase(password).build()
        val request = NetworkRequest.Builder()
          .addTransportType(NetworkCapabilities.TRANSPORT_WIFI)
          .removeCapability(NetworkCapabilities.NET_CAPABILITY_INTERNET)
          .setNetworkSpecifier(network)
          .build()
        joined = Joined(promise).also { networks.requestNetwork(request, it) }
      } else {
        promise.resolve(false)
      }
    }

    // The phone leaves only a network that the app has let it join.
    AsyncFunction<Boolean>("leave") { leave() }

    // Requests go over the Wi-Fi, also where the mobile network is the one with internet.
    AsyncFunction("hold") { isHeld: Boolean ->
      networks.bindProcessToNetwork(if (isHeld) joined?.network ?: networks.allNetworks.find(::isWifi) else null)
    }

    OnDestroy {
      leave()
      // The process outlives a restart of the app, and with it whatever was held.
      ConnectivityManager.setProcessDefaultNetwork(null)
    }
  }

  private fun isWifi(network: Network): Boolean {
    val capabilities = networks.getNetworkCapabilities(network) ?: return false
    return capabilities.hasTransport(NetworkCapabilities.TRANSPORT_WIFI) &&
      capabilities.hasCapability(NetworkCapabilities.NET_CAPABILITY_NOT_VPN)
  }

  private fun leave(): Boolean {
    val left = joined ?: return false
    joined = null
    networks.unregisterNetworkCallback(left)
    left.onUnavailable() // the phone tells it nothing any more
    return true
  }
}

/** The phone stays on the network for as long as this is registered. */
private class Joined(private val promise: Promise) : ConnectivityManager.NetworkCallback() {
  @Volatile
  var network: Network? = null
    private set
  private var isAnswered = false

  override fun onAvailable(network: Network) {
    this.network = network
    answer(true)
  }

  override fun onLost(network: Network) {
    this.network = null
  }

  override fun onUnavailable() = answer(false)

  @Synchronized
  private fun answer(isJoined: Boolean) {
    if (!isAnswered) promise.resolve(isJoined)
    isAnswered = true
  }
}
