using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow;

namespace Skyline.Content.Missions.Shared;

/// <summary>Something that happens whenever an enemy of one kind has been beaten; it is told which share (0..1) of them has, and 0
/// when the mission is tried again.</summary>
internal sealed class Losses(UnitId kind, Action<float> act) : Component
{
    private readonly DisposableGroup _subscriptions = new();
    private SignalBus _signals = null!;
    private IActiveEnemyProvider _enemies = null!;
    private int _most;
    private int _alive;

    [Inject]
    public void Construct(SignalBus signals, IActiveEnemyProvider enemies) => (_signals, _enemies) = (signals, enemies);

    protected override void OnStarted() => _signals.Subscribe<CampaignMissionPreparedSignal>(Restart).AddTo(_subscriptions);

    protected override void OnDestroyed() => _subscriptions.Dispose();

    protected override void OnFrame()
    {
        var alive = 0;
        foreach (var enemy in _enemies.AliveEnemies)
        {
            alive += enemy.Stats.Preset?.Id == kind ? 1 : 0;
        }

        if (alive < _alive)
        {
            act(1f - (float)alive / _most);
        }

        (_alive, _most) = (alive, Math.Max(alive, _most));
    }

    private void Restart()
    {
        if (_alive < _most)
        {
            act(0f);
        }

        (_alive, _most) = (0, 0);
    }
}
