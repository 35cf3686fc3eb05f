using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration;

/// <summary>Tells what a new game starts with.</summary>
public interface IGameConfiguration
{
    ContentPackId GetInitialContentPack();
}
