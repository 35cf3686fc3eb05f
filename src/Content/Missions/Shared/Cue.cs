using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Messages;
using Skyline.Units.Attributes;

namespace Skyline.Content.Missions.Shared;

/// <summary>Lets something happen once in the middle of a mission.</summary>
internal sealed class Cue(Func<Cue, bool> isDue, Action<Cue> act) : Component
{
    private SignalBus _signalBus = null!;
    private IMissionMessageConfigurations _messages = null!;
    private IActiveEnemyProvider _enemies = null!;

    /// <summary>The share of his health that the boss has left; 1 before he comes, and 0 once he is beaten.</summary>
    public float BossHealth { get; private set; } = 1f;

    [Inject]
    public void Construct(SignalBus signalBus, IMissionMessageConfigurations messages, IActiveEnemyProvider enemies) =>
        (_signalBus, _messages, _enemies) = (signalBus, messages, enemies);

    public void Call(MessageId message) => _signalBus.CallOverRadio(_messages, message);

    protected override void OnFrame()
    {
        foreach (var enemy in _enemies.AllEnemies)
        {
            BossHealth = enemy.State.Attributes.Has(UnitAttributesUtility.Boss) ? enemy.Health.Normalize : BossHealth;
        }

        if (isDue(this))
        {
            IsEnabled = false;
            act(this);
        }
    }
}
