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
/// Lets a mission's marker lead over some stops to its place. A player who is nearer to that than a stop has passed it, unless he falls
/// into the water: then the way begins again where he comes ashore.
/// </summary>
internal sealed class MarkedWay(SpawnPointId place, SpawnPointId[] stops) : Component
{
    /// <summary>Metres beyond a stop within which it still lies ahead: a player who only stands beside it has yet to get on.</summary>
    private const float Slack = 6f;

    /// <summary>Metres below the mission's place at which a player is in the water.</summary>
    private const float Depth = 2f;

    private readonly DisposableGroup _subscriptions = new();
    private SignalBus _signals = null!;
    private ISpawnPointsProvider _spawnPoints = null!;
    private IPlayerProvider _playerProvider = null!;
    private ShowMissionIndicatorSignal? _shown;
    private int _passed;
    private bool _hasFallen;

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

        var (goal, player) = (_spawnPoints.Get(place).Position, _playerProvider.Player!);
        var position = player.Body.Position;
        if (position.Y < goal.Y - Depth)
        {
            _hasFallen = true;
        }
        else if (_hasFallen && player.State.IsOnGround)
        {
            (_hasFallen, _passed) = (false, 0);
        }

        var reached = Vector3.Distance(position, goal) + Slack;
        while (_passed < stops.Length && Vector3.Distance(_spawnPoints.Get(stops[_passed]).Position, goal) > reached)
        {
            _passed++;
        }

        var next = _passed < stops.Length ? stops[_passed] : place;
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
