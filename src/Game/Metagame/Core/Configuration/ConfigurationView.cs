using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration;

/// <summary>The base of the typed views: each answers from the current document on every call and keeps nothing.</summary>
public abstract class ConfigurationView
{
    private readonly IGameConfigProvider _gameConfigProvider;

    protected ConfigurationView(IGameConfigProvider gameConfigProvider)
    {
        AssertUtils.NotNull(gameConfigProvider, nameof(gameConfigProvider));
        _gameConfigProvider = gameConfigProvider;
    }

    protected GameConfig Config => _gameConfigProvider.Get();
}
