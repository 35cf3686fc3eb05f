using Skyline.Engine.Physics;
using Skyline.Units.Conditions;

namespace Skyline.Skills.Framework.Search;

/// <summary>How a skill finds its targets.</summary>
public sealed class SearchUnitConfig
{
    /// <summary>Above 0 the unit needs all the attack power of an ultimate.</summary>
    public float RequiredEnergy { get; init; }

    /// <summary>The fewest and the most; below 1 the skill needs no target.</summary>
    public (int Min, int Max) TargetsCount { get; init; }

    public required IUnitCondition UnitConditions { get; init; }

    public IUnitCondition? UnitSearchConditions { get; init; }

    public required IUnitCondition TargetConditions { get; init; }

    public bool AllowObstaclesBetween { get; init; }

    public bool UseCustomObstaclesLayers { get; init; }

    public LayerMask ObstaclesLayers { get; init; }

    /// <summary>Without it the skill can be used only while nobody is near.</summary>
    public bool AllowUnitsInSearchArea { get; init; } = true;

    public VolumeScanMethod ScanMethod { get; init; }

    /// <summary>Shared by several searches, and goes before the method.</summary>
    public AngleScanVolumePreset? AngleScanVolumePreset { get; init; }

    public MeshScanVolumeConfig MeshScanVolumeConfig { get; init; } = new();

    public AngleScanVolumeConfig AngleScanVolumeConfig { get; init; } = new();

    /// <summary>Goes before the one that holds for all.</summary>
    public TargetsSearchConfig? CustomSearchConfig { get; init; }

    /// <summary>Builds the shape in which this search looks.</summary>
    public IVolumeScanner GetScanner(TargetsSearchConfig targetsSearchConfig) => (AngleScanVolumePreset?.VolumeConfig, ScanMethod) switch
    {
        ({ } preset, _) => new AngleVolumeScanner(CustomSearchConfig ?? targetsSearchConfig, preset),
        (_, VolumeScanMethod.Angle) => new AngleVolumeScanner(CustomSearchConfig ?? targetsSearchConfig, AngleScanVolumeConfig),
        (_, VolumeScanMethod.Mesh) => new MeshVolumeScanner(MeshScanVolumeConfig),
        _ => new MockVolumeScanner(),
    };
}
