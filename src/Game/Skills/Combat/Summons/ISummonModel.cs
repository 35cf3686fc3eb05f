using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Skills.Combat.Summons;

/// <summary>The settings of a summon.</summary>
public interface ISummonModel
{
    /// <summary>The template of its scene object.</summary>
    GameObjectAssetId PrefabId { get; }
}
