namespace Skyline.App.Configuration;

/// <summary>Tells which configuration this run plays by.</summary>
public interface IGameConfigVersionProvider
{
    /// <summary>Whether remote values changed the configuration that the game was shipped with.</summary>
    bool IsRemoteVersion { get; }

    string GetVersion();
}
