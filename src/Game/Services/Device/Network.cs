using System.Net.NetworkInformation;

namespace Skyline.Services.Device;

/// <summary>Asks the operating system for its network. Nothing is sent to find out.</summary>
public sealed class Network : INetwork
{
    public bool IsReachable => NetworkInterface.GetIsNetworkAvailable();
}
