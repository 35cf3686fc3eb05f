using System.Net.NetworkInformation;
using Skyline.Engine.Core.Time;

namespace Skyline.Services.Device;

/// <summary>Asks the operating system for its network. Nothing is sent to find out.</summary>
public sealed class Network(Clock clock) : INetwork
{
    /// <summary>Looking through all adapters takes up to a millisecond, and a fight reports several events a second.</summary>
    private const double SecondsBetweenLooks = 5d;

    private double _seenAt = double.NegativeInfinity;

    public bool IsReachable
    {
        get
        {
            if (clock.RealTime - _seenAt >= SecondsBetweenLooks)
            {
                _seenAt = clock.RealTime;
                field = NetworkInterface.GetIsNetworkAvailable();
            }

            return field;
        }
    }
}
