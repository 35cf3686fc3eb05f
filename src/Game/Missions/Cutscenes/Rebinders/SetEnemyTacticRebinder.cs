using Skyline.Ai;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Decides whether an enemy still runs to its spawn point after the cutscene.</summary>
public sealed class SetEnemyTacticRebinder : AbstractUnitRebinder
{
    public EnemyTactic EnemyTactic { get; init; }

    public override void Complete() =>
        UnitProvider.Unit?.Body.Transform?.Get<EnemyController>()?.Data?.HasSpawningPoint = EnemyTactic == EnemyTactic.Spawning;
}
