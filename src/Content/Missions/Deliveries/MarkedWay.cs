using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>
/// Lets a mission's marker lead over some stops to its place. A player who is nearer to that than a stop has passed it, until he is thrown back.
/// </summary>
internal sealed class MarkedWay(SpawnPointId place, SpawnPointId[] stops) : Component
{
    /// <summary>Metres beyond a stop within which it still counts as ahead: somebody who only stands beside it has yet to get on.</summary>
    private const float Slack = 6f;

    private readonly DisposableGroup _subscriptions = new();
    private SignalBus _signals = null!;
    private ISpawnPointsProvider _spawnPoints = null!;
    private IPlayerProvider _playerProvider = null!;
    private ShowMissionIndicatorSignal? _shown;

    [Inject]
    public void Construct(SignalBus signals, ISpawnPointsProvider spawnPoints, IPlayerProvider playerProvider) =>
        (_signals, _spawnPoints, _playerProvider) = (signals, spawnPoints, playerProvider);

    protected override void OnStarted() => _signals.Subscribe<ShowMissionIndicatorSignal>(signal =>
        _shown = signal.Point == place || stops.Contains(signal.Point) ? signal : _shown).AddTo(_subscriptions);

    protected override void OnFrame()
    {
        if (_shown is not { } shown || !_playerProvider.IsPlayerExist)
        {
            return;
        }

        var goal = _spawnPoints.Get(place).Position;
        var reached = Vector3.Distance(_playerProvider.Player!.Body.Position, goal) + Slack;
        var passed = 0;
        while (passed < stops.Length && Vector3.Distance(_spawnPoints.Get(stops[passed]).Position, goal) > reached)
        {
            passed++;
        }

        var next = passed < stops.Length ? stops[passed] : place;
        if (next != shown.Point)
        {
            _signals.Fire(new HideMissionIndicatorSignal(shown.Point.ToString()));
            _signals.Fire(shown with { Point = next });
        }
    }

    protected override void OnDestroyed()
    {
        _subscriptions.Dispose();

        // The place's own marker may already be that of the next try.
        if (_shown is { } shown && shown.Point != place)
        {
            _signals.Fire(new HideMissionIndicatorSignal(shown.Point.ToString()));
        }
    }
}
