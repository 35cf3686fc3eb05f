namespace Skyline.App.Storage;

/// <summary>Tells which installation this is.</summary>
public interface IDeviceIdProvider
{
    string Get();
}
