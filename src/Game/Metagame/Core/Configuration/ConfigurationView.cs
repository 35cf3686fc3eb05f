using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration;

/// <summary>Base class of the typed configuration views. They read the current document on every call and cache nothing.</summary>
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
