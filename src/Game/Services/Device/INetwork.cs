namespace Skyline.Services.Device;

/// <summary>Tells whether this computer is in a network.</summary>
public interface INetwork
{
    bool IsReachable { get; }
}
