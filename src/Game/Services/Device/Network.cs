using System.Net.NetworkInformation;

namespace Skyline.Services.Device;

/// <summary>Tells whether this computer is in a network. Nothing is sent to find out.</summary>
public static class Network
{
    public static bool IsReachable => NetworkInterface.GetIsNetworkAvailable();
}
