namespace Skyline.Metagame.Core.Configuration.Enemies;

/// <inheritdoc cref="ITokenTransferConfiguration"/>
public sealed class TokenTransferConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), ITokenTransferConfiguration
{
    public float TokenTransferCost => Config.TokenTransferConfig.TokenTransferCost;
}
