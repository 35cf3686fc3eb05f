using Skyline.Engine.Scenes;

namespace Skyline.Units.Presets;

/// <summary>The templates that all units are made from.</summary>
public sealed class UnitPrefabsSettings
{
    public required ITemplate<AbstractUnit> EnemyPrefab { get; init; }

    public required ITemplate<AbstractUnit> PlayerPrefab { get; init; }

    public required ITemplate<AbstractUnit> NpcPrefab { get; init; }
}
