using Skyline.Metagame.Core.Configuration;

namespace Skyline.Tests.Metagame.Core.Configuration;

/// <summary>A game configuration that holds no more than a test writes down.</summary>
internal sealed class Configured(string json) : IGameConfigProvider
{
    private readonly GameConfig _config = Json.Read<GameConfig>(json);

    public GameConfig Get() => _config;
}
