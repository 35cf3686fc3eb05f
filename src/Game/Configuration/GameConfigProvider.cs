/*
 * Joins the shipped configuration and its remote patch on the first Get and serves that one object
 * from then on. The first caller fixes the result for this instance, so remote data should be
 * loaded before anything calls Get or GetVersion; values that arrive later are not picked up.
 */
using Skyline.Metagame.Core.Configuration;
using Skyline.Utilities;

namespace Skyline.Configuration;

/// <summary>Patches the shipped game configuration on first access and caches the result.</summary>
public sealed class GameConfigProvider : IGameConfigProvider, IGameConfigVersionProvider
{
    private readonly IConfigProviderService _configProviderService;
    private readonly IGameConfigModifier _gameConfigModifier;
    private GameConfig? _gameConfig;

    public GameConfigProvider(IConfigProviderService configProviderService, IGameConfigModifier gameConfigModifier)
    {
        AssertUtils.NotNull(configProviderService, nameof(configProviderService));
        AssertUtils.NotNull(gameConfigModifier, nameof(gameConfigModifier));
        _configProviderService = configProviderService;
        _gameConfigModifier = gameConfigModifier;
    }

    /// <summary>
    /// Set together with the cached configuration, so it stays false until Get or GetVersion has
    /// run once.
    /// </summary>
    public bool IsRemoteVersion { get; private set; }

    public GameConfig Get()
    {
        if (_gameConfig is null)
        {
            (_gameConfig, IsRemoteVersion) = _gameConfigModifier.Modify(_configProviderService.Get<GameConfig>()!);
        }

        return _gameConfig;
    }

    public string GetVersion() => Get().Version;
}
