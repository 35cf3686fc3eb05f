using System.Numerics;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.World.Interaction;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Talks;

/// <summary>The usual lists of steps around a talk. Steps keep state: make a new list for every holder.</summary>
/// <remarks>A unit's steps find their figure themselves; those of an <see cref="InteractableObject"/> must be given it.</remarks>
public static class TalkSteps
{
    private const float TurnSeconds = 0.2f;
    private const float FadeSeconds = 0.55f;
    private const float TalkDistance = 2f;

    /// <summary>The hero comes up to the other, and the two face each other and talk.</summary>
    /// <param name="afterwards">Runs before the player gets control back.</param>
    public static IInteractionAction[] For(
        Talk talk, SceneObject? figure = null, Talk? duringMission = null, params IEnumerable<IInteractionAction> afterwards) =>
    [
        .. TakeControl(),
        new MovePlayerToTargetAction(TalkDistance, figure),

        // Before the turns, so that the hero's back no longer hides the other when he begins to speak.
        Shot(figure, distance: 1f),
        new ClearPictureAction(),
        new TurnToPlayerAction(TurnSeconds, figure),
        new TurnPlayerToTargetAction(TurnSeconds, figure),
        new TalkAction(talk, figure, duringMission),

        // The conversation's end shows the HUD, where the other would still have the marker that led to him.
        new SetActiveUi(false),
        new ResetCameraAction(),
        new TurnPlayerAheadAction(TurnSeconds),
        new RestoreRotationAction(TurnSeconds, figure),
        .. afterwards,
        .. ReturnControl(),
    ];

    /// <summary>A boss's opening: the enemies wait, the hero steps before the boss, and the fight starts after a flourish.</summary>
    public static UnitInteractionConfiguration Boss(Talk talk, ActiveSkillModel? flourish = null, float size = 1f) => new()
    {
        StartActions =
        [
            new SetActiveEnemyAction(false),
            .. TakeControl(),
            .. StepBefore(size),
            new IgnoreEarlyPressesAction(),
            new TalkAction(talk),
            .. flourish is null ? [] : new[] { new PlaySkillAction(flourish) },
            new ResetCameraAction(),
            .. ReturnControl(),
            new SetActiveEnemyAction(true),
            new SetActiveSingleWaveAction(true),
        ],
    };

    /// <summary>A won mission's last talk, which starts by itself, wherever the hero is, such as a beaten boss's last word.</summary>
    /// <remarks>The HUD stays hidden, as it would flash before the picture of the win. It comes back after the results.</remarks>
    public static UnitInteractionConfiguration Closing(Talk talk, float size = 1f, params IInteractionAction[] inTheDark) =>
        new()
        {
            StartActions =
            [
                .. TakeControl(),
                new SetActiveFadeScreenAction(true, FadeSeconds),
                .. inTheDark,
                .. StepBefore(size),
                new SetActiveFadeScreenAction(false, 0.3f),
                new IgnoreEarlyPressesAction(),
                new TalkAction(talk),
                new ResetCameraAction(),
                new DisablePlayerInputAction(false),
            ],
        };

    /// <summary>A gesture every few seconds, for somebody who waits.</summary>
    public static IInteractionAction[] Waiting(AnimatorTriggerInfo gesture, IUnitAnimator? animator = null) =>
        [new PlayAnimationAction(gesture, animator), new DelayAction(2500)];

    /// <summary>Puts a boss on his knee until the talk is over; a step for the dark before <see cref="Closing"/>.</summary>
    public static IInteractionAction Beaten() => new PlayAnimationAction(BossClips.Beaten) { SkipDuration = true };

    public static IInteractionAction[] TakeControl() => [new DisablePlayerInputAction(true), new SetActiveUi(false)];

    private static IInteractionAction[] ReturnControl() => [new SetActiveUi(true), new DisablePlayerInputAction(false)];

    private static IInteractionAction[] StepBefore(float size) =>
    [
        new FaceHeroMarkAction(2.6f * size),
        new TeleportPlayerToTargetAction(2.6f * size),
        new TurnPlayerToTargetAction(TurnSeconds),
        Shot(null, size),
        new ClearPictureAction(),

        // The camera's blend ends before anybody speaks.
        new DelayAction(600),
    ];

    // Past the hero's shoulder, so that the other's face shows; aimed low, to keep both above the text.
    private static SetCameraToDialogueAction Shot(SceneObject? figure, float distance) => new(figure)
    {
        CameraOffset = new Vector3(3.3f, 1.65f, 0.2f) * distance,
        LookAtOffset = new Vector3(0f, 1.1f, 0.1f) * distance,
        RotationOffset = 35f,
    };
}
