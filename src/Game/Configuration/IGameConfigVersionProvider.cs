namespace Skyline.Configuration;

/// <summary>Provides the version of the active configuration.</summary>
public interface IGameConfigVersionProvider
{
    /// <summary>Whether remote values changed the configuration that the game was shipped with.</summary>
    bool IsRemoteVersion { get; }

    string GetVersion();
}
