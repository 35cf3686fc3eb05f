using System.Collections;
using System.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Units.States;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Cinematics;

/// <summary>An animation of the hero, and whether he stays in the cinematic state after it.</summary>
public sealed record PlayerPlayCinematicAnimationPhaseConfig(AnimatorTriggerInfo Animation, bool IsCinematicStateOnExit) : IPhaseConfig;

/// <summary>Lets the hero play one animation while the controls are off.</summary>
public sealed class PlayerPlayCinematicAnimationPhase(
    PlayerPlayCinematicAnimationPhaseConfig config, IPlayerProvider playerProvider, ICameraManager cameraManager)
    : FunctionPhase<PlayerPlayCinematicAnimationPhaseConfig>(config)
{
    private readonly CoroutineContainer _animation = new();
    private IUnit? _player;

    public override IEnumerator Clear()
    {
        _animation.Stop();
        Release();
        return base.Clear();
    }

    protected override void OnEnter()
    {
        var player = _player = playerProvider.Player!;
        player.State.Attributes.TryApply(UnitAttributesUtility.CinematicPlaying);
        player.State.Control = UnitControl.Talk;
        player.State.DisableSkillInput = player.State.DisableMovementInput = true;
        player.Animator.SkinTransform!.LocalRotation = Quaternion.Identity;
        _animation.Start(Play(player));
        UnitUtils.UseOutOfStageLayer(player.Body);
    }

    protected override void OnExit()
    {
        base.OnExit();
        Release();
    }

    private IEnumerator Play(IUnit player)
    {
        var duration = player.Animator.SetTrigger(Config.Animation);
        cameraManager.CompleteCurrentBlend();
        yield return null;
        cameraManager.CompleteCurrentBlend();
        yield return Wait.Seconds(duration);
        if (!Config.IsCinematicStateOnExit)
        {
            player.State.Attributes.TryRemove(UnitAttributesUtility.CinematicPlaying);
        }

        CompletePhase();
    }

    private void Release()
    {
        if (_player is { IsExist: true } player)
        {
            player.State.Control = UnitControl.Player;
            player.State.DisableSkillInput = player.State.DisableMovementInput = false;
            UnitUtils.RestoreLayer(player);
            player.Animator.HandleAction("unknown");
        }

        _player = null;
    }
}
