using System.Collections;
using System.Numerics;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Plays Ylvra's tree and her teleport by gamepad.</summary>
[Trait("Length", "Long")]
public sealed class YlvraScenarios() : ThreadTreeScenarios("Ylvra")
{
    [Fact]
    public void Each_skill_has_its_effect_once_it_is_bought_and_reaches_farther_than_his() => Play(
        "Ylvra's skills",
        ("YlvraAirCombo", AirCombo), ("YlvraAirLaunchSplash", LaunchInCrowd), ("YlvraSwingKick", SwingKick), ("YlvraYankDown", YankDown),
        ("YlvraWebShot", () => HitFan(26f, Push(Gadget))), ("YlvraAirStrike", Dive), ("YlvraYankEnemy", YankFromAfar),
        ("YlvraThrowEnemy", Throw), ("YlvraFatalityRange", () => HitFan(25f, UseUltimate())),
        ("YlvraExtraFocusOnFullCombo", Focus), ("YlvraExtraFocusOnLowHP", Focus));

    [Fact]
    public void A_held_dodge_takes_her_unseen_behind_an_enemy() => Play("Vanishing act", Teleport());

    [Fact]
    public void Her_ribbon_fetches_an_enemy_for_the_kicks_even_behind_a_shield() => Play("Ribbon", Fetch());

    private IEnumerable Fetch()
    {
        foreach (var kind in new[] { ThugDefinition.Red, SwatDefinition.Id })
        {
            yield return Arena.Reset();
            var enemy = Arena.Spawn(kind, ahead: 3.7f);
            yield return Seconds(0.2f);
            yield return Push(Attack);
            yield return Until(() => IsWithinReach(enemy), 1.5f);
            Assert.True(IsWithinReach(enemy), $"{kind} is out of reach.");
        }
    }

    private bool IsWithinReach(IUnit enemy) => UnitUtils.DistanceBetweenColliders(Hero, enemy) < 1f;

    private IEnumerable YankFromAfar()
    {
        var enemy = Thug(ahead: 20f);
        yield return Seconds(0.2f);
        yield return Push(Special, Hold);
        yield return Seconds(0.8f);
        Result = Vector3.Distance(enemy.Body.Position, Center) < 3f ? 1f : 0f;
    }

    private IEnumerable Teleport()
    {
        var enemy = Thug(ahead: 10f);
        yield return Seconds(0.2f);
        yield return Push(Evade, 0.4f);
        yield return Until(() => Hero.Animator.Invisible.Value, 0.5f);
        Assert.True(Hero.Animator.Invisible.Value);
        yield return Until(() => Player.Skill == "", 2f);
        var toEnemy = enemy.Body.Position - Player.Position;
        Assert.True(toEnemy.Length() < 1.5f && Maths.Angle(toEnemy, enemy.Body.Forward) < 20f, $"She stands {-toEnemy} from him.");
        Assert.InRange(Maths.Angle(toEnemy, Hero.Body.Forward), 0f, 10f);
        Assert.False(Hero.Animator.Invisible.Value || UnitUtils.HasAttribute(Hero, UnitAttributesUtility.Invulnerable));
    }
}
