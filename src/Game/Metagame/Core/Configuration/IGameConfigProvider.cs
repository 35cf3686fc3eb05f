namespace Skyline.Metagame.Core.Configuration;

/// <summary>Provides the current game configuration.</summary>
public interface IGameConfigProvider
{
    /// <summary>The first call of a run patches the document, so nothing may ask before the remote values are loaded.</summary>
    GameConfig Get();
}
