using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration;

/// <summary>Provides the starting content of a new game.</summary>
public interface IGameConfiguration
{
    ContentPackId GetInitialContentPack();
}
