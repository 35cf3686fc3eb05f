using System.Numerics;
using Skyline.Configuration;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Heroes.Gromdar.Skills;
using Skyline.Content.Heroes.Quillon.Skills;
using Skyline.Content.Heroes.Tolvark.Skills;
using Skyline.Content.Heroes.Valdric.Skills;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;

namespace Skyline.Tests.Skills.Graph;

/// <summary>The game's graph skills, tried on a unit that does not own them.</summary>
public sealed class AuthoredGraphTests : GraphTest
{
    private static readonly Dictionary<string, Func<ContextBasedSkillModel>> Skills = new()
    {
        ["RageRun"] = RageRun.Create,
        ["ThrowShield"] = ThrowShield.Create,
        ["ShockingRain"] = ShockingRain.Create,
        ["DepthCharge"] = DepthCharge.Create,
        ["Duel"] = Duel.Create,
    };

    public static TheoryData<string> Names => [.. Skills.Keys];

    public static MatrixTheoryData<string, bool> Cuts => new(Skills.Keys, [false, true]);

    [Theory]
    [InlineData("RageRun", 1, 1)]
    [InlineData("ThrowShield", 1, 1)]
    [InlineData("ShockingRain", 2, 1)]
    [InlineData("DepthCharge", 1, 1)]
    public void It_hits_the_foe_ahead_and_the_one_behind_him_as_often_as_it_should(string name, int leastOnFirst, int leastOnSecond)
    {
        var (first, second) = (Enemy(0f, 6f), Enemy(0.8f, 8f));
        var hits = new List<IUnit>();
        Fight.Play(0.3f);
        foreach (var enemy in new[] { first, second })
        {
            enemy.State.InitHealthLimit(1000);
            enemy.State.SetHealth(1000);
            enemy.Events.Subscribe<TakeDamageSignal>(_ => hits.Add(enemy));
        }

        var skill = Begin(name);
        Assert.True(Fight.PlayUntil(() => RunIfAllowed(skill) && !skill.IsUsed), string.Join('\n', Fight.Errors));
        Fight.Play(1.5f);

        Assert.Empty(Fight.Errors);
        Assert.Equal(SkillStatus.Success, skill.Status);
        Assert.InRange(hits.Count(unit => unit == first), leastOnFirst, 4);
        Assert.InRange(hits.Count(unit => unit == second), leastOnSecond, 4);
    }

    [Theory]
    [MemberData(nameof(Cuts))]
    public void Interrupted_or_robbed_of_its_target_at_any_moment_it_leaves_its_unit_as_it_was(string name, bool losesTarget)
    {
        var (speed, settings) = (Hero.Movement.Settings.Stats.RunSpeed, Fight.Get<IDevelopmentSettings>());
        var skill = Learn(name);
        for (var seconds = 0f; seconds < 1.5f; seconds += 0.25f)
        {
            var enemy = Enemy(Hero.Body.Position.X, Hero.Body.Position.Z + 6f);
            Fight.Play(0.3f);
            Hero.State.InitAttackPower(Hero.State.AttackPowerForUltimate);
            skill.Use(ButtonState.Press);
            Fight.Play(seconds);
            settings.UnitsSpeed = seconds % 1f;
            if (losesTarget)
            {
                enemy.Object.Destroy();
            }
            else
            {
                skill.Interrupt();
            }

            Assert.True(Fight.PlayUntil(() => !skill.IsUsed));
            Fight.Play(0.6f);
            enemy.Object.Destroy();

            Assert.Empty(Fight.Errors);
            Assert.Equal((false, true), (skill.IsUsed, Hero.Body.Gravity));
            Assert.Equal(speed * Hero.Movement.SpeedScale, Hero.Movement.RunSpeed, 3);
            Assert.False(UnitUtils.HasAttribute(Hero, UnitAttributesUtility.Invulnerable));
        }
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Its_unit_can_be_removed_while_it_runs(string name)
    {
        Enemy(0f, 6f);
        Fight.Play(0.3f);
        Begin(name);
        Fight.Play(0.2f);

        Fight.Get<ISkillContextPool>().Release(Hero);
        Hero.CombatManager.Clear();
        Hero.Body.Destroy();
        Fight.Play(1f);

        Assert.Empty(Fight.Errors);
    }

    [Fact]
    public void The_depth_charge_costs_an_ultimate()
    {
        var skill = Hero.CombatManager.ActiveSkills.Add(DepthCharge.Create());
        Enemy(0f, 6f);
        Fight.Play(0.3f);
        Hero.State.InitAttackPower(0f);
        Assert.False(skill.IsAvailable(SkillFamilies.Ultimate, ButtonState.Press));

        Hero.State.InitAttackPower(Hero.State.AttackPowerForUltimate);
        Assert.True(skill.IsAvailable(SkillFamilies.Ultimate, ButtonState.Press));
    }

    /// <summary>A graph waits for the events of its owner's clips, so the unit takes his model.</summary>
    private IActiveSkill Learn(string name)
    {
        if (name switch { "ThrowShield" => "Valdric", "ShockingRain" => "Quillon", _ => null } is { } owner)
        {
            Hero.SetSkin(Fight.Get<Container>(), Fight.PresetOf(owner).Skin);
        }

        return Hero.CombatManager.ActiveSkills.Add(Skills[name]());
    }

    private IActiveSkill Begin(string name)
    {
        var skill = Learn(name);
        Hero.State.InitAttackPower(Hero.State.AttackPowerForUltimate);
        skill.Use(ButtonState.Press);
        return skill;
    }

    private bool RunIfAllowed(IActiveSkill skill)
    {
        if (skill.AllowRun)
        {
            Hero.Movement.Move(Vector2.UnitY, isRun: true);
        }

        return true;
    }
}
