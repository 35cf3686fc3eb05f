using Skyline.Content.Controls;
using Skyline.Content.Effects;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework;
using Skyline.Ui.Hud;
using Skyline.Units.Events;
using Skyline.Units.Player;

namespace Skyline.Content.Cameras;

/// <summary>Sets an ultimate apart from other moves at once: time holds its breath, the camera closes in and the hero flares up.</summary>
internal sealed class UltimateOpening : Component
{
    private static readonly SlowMotionSettings Breath = new()
    {
        Duration = 0.5f, ScaleCurve = Curve.Smooth((0f, 0.5f), (0.15f, 0.15f), (0.6f, 0.3f), (1f, 1f)),
    };

    private static readonly ZoomSettings Approach = new()
    {
        Duration = Breath.Duration, Zoom = 1.7f, ZoomCurve = Curve.Smooth((0f, 0f), (0.4f, 1f), (0.65f, 1f), (1f, 0f)),
    };

    private static readonly VignetteBlinkConfig Shade = new()
    {
        ShowColor = Palette.Ink with { A = 0.85f },
        HideColor = Palette.Ink with { A = 0f },
        Curve = Curve.Smooth((0f, 0f), (0.06f, 1f), (0.75f, 0.8f), (1f, 0f)),
        Duration = 1.5f,
        InterruptPreviousBlink = true,
    };

    private static readonly EffectPreset Flare = new("Ultimate flare")
    {
        Effect = new EffectSelector(EffectTags.Flare), Lifetime = 1f, Bone = HumanBone.Hips,
    };

    private IPlayerProvider _playerProvider = null!;
    private SignalBus _signalBus = null!;
    private double _end;

    [Inject]
    public void Construct(IPlayerProvider playerProvider, SignalBus signalBus) =>
        (_playerProvider, _signalBus) = (playerProvider, signalBus);

    protected override void OnEnabled() => _playerProvider.Subscribe<SkillStartSignal>(Open);

    protected override void OnDisabled() => _playerProvider.Unsubscribe<SkillStartSignal>(Open);

    private void Open(SkillStartSignal signal)
    {
        // The move that an ultimate chooses announces itself too.
        if (signal.Skill is not IHasChargesSkill { Family: SkillFamilies.Ultimate } || Runtime.Clock.UnslowedTime < _end)
        {
            return;
        }

        _end = Runtime.Clock.UnslowedTime + Approach.Duration;
        var animator = _playerProvider.Player!.Animator;
        animator.SlowMotion(Breath);
        animator.Zoom(Approach);
        animator.CreateAndPlayEffect(Flare);
        _signalBus.Fire(new ShowVignetteSignal(Shade));
    }
}
