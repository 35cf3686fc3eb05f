using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Phases.Chases;

/// <summary>How a chase helps the player to aim at the fleeing car.</summary>
/// <param name="TutorialTag">Names the HUD's highlights of the skill to use.</param>
/// <param name="AvailableCharacters">The heroes for whom they light up.</param>
/// <param name="TimeFreezeDuration">Seconds in which time slows down.</param>
/// <param name="TimeUnfreezeDuration">Seconds in which it returns.</param>
/// <param name="TimeScale">The time scale while the aim is on the car.</param>
public abstract record ChaseCarPhaseConfig(
    string TutorialTag, IReadOnlyList<CharacterId> AvailableCharacters, float TimeFreezeDuration, float TimeUnfreezeDuration,
    float TimeScale) : IPhaseConfig;
