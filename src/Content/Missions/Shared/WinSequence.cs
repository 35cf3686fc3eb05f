using System.Collections;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Phases;
using Skyline.Presentation.Cameras;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Shared;

/// <summary>Shows the effect of a won campaign mission on its place, in the seconds before the results cover it.</summary>
/// <param name="view">The shot's camera, which is inactive until the win.</param>
internal sealed class WinSequence(Action? act, WinShot? picture, SceneObject? view) : Component
{
    /// <summary>Seconds in which a fight's last blow is seen before the shot.</summary>
    private const float LastBlow = 0.8f;

    private const float LandingTime = 0.1f;

    /// <summary>The results open after a fixed time: in slow motion, the hero's move lasts until then.</summary>
    private static readonly SlowMotionSettings Lingering = new() { Duration = 3f, ScaleCurve = Curve.Constant(0.6f) };

    private readonly DisposableGroup _subscriptions = new();
    private ICurrentMissionLoopProvider _missions = null!;
    private SignalBus _signals = null!;
    private IPlayerProvider _playerProvider = null!;
    private HudWindows _hud = null!;

    [Inject]
    public void Construct(
        SignalBus signals, ICurrentMissionLoopProvider missions, IPlayerProvider playerProvider, HudWindows hud) =>
        (_signals, _missions, _playerProvider, _hud) = (signals, missions, playerProvider, hud);

    protected override void OnStarted() => _signals.Subscribe<CampaignMissionCompleteStartSignal>(Begin).AddTo(_subscriptions);

    protected override void OnDestroyed() => _subscriptions.Dispose();

    private void Begin()
    {
        if (_missions.CurrentMissionLoop is not { State: MissionState.CompleteWithSuccess, MissionType: var type })
        {
            return;
        }

        if (picture is null)
        {
            act?.Invoke();
        }
        else
        {
            StartCoroutine(Show(picture, delay: type == MissionType.Fight ? LastBlow : 0f));
        }
    }

    private IEnumerator Show(WinShot shown, float delay)
    {
        yield return Wait.Seconds(delay);
        view!.IsActive = true;

        // These windows come back with the rest of the HUD after the results.
        _signals.Fire(new ClearDeliveryProgressSignal());
        _hud.Hide([.. _hud.Get(HudGroup.Fight), .. _hud.Get(HudGroup.Bars)]);
        var hero = _playerProvider.Player!;
        hero.Animator.SlowMotion(Lingering);
        if (shown.Hero is var (position, heading))
        {
            UnitUtils.StandAt(hero, Object.ToWorld(position), Object.Rotation * Maths.Euler(0f, heading, 0f));
        }

        act?.Invoke();
        if (shown.Move is { } move)
        {
            // A hero who has been flying starts to land in the next frames, which would cut his move off.
            yield return Wait.Seconds(LandingTime);
            hero.Animator.SetTrigger(move);
        }
    }
}
