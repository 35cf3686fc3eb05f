using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases.Cinematics;
using Skyline.Presentation.Animation;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>A fight that opens with an animation of the hero, a scripted swing, or both.</summary>
public sealed record CinematicFightMissionConfig : StagedFightMissionConfig
{
    /// <summary>The hero to switch to first, if any.</summary>
    public CharacterId? CharacterInCutscene { get; init; }

    /// <summary>What the hero plays first, if anything.</summary>
    public AnimatorTriggerInfo? CinematicAnimation { get; init; }

    /// <summary>The swing before the fight; without one, the fight starts while the animation plays.</summary>
    public WebIntroConfig? WebIntro { get; init; }

    /// <summary>Synchronises the traffic lights after the swing, or after the fight if there is none.</summary>
    public bool ResetTrafficLightsAfterCinematic { get; init; }

    /// <summary>The hero counts as in battle from the start.</summary>
    public bool ForceAddInBattleAttribute { get; init; }
}
