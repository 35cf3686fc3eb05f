/*
 * Answers which content pack a new game starts with, by reading the id from the root of the
 * configuration.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration;

/// <inheritdoc cref="IGameConfiguration"/>
public sealed class GameConfiguration(IGameConfigProvider gameConfigProvider) : ConfigurationView(gameConfigProvider), IGameConfiguration
{
    public ContentPackId GetInitialContentPack() => Config.StartGameContentPackId;
}
