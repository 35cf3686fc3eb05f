using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Phases;
using Skyline.Presentation.Cameras;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Shared;

/// <summary>What a campaign mission's place shows for a win, in the seconds before the results cover it.</summary>
/// <param name="sight">What the camera turns to.</param>
internal sealed class Finale(Action act, SceneObject? sight) : Component
{
    /// <summary>Degrees by which the sight is seen to the right of the hero, who would hide it.</summary>
    private const float BesideHero = 20f;

    private readonly DisposableGroup _subscriptions = new();
    private ICurrentMissionLoopProvider _missions = null!;
    private SignalBus _signals = null!;
    private IPlayerProvider _playerProvider = null!;
    private ICameraManager _cameras = null!;

    [Inject]
    public void Construct(
        SignalBus signals, ICurrentMissionLoopProvider missions, IPlayerProvider playerProvider, ICameraManager cameras) =>
        (_signals, _missions, _playerProvider, _cameras) = (signals, missions, playerProvider, cameras);

    protected override void OnStarted() => _signals.Subscribe<CampaignMissionCompleteStartSignal>(Begin).AddTo(_subscriptions);

    protected override void OnDestroyed() => _subscriptions.Dispose();

    private void Begin()
    {
        if (_missions.CurrentMissionLoop?.State != MissionState.CompleteWithSuccess)
        {
            return;
        }

        act();
        if (sight is not null)
        {
            var direction = (sight.Position - _playerProvider.Player!.Body.Position).Flat();
            _cameras.PlayerCamera.SetLookDirection(Vector3.Transform(direction, Maths.Euler(0f, -BesideHero, 0f)));
        }
    }
}
