using Skyline.Metagame.Core.Configuration;

namespace Skyline.Tests.Metagame.Core.Configuration;

/// <summary>A game configuration parsed from the test's own JSON.</summary>
internal sealed class Configured(string json) : IGameConfigProvider
{
    private readonly GameConfig _config = Json.Read<GameConfig>(json);

    public GameConfig Get() => _config;
}
