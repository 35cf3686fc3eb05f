using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Cinematics;
using Skyline.Missions.Phases.Screens;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Travel;
using Skyline.Presentation.Animation;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>The pieces from which cinematic missions put their phase lists together.</summary>
public static class CinematicSteps
{
    public static IPhaseConfig[] If(bool condition, params IPhaseConfig[] phases) => condition ? phases : [];

    public static IPhaseConfig[] IfAny(IPhaseConfig? phase) => phase is null ? [] : [phase];

    public static SetActiveScreenPhaseConfig Screens(IReadOnlyList<SetScreenConfig> screens) => new(screens, CompleteDelay: 0f);

    public static IPhaseConfig[] SelectHero(CharacterId? hero) => hero is { } id ? [new SelectSquadMemberPhaseConfig(id)] : [];

    /// <summary>The fade clears, the hero plays his animation, and the scripted swing follows.</summary>
    public static IPhaseConfig[] Opening(bool showHideScreen, AnimatorTriggerInfo? animation, WebIntroConfig webIntro) =>
    [
        .. If(showHideScreen, Screens(MissionScreensUtility.HideFadeScreenConfig)),
        .. IfAny(animation is { } clip ? new PlayerPlayCinematicAnimationPhaseConfig(clip, IsCinematicStateOnExit: true) : null),
        new WebIntroTutorialPhaseConfig(webIntro),
    ];

    /// <summary>A reach step without an indicator or actions of its own.</summary>
    public static IPhaseConfig[] ReachPointPhase(ReachPointPhaseConfig? point) =>
        point is null ? [] : [point with { HideMissionIndicator = true, PhaseCompleteActionConfigs = [] }];

    public static IPhaseConfig[] WithoutRootMotion(params IPhaseConfig[] phases) =>
        [new SetPlayerRootMotionPhaseConfig(IsDisable: true), .. phases, new SetPlayerRootMotionPhaseConfig(IsDisable: false)];
}
