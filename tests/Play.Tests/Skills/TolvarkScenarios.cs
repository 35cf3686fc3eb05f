using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Skills.Combat.Rockets;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Units.Services;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Tolvark's skills and gadgets.</summary>
public sealed class TolvarkScenarios() : SkillTreeScenarios("Tolvark")
{
    [Fact]
    public void Each_skill_has_its_effect_once_it_is_bought() => Play(
        "Tolvark's skills",
        ("TolvarkPunchHard", () => HitFan(6f, Push(Attack, Hold))), ("TolvarkAirPunchHard", Dive),
        ("TolvarkFourRockets", () => HitFan(6f, Push(Shoot, 0.4f))), ("TolvarkSixRockets", HitOne),
        ("TolvarkWave", () => HitBehind(2.5f, Push(Special))), ("TolvarkEnergyBlade", () => HitFan(6f, Push(Special, Hold))),
        ("TolvarkLaser", SweepBeam), ("TolvarkFatalityImproved", () => HitFan(6f, UseUltimate())), ("TolvarkEnergyRecharger", Reload),
        ("TolvarkExtraFocusOnFullCombo", () => GainFocus(punches: 3)));

    [Fact]
    public void Each_shield_upgrade_has_its_effect() => Play(
        "Diving bell",
        ("TolvarkGadgetEnergeticShield", Absorb), ("Tolvark_Gadget_EnergeticShield_Strength", Absorb),
        ("Tolvark_Gadget_EnergeticShield_Cooldown", ShieldReturns), ("Tolvark_Gadget_EnergeticShield_Reflection", Reflect));

    [Fact]
    public void Each_drone_upgrade_has_its_effect() => Play(
        "Drones",
        ("TolvarkGadgetFireflyDrone", () => Escort([])), ("Tolvark_Gadget_FireflyDrone_Strength", () => Escort([])),
        ("Tolvark_Gadget_FireflyDrone_Second", () => Escort([])), ("Tolvark_Gadget_FireflyDrone_Third", () => Escort([])),
        ("Tolvark_Gadget_FireflyDrone_Rocket", () => Escort([Push(Shoot)])));

    [Fact]
    public void Each_tap_fires_one_more_volley_of_torpedoes_and_the_maelstrom_fells_a_crowd() =>
        Play("Tolvark's first moves", FirstMoves());

    [Fact]
    public void His_button_pressed_in_a_dodge_off_a_roof_lights_his_jets() => Play("Off a roof", DodgeOffRoof("FloatInAir"));

    private IEnumerable FirstMoves()
    {
        foreach (var (taps, torpedoes) in new[] { (1, 1), (2, 2), (4, 4) })
        {
            yield return Arena.Reset();
            var (enemy, hits) = (Thug(ahead: 20f), 0);
            enemy.Events.Subscribe<TakeDamageSignal>(() => hits++);
            yield return Seconds(0.2f);
            yield return Enumerable.Range(0, taps).Select(static _ => Push(Shoot));
            yield return Seconds(2f);
            Assert.Equal(torpedoes, hits);
        }

        yield return Arena.Reset();
        yield return FellCrowd();
    }

    /// <summary>Whom else a torpedo hurts is left to chance.</summary>
    private IEnumerable HitOne()
    {
        var enemy = Thug(ahead: 6f);
        yield return Seconds(0.2f);
        yield return Push(Shoot, 0.4f);
        yield return Until(() => Player.Skill == "", 5f);
        yield return Seconds(0.8f);
        Result = Lost(enemy);
    }

    private IEnumerable Dive()
    {
        var enemy = Thug(ahead: 14f);
        yield return Push(Jump, 0.6f);
        yield return Seconds(0.6f);
        Assert.Equal("FloatInAir", Player.State);
        yield return Push(Attack, 0.4f);
        yield return Seconds(1.5f);
        Result = Lost(enemy);
        yield return Push(Sprint, 1.5f);
    }

    private IEnumerable SweepBeam()
    {
        IUnit[] row = [Thug(ahead: 6f), Thug(ahead: 6f, right: 4f)];
        yield return Seconds(0.2f);
        yield return Push(Gadget);
        yield return Seconds(0.6f);
        Runtime.Current.Input.LeftStick = Vector2.UnitX * 0.6f;
        yield return Until(() => Player.Skill == "", 3f);
        Runtime.Current.Input.LeftStick = Vector2.Zero;
        Result = row.Min(Lost);
    }

    private IEnumerable Reload()
    {
        yield return Push(Shoot);
        yield return Seconds(1f);
        Result = Hero.CombatManager.ActiveSkills.Get(nameof(RocketShootSkill))!.GetCurrentCharges() % 1f;
    }

    /// <summary>Starts a battle, and waits until a shield that was used before is back.</summary>
    private IEnumerable RaiseShield()
    {
        Hero.State.Attributes.TryApply(UnitAttributesUtility.InBattle);
        yield return Until(() => Player.Service<IPlayerEnergeticShieldService>().AbsorbHits > 0, 15f);
    }

    private IEnumerable Absorb()
    {
        var enemy = Provoke(Thug(ahead: 3f));
        yield return RaiseShield();
        for (Strike(enemy); Lost(Hero) == 0; Strike(enemy))
        {
            Result++;
        }
    }

    private IEnumerable ShieldReturns()
    {
        yield return Absorb();
        yield return Seconds(10f);
        Result = Player.Service<IPlayerEnergeticShieldService>().AbsorbHits;
    }

    private IEnumerable Reflect()
    {
        var enemy = Provoke(Thug(ahead: 3f));
        yield return RaiseShield();
        Strike(enemy);
        Result = Lost(enemy);
    }

    private IEnumerable Escort(IEnumerable[] input)
    {
        // The drones of the last trial have to leave first.
        yield return Seconds(8f);
        IUnit[] gang = [Provoke(Thug(ahead: 5f)), Provoke(Thug(ahead: 4f, right: 4f)), Provoke(Thug(ahead: 4f, right: -4f))];
        yield return Seconds(4.5f);
        yield return input;
        yield return Seconds(1f);
        Result = gang.Sum(Lost);
    }

    private static IUnit Provoke(IUnit enemy)
    {
        enemy.State.Attributes.TryApply(UnitAttributesUtility.HasAgro);
        return enemy;
    }
}
