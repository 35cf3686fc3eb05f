using System.Collections;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat;

/// <summary>A developer's tool: kills the enemies around, one a frame.</summary>
public sealed class KillAllEnemiesSkill(IUnit unit, KillAllEnemiesSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<KillAllEnemiesSkillModel>(unit, data, configProviderService)
{
    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        foreach (var enemy in Unit.CombatManager.EnemyAround.ToList().Where(IsVictim))
        {
            KillEnemy(enemy);
            yield return null;
        }

        SkillComplete();
    }

    private bool IsVictim(IUnit enemy) =>
        enemy.IsExist
        && !Data.ExcludedUnits.Exists(preset => preset.Id == enemy.Stats.Preset.Id)
        && UnitUtils.DistanceBetweenCenters(enemy, Unit) <= Data.KillAreaRadius;

    private void KillEnemy(IUnit enemy)
    {
        var damage = ConstructDamage(Data.Damage);
        damage.Data.Damage = 2f * enemy.State.HealthLimit.Value;
        enemy.CombatManager.TakeHit(damage);
    }
}
