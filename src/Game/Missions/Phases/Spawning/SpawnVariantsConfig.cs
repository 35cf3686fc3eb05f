/*
 * Maps a formation type to the scheme instance that computes its slots.
 */
namespace Skyline.Missions.Phases.Spawning;

/// <summary>The game's one scheme of each formation.</summary>
public sealed class SpawnVariantsConfig
{
    public required CircleSpawnScheme CircleSpawnScheme { get; init; }

    public required CrowdSpawnScheme CrowdSpawnScheme { get; init; }

    public required LineSpawnScheme LineSpawnScheme { get; init; }

    public SingleUnitSpawnScheme SingleUnitSpawnScheme { get; } = new();

    /// <summary>
    /// Single and undefined values share the last arm: (SpawnVariantType)7 stacks units on the
    /// point instead of throwing.
    /// </summary>
    public ISpawnScheme GetSpawnScheme(SpawnVariantType type) => type switch
    {
        SpawnVariantType.Circle => CircleSpawnScheme,
        SpawnVariantType.Crowd => CrowdSpawnScheme,
        SpawnVariantType.Line => LineSpawnScheme,
        _ => SingleUnitSpawnScheme,
    };
}
