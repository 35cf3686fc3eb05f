using System.Collections;
using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Coroutines;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Units.Player;

/// <summary>Keeps the player in battle while any enemy has a target.</summary>
public sealed class PlayerBattleStateObserver : UnitComponent
{
    private readonly ICoroutineContainer _coroutineContainer = new CoroutineContainer();
    private IActiveEnemyProvider _enemyProvider = null!;

    public float UpdateTickRate { get; init; } = 0.2f;

    [Inject]
    public void Construct(IActiveEnemyProvider enemyProvider) => _enemyProvider = enemyProvider;

    protected override void OnCreated() => _coroutineContainer.Start(Observe());

    protected override void OnDestroyed() => _coroutineContainer.Stop();

    private IEnumerator Observe()
    {
        var pause = Wait.Seconds(UpdateTickRate);
        while (true)
        {
            Check();
            yield return pause;
        }
    }

    private void Check()
    {
        var isHunted = false;
        var enemies = _enemyProvider.ActiveEnemy;
        for (var i = 0; i < enemies.Count && !isHunted; i++)
        {
            isHunted = enemies[i].Unit.State.HasAgro;
        }

        if (isHunted == Unit.State.InBattle.Value)
        {
            return;
        }

        if (isHunted)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.InBattle);
        }
        else
        {
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.InBattle);
        }
    }
}
