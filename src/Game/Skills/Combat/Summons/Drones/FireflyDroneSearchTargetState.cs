using Skyline.Ai;
using Skyline.Ai.Groups;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Summons.Drones;

/// <summary>Picks the farthest aggressive enemy: gunners first, and those that no other drone has picked.</summary>
public sealed class FireflyDroneSearchTargetState(FireflyDroneState state, FireflyDroneModel model) : FireflyDroneAbstractState(
    state, model)
{
    public override void OnUpdate()
    {
        State.Target = Find(skipTargeted: true) ?? Find(skipTargeted: false);
        State.Target?.State.Attributes.TryApply(UnitAttributesUtility.TargetedByFireflyDrone);
    }

    private IUnit? Find(bool skipTargeted) =>
        Find(BotGroupUtility.Range, skipTargeted) ?? Find(BotGroupUtility.Melee, skipTargeted) ?? Find(BotGroupUtility.Boss, skipTargeted);

    private IUnit? Find(BotGroupId group, bool skipTargeted)
    {
        var enemies = Model.Summoner.CombatManager.EnemyProvider.AliveEnemies;
        IUnit? farthest = null;
        var most = -1f;
        for (var i = 0; i < enemies.Count; i++)
        {
            var enemy = enemies[i];
            var distance = UnitUtils.DistanceBetweenCenters(Model.Summoner, enemy);
            if (distance > most && enemy.State is { HasAgro: true, Health.Value: > 0 }
                && enemy.Stats.Preset.BehaviourConfig?.GroupId == group
                && !(skipTargeted && UnitUtils.HasAttribute(enemy, UnitAttributesUtility.TargetedByFireflyDrone)))
            {
                farthest = enemy;
                most = distance;
            }
        }

        return farthest;
    }
}
