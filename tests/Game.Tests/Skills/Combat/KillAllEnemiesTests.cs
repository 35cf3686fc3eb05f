using System.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Tests.Combat;
using Skyline.Units;

namespace Skyline.Tests.Skills.Combat;

public sealed class KillAllEnemiesTests
{
    [Fact]
    public void It_spares_the_distant_and_the_excluded()
    {
        using var fight = new FightFixture();
        var hero = fight.SpawnHero();
        IUnit[] enemies =
        [
            fight.SpawnEnemy("City_Melee_GangRed", new Vector3(0f, 0f, 4f)),
            fight.SpawnEnemy("City_Melee_GangRed", new Vector3(0f, 0f, 9f)),
            fight.SpawnEnemy("City_Melee_GangBlue", new Vector3(3f, 0f, 0f)),
        ];
        fight.Play(0.3f);

        var model = new KillAllEnemiesSkillModel { KillAreaRadius = 6f, Damage = new(), ExcludedUnits = [enemies[2].Stats.Preset] };
        hero.CombatManager.ActiveSkills.Add(model).Use(ButtonState.None);
        fight.Play(0.3f);

        Assert.Equal([false, true, true], enemies.Select(static enemy => enemy.State.Health.Value > 0));
    }
}
