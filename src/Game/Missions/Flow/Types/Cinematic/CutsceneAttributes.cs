using Skyline.Missions.Phases.Steps;
using Skyline.Units.Attributes;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>The player's attributes around a cutscene, besides the cinematic state itself.</summary>
public sealed record CutsceneAttributes
{
    /// <summary>Given when the cutscene starts.</summary>
    public IReadOnlyList<UnitAttribute> AttributesToAdd { get; init; } = [];

    /// <summary>Taken when the cutscene starts, and again when it ends.</summary>
    public IReadOnlyList<UnitAttribute> AttributesToRemove { get; init; } = [];

    public SetPlayerAttributesPhaseConfig SetAttributesOnBeginPhaseConfig =>
        new() { AttributesToAdd = [UnitAttributesUtility.CinematicPlaying, .. AttributesToAdd], AttributesToRemove = AttributesToRemove };

    public SetPlayerAttributesPhaseConfig GetAttributesToRemoveOnCompleteCutscene() =>
        new() { AttributesToRemove = [UnitAttributesUtility.CinematicPlaying, UnitAttributesUtility.JustSpawned, .. AttributesToRemove] };
}
