using System.Collections;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Phases;
using Skyline.Presentation.Cameras;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Messages;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;

namespace Skyline.Content.Missions.Shared;

/// <summary>What a campaign mission's place shows for a win, in the seconds before the results cover it.</summary>
/// <param name="view">The picture's camera, which is inactive until then.</param>
internal sealed class Finale(Action? act, LastPicture? picture, SceneObject? view) : Component
{
    /// <summary>Seconds in which a fight's last blow is seen before the picture.</summary>
    private const float LastBlow = 0.8f;

    private const float DropTime = 0.35f;

    /// <summary>It passes slowly, as the results come when they come.</summary>
    private static readonly SlowMotionSettings Lingering = new() { Duration = 3f, ScaleCurve = Curve.Constant(0.6f) };

    private readonly DisposableGroup _subscriptions = new();
    private ICurrentMissionLoopProvider _missions = null!;
    private SignalBus _signals = null!;
    private IPlayerProvider _playerProvider = null!;
    private IWindowProvider _windows = null!;

    [Inject]
    public void Construct(
        SignalBus signals, ICurrentMissionLoopProvider missions, IPlayerProvider playerProvider, IWindowProvider windows) =>
        (_signals, _missions, _playerProvider, _windows) = (signals, missions, playerProvider, windows);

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
        else if (type == MissionType.Fight)
        {
            this.WaitAndStart(LastBlow, () => Show(picture));
        }
        else
        {
            Show(picture);
        }
    }

    private void Show(LastPicture shown)
    {
        view!.IsActive = true;

        // They come back with the rest of the HUD after the results.
        _windows.GetPopup<CombatMessagesViewModel>(asSingle: true).Hide.Execute(null);
        _windows.GetPopup<ComboMeterPopupViewModel>(asSingle: true).Hide.Execute(null);
        _windows.GetPopup<HealthBarSetPopupViewModel>(asSingle: true).Hide.Execute(null);
        var hero = _playerProvider.Player!;
        hero.Animator.SlowMotion(Lingering);
        if (shown.Hero is var (position, heading))
        {
            hero.Animator.InterruptToIdle();
            hero.Body.Transform!.SetPositionAndRotation(Object.ToWorld(position), Object.Rotation * Maths.Euler(0f, heading, 0f));
        }

        if (shown.Drop > 0f)
        {
            StartCoroutine(ComeDown(hero, shown));
        }
        else
        {
            Act(hero, shown);
        }
    }

    private IEnumerator ComeDown(IUnit hero, LastPicture shown)
    {
        var ground = hero.Body.Transform!.Position;
        hero.Animator.SetTrigger(Triggers.Fall[0]);
        for (var time = 0f; time < DropTime; time += Runtime.Clock.FrameTime)
        {
            hero.Body.Transform.Position = ground + Maths.Up * (shown.Drop * (1f - time * time / (DropTime * DropTime)));
            yield return null;
        }

        hero.Body.Transform.Position = ground;
        Act(hero, shown);
    }

    private void Act(IUnit hero, LastPicture shown)
    {
        act?.Invoke();
        if (shown.Move is not null)
        {
            hero.Animator.SetTrigger(shown.Move);
        }
    }
}
