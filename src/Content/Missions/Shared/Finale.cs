using System.Collections;
using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Phases;
using Skyline.Presentation.Animation;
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
internal sealed class Finale(Action? act) : Component
{
    /// <summary>Degrees by which the sight is seen to the right of the hero, who would hide it.</summary>
    private const float BesideHero = 20f;

    /// <summary>It passes slowly, as the results come when they come.</summary>
    private static readonly SlowMotionSettings Lingering = new() { Duration = 3f, ScaleCurve = Curve.Constant(0.6f) };

    private const float DropTime = 0.35f;

    private readonly DisposableGroup _subscriptions = new();
    private ICurrentMissionLoopProvider _missions = null!;
    private SignalBus _signals = null!;
    private IPlayerProvider _playerProvider = null!;
    private ICameraManager _cameras = null!;
    private IWindowProvider _windows = null!;

    /// <summary>What the player's camera turns to.</summary>
    public SceneObject? Sight { get; init; }

    /// <summary>An inactive camera that takes over.</summary>
    public SceneObject? View { get; init; }

    /// <summary>Where the hero then stands.</summary>
    public SceneObject? Mark { get; init; }

    /// <summary>Metres above his mark from which he comes down; the rest happens as he lands.</summary>
    public float Drop { get; init; }

    /// <summary>What he does there.</summary>
    public AnimatorTriggerInfo? Move { get; init; }

    /// <summary>Seconds after the win.</summary>
    public float Delay { get; init; }

    [Inject]
    public void Construct(
        SignalBus signals, ICurrentMissionLoopProvider missions, IPlayerProvider playerProvider, ICameraManager cameras,
        IWindowProvider windows) =>
        (_signals, _missions, _playerProvider, _cameras, _windows) = (signals, missions, playerProvider, cameras, windows);

    protected override void OnStarted() => _signals.Subscribe<CampaignMissionCompleteStartSignal>(Begin).AddTo(_subscriptions);

    protected override void OnDestroyed() => _subscriptions.Dispose();

    private void Begin()
    {
        if (_missions.CurrentMissionLoop?.State != MissionState.CompleteWithSuccess)
        {
            return;
        }

        if (Delay > 0f)
        {
            this.WaitAndStart(Delay, Show);
        }
        else
        {
            Show();
        }
    }

    private void Show()
    {
        var hero = _playerProvider.Player!;
        if (View is not null)
        {
            View.IsActive = true;

            // They come back with the rest of the HUD after the results.
            _windows.GetPopup<CombatMessagesViewModel>(asSingle: true).Hide.Execute(null);
            _windows.GetPopup<ComboMeterPopupViewModel>(asSingle: true).Hide.Execute(null);
            _windows.GetPopup<HealthBarSetPopupViewModel>(asSingle: true).Hide.Execute(null);
            hero.Animator.SlowMotion(Lingering);
        }

        if (Mark is not null)
        {
            hero.Animator.InterruptToIdle();
            hero.Body.Transform!.SetPositionAndRotation(Mark.Position, Mark.Rotation);
        }

        if (Drop > 0f)
        {
            StartCoroutine(ComeDown(hero));
        }
        else
        {
            Act(hero);
        }

        if (Sight is not null)
        {
            var direction = (Sight.Position - hero.Body.Position).Flat();
            _cameras.PlayerCamera.SetLookDirection(Vector3.Transform(direction, Maths.Euler(0f, -BesideHero, 0f)));
        }
    }

    private IEnumerator ComeDown(IUnit hero)
    {
        hero.Animator.SetTrigger(Triggers.Fall[0]);
        for (var time = 0f; time < DropTime; time += Runtime.Clock.FrameTime)
        {
            hero.Body.Transform!.Position = Mark!.Position + Maths.Up * (Drop * (1f - time * time / (DropTime * DropTime)));
            yield return null;
        }

        hero.Body.Transform!.Position = Mark!.Position;
        Act(hero);
    }

    private void Act(IUnit hero)
    {
        act?.Invoke();
        if (Move is not null)
        {
            hero.Animator.SetTrigger(Move);
        }
    }
}
