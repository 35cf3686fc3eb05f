using Skyline.Engine.Core.Injection;
using Skyline.Missions.Flow;
using Skyline.Units;

namespace Skyline.Ai;

/// <summary>Drives a unit with enemy AI. Attached to the unit's body object.</summary>
public sealed class EnemyController : UnitComponent
{
    private IActiveEnemyProvider _enemyProvider = null!;

    /// <summary>Null for a unit without behaviour.</summary>
    public EnemyBehaviourConfig? BehaviourConfig { get; private set; }

    public EnemyBehaviourStateData? Data { get; private set; }

    public BotsBrainId? BotsBrainId { get; private set; }

    public EnemyGroupId? EnemyGroup { get; private set; }

    public IBot? Bot { get; private set; }

    public bool EnableAI { get; set; }

    [Inject]
    public void Construct(IActiveEnemyProvider enemyProvider) => _enemyProvider = enemyProvider;

    public void SetSettings(EnemyBehaviourConfig? config, BotsBrainId botsBrainId, EnemyGroupId enemyGroupId, IEnemyFeatures enemyFeatures)
    {
        if (config is null)
        {
            return;
        }

        BehaviourConfig = config;
        BotsBrainId = botsBrainId;
        EnemyGroup = enemyGroupId;
        Data = new EnemyBehaviourStateData();
    }

    protected override void OnEnabled()
    {
        if (BehaviourConfig is not null)
        {
            _enemyProvider.ActivateEnemy(this);
        }
    }

    protected override void OnDisabled()
    {
        if (BehaviourConfig is not null)
        {
            _enemyProvider.DisableEnemy(this);
        }
    }
}
