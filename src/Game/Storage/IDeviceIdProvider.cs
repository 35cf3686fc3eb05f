namespace Skyline.Storage;

/// <summary>Provides the installation's id.</summary>
public interface IDeviceIdProvider
{
    string Get();
}
