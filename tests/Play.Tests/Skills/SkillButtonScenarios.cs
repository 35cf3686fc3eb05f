using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Gadgets;
using Skyline.Skills.Combat.Summons;
using Skyline.Skills.Framework;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Settings;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Units.Stats;
using static Skyline.Play.Tests.Hud.HudDriver;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>A button that is pressed while the hero is busy isn't lost.</summary>
public sealed class SkillButtonScenarios
{
    private readonly GameDriver _player = new();
    private readonly SkillArena _arena;
    private readonly SkillStage _stage;
    private IUnit _enemy = null!;

    public SkillButtonScenarios()
    {
        _arena = new SkillArena(_player);
        _stage = new SkillStage(_player, _arena);
    }

    private IUnit Hero => _player.Hero;

    [Theory]
    [MemberData(nameof(SkillInterruptionScenarios.Heroes), MemberType = typeof(SkillInterruptionScenarios))]
    public void Whatever_is_pressed_in_a_dodge_follows_it_and_the_ultimate_and_the_gadget_break_out_of_a_blow(string hero) => _player.Begin(hero)
        .Until("all is tried", Run(PressButtons(hero)), within: 60)
        .Run();

    [Theory]
    [InlineData("Velkar")]
    [InlineData("Ylvra")]
    public void A_swing_ends_in_a_dive_onto_an_enemy(string hero) => _player.Begin(hero)
        .Until("he has dived", Run(DiveOutOfSwing(hero)), within: 30)
        .Run();

    [Fact]
    public void A_turret_is_detonated_by_its_own_button_alone_and_placed_out_of_a_combo() => _player.Begin("Strikes beside a turret")
        .Until("all is tried", Run(HoldButtons()), within: 30)
        .Run();

    [Theory]
    [MemberData(nameof(SkillInterruptionScenarios.Heroes), MemberType = typeof(SkillInterruptionScenarios))]
    public void A_button_with_several_uses_shows_whether_a_short_press_works(string hero) => _player.Begin(hero)
        .Until("all are tried", Run(ReadButtons(hero)), within: 120)
        .Run();

    [Theory]
    [InlineData("Quillon")]
    [InlineData("Tolvark")]
    [InlineData("Valdric")]
    public void One_press_shoots_once_however_slow_it_is(string hero) => _player.Begin(hero)
        .Until("all are tried", Run(Shoot(hero)), within: 60)
        .Run();

    [Theory]
    [MemberData(nameof(SkillInterruptionScenarios.Heroes), MemberType = typeof(SkillInterruptionScenarios))]
    public void A_held_button_uses_the_skill_for_that_also_after_a_dodge_and_out_of_a_combo(string hero) => _player.Begin(hero)
        .Until("all are tried", Run(HoldAfterMoves(hero)), within: 60)
        .Run();

    [Theory]
    [MemberData(nameof(SkillInterruptionScenarios.Heroes), MemberType = typeof(SkillInterruptionScenarios))]
    public void A_gadget_pressed_as_a_blow_fells_the_hero_hits_or_keeps_its_charge(string hero) => _player.Begin(hero)
        .Until("all moments are tried", Run(PressGadgetWhenFelled(hero)), within: 120)
        .Run();

    private IEnumerable PressGadgetWhenFelled(string hero)
    {
        const int blow = 5;
        yield return _arena.Become(hero);
        for (var press = 0; press < 18; press++)
        {
            yield return Prepare();
            var isCut = false;
            for (var frame = 0; frame <= Math.Max(blow, press + 3); frame++)
            {
                if (frame == blow)
                {
                    isCut = Running(SkillFamilies.Gadget) is not null;
                    TakeHit(ComboHits.Final(0, 1f));
                }

                Runtime.Current.Input.Set(PadButton.LeftShoulder, frame >= press && frame < press + 3);
                yield return null;
            }

            yield return Until(() => _player.Skill == "" && Hero.CanUseSkill, 8f);
            var isSpent = SkillsOf(SkillFamilies.Gadget).Any(static skill => skill.GetCurrentCharges() < skill.MaxCharges);
            Assert.True(!isSpent || isCut || _enemy.Health.Normalize < 1f, $"Pressed {press - blow} frames after the blow, it is lost.");
        }

        yield return ExpectUse(PadButton.LeftShoulder, SkillFamilies.Gadget, "when he is up again");
    }

    private IEnumerable HoldAfterMoves(string hero)
    {
        yield return _arena.Become(hero);
        foreach (var (button, family) in new[]
        {
            (PadButton.West, SkillFamilies.Attack), (PadButton.North, SkillFamilies.Special), (PadButton.RightTrigger, SkillFamilies.Shoot),
        })
        {
            yield return Prepare();
            if (SkillsOf(family).Any(static skill => skill.UseTrigger.HasFlag(ButtonState.Press))
                || SkillsOf(family).All(static skill => skill.UseTrigger != ButtonState.Hold))
            {
                continue;
            }

            foreach (var before in new[] { PadButton.East, PadButton.West }.Where(before => before != button))
            {
                yield return Prepare();
                yield return Push(before);
                Runtime.Current.Input.Set(button, true);
                yield return Until(() => Running(family) is not null, 1.5f);
                var used = Running(family);
                Runtime.Current.Input.Set(button, false);
                Assert.True(used?.UseTrigger == ButtonState.Hold, $"{family} after {before} was {used}");
            }
        }
    }

    private IActiveSkill? Running(string family) =>
        Hero.CombatManager.ActiveSkills.RunningSkill is { } skill && skill.Family == family ? skill : null;

    private IEnumerable Shoot(string hero)
    {
        yield return _arena.Become(hero);
        foreach (var (seconds, isDodging) in new[] { (0.05f, false), (0.25f, false), (0.5f, false), (0.5f, true) })
        {
            yield return _arena.Reset();
            var hits = 0;
            _arena.Spawn(ThugDefinition.Blue, ahead: 6f).Events.Subscribe<TakeDamageSignal>(_ => hits++);
            yield return Seconds(0.2f);
            yield return isDodging ? Push(PadButton.East) : Seconds(0f);
            yield return Push(PadButton.RightTrigger, seconds);
            yield return Until(() => _player.Skill == "", 3f);
            yield return Seconds(0.5f);
            Assert.True(hits == 1 || (hits == 0 && isDodging), $"{hits} hits by a press of {seconds} s");
        }
    }

    private IEnumerable ReadButtons(string hero)
    {
        yield return _arena.Become(hero);
        yield return Prepare();

        // The buttons are made anew after a menu, now also those of the skills that he has just got.
        _player.Service<IUINavigator>().Show<SettingsPopupViewModel>(asSingle: true);
        yield return Seconds(0.4f);
        _player.Service<IUINavigator>().Back();
        yield return Seconds(0.4f);
        foreach (var (button, family) in new[]
        {
            (PadButton.West, SkillFamilies.Attack), (PadButton.North, SkillFamilies.Special), (PadButton.RightTrigger, SkillFamilies.Shoot),
            (PadButton.LeftShoulder, SkillFamilies.Gadget),
        })
        {
            foreach (var seconds in new[] { 0.05f, 0.6f })
            {
                yield return Prepare();
                _enemy.State.InitHealthLimit(1000);
                yield return Push(button, seconds);
                yield return Compare(family, $"{hero}'s {family} after {seconds} s");
            }

            yield return Prepare();
            foreach (var skill in SkillsOf(family).ToArray())
            {
                Hero.CombatManager.SkillTaskManager!.StartSkill(skill, ~ButtonState.None);
            }

            yield return Compare(family, $"{hero}'s {family} after a failed use");
        }
    }

    private IEnumerable Compare(string family, string when)
    {
        yield return Until(() => _player.Skill == "" && Hero.State.IsOnGround && Hero.CanUseSkill, 8f);
        for (var i = 0; i < 20; i++)
        {
            yield return Seconds(0.2f);
            var uses = SkillsOf(family).Where(static skill => (skill.UseTrigger & (ButtonState.Press | ButtonState.Tap)) != 0).ToArray();
            if (uses.Length > 0)
            {
                Assert.True(uses.Any(static skill => skill.GetCurrentCharges() >= 1f) == Skill(family).ViewModel.IsActive.Value, when);
            }
        }
    }

    private IEnumerable<IActiveSkill> SkillsOf(string family) => Hero.CombatManager.ActiveSkills.AllSkills
        .Where(skill => skill.IsEnabled && skill.Family == family);

    private IEnumerable HoldButtons()
    {
        yield return _arena.Become("Velkar");
        foreach (var (button, stays) in new[] { (PadButton.West, true), (PadButton.East, true), (PadButton.LeftShoulder, false) })
        {
            yield return Prepare();
            var turret = (StunTurretSkill)Hero.CombatManager.ActiveSkills.Get(nameof(StunTurretSkill))!;
            ((SkillStatsStorage)turret.StatsStorage).AddFirstModificator(
                new UpdateStatsDecorator(new StatOperationModel(StatsUtility.GADGET_STUN_TURRET_DETONATION, 1f, StatOperation.Plus)));
            turret.Use(ButtonState.Tap);
            yield return Push(button, 1f);
            yield return Until(() => _player.Skill == "", 3f);
            Assert.Equal(stays, Runtime.Current.Scenes.FindAll<StunTurret>().Count > 0);
        }

        // Whoever wears the turret has no shot.
        yield return Prepare();
        Hero.CombatManager.ActiveSkills.Get(nameof(WebShotSkill))!.IsEnabled = false;
        yield return Push(PadButton.West);
        yield return Push(PadButton.LeftShoulder);
        Assert.NotEmpty(Runtime.Current.Scenes.FindAll<StunTurret>());
    }

    private IEnumerable PressButtons(string hero)
    {
        yield return _arena.Become(hero);
        foreach (var (button, family) in new[]
        {
            (PadButton.West, SkillFamilies.Attack), (PadButton.North, SkillFamilies.Special), (PadButton.RightTrigger, SkillFamilies.Shoot),
            (PadButton.LeftShoulder, SkillFamilies.Gadget), (PadButton.RightShoulder, SkillFamilies.Ultimate),
            (PadButton.South, SkillsOf(SkillFamilies.WebSwing).Any() ? SkillFamilies.WebSwing : SkillFamilies.Jump),
            (PadButton.LeftTrigger, SkillFamilies.Sprint), (PadButton.LeftTrigger, SkillFamilies.WebZip),
        })
        {
            yield return Prepare();
            if (SkillsOf(family).Any(static skill => skill.UseTrigger != ButtonState.None))
            {
                // Gromdar charges only out of a run.
                Runtime.Current.Input.LeftStick = Vector2.UnitX;
                yield return Push(PadButton.East);
                Assert.True(UnitUtils.HasAttribute(Hero, UnitAttributesUtility.Evading));
                yield return ExpectUse(button, family, "in a dodge");
                Runtime.Current.Input.LeftStick = Vector2.Zero;
            }
        }

        yield return Prepare();
        yield return Push(PadButton.West);
        yield return Push(PadButton.LeftShoulder);
        Assert.True(Running(SkillFamilies.Gadget) is not null, "The gadget waits for the end of the combo.");

        yield return Prepare();
        TakeHit(ComboHits.Light(0, 1f, hit: 0));
        Assert.True(UnitUtils.HasAttribute(Hero, UnitAttributesUtility.TakingDamage));
        yield return ExpectUse(PadButton.LeftShoulder, SkillFamilies.Gadget, "when he flinches");
        yield return Until(() => Hero.CanUseSkill, 8f);

        List<UnitAttribute> moments = [UnitAttributesUtility.TakingDamage, UnitAttributesUtility.Laying, UnitAttributesUtility.StandingUp];
        if (hero is not ("Gromdar" or "Quillon"))
        {
            // Their ultimates need the ground.
            moments.Add(UnitAttributesUtility.FlyingUp);
        }

        foreach (var moment in moments)
        {
            yield return Prepare();
            TakeHit(ComboHits.Final(0, 1f));
            yield return Until(() => UnitUtils.HasAttribute(Hero, moment), 4f);
            yield return ExpectUse(PadButton.RightShoulder, SkillFamilies.Ultimate, $"when a blow has him {moment}");
            yield return Until(() => _player.Skill == "", 8f);
            Assert.True(Hero.CanUseSkill, $"The blow still holds him after the ultimate that he used {moment}.");
            Assert.True(_enemy.Health.Normalize < 0.1f, $"The enemy has {_enemy.Health.Normalize:0.0} left of an ultimate used {moment}.");
        }
    }

    private IEnumerable DiveOutOfSwing(string hero)
    {
        yield return _arena.Become(hero);
        yield return Prepare();
        _arena.LiftHero(height: 12f);
        Runtime.Current.Input.Set(PadButton.South, true);
        yield return Seconds(0.4f);
        Assert.NotNull(Running(SkillFamilies.WebSwing));
        yield return ExpectUse(PadButton.North, SkillFamilies.Special, "in a swing");
        Runtime.Current.Input.Set(PadButton.South, false);
        yield return Until(() => _enemy.Health.Normalize < 1f, 2f);
        Assert.True(_enemy.Health.Normalize < 1f, "The dive misses.");
    }

    private IEnumerable Prepare()
    {
        _stage.FindSkills().ForEach(model => Hero.CombatManager.ActiveSkills.Add(model));
        yield return _arena.Reset();
        _enemy = _arena.Spawn(ThugDefinition.Blue, ahead: 3f);
        Hero.State.ReceiveAttackPower(1000f);
        yield return Seconds(0.1f);
    }

    private IEnumerable ExpectUse(PadButton button, string family, string when)
    {
        yield return Push(button);
        yield return Until(IsUsed, 1f);
        Assert.True(IsUsed(), $"{family} {when}");

        bool IsUsed() => Hero.CombatManager.ActiveSkills.RunningSkill is { } skill && skill.Family == family;
    }

    private void TakeHit(DamageObject blow)
    {
        blow.TemporaryData.Inflictor = _enemy;
        blow.TemporaryData.Priority = int.MaxValue;
        Hero.CombatManager.TakeHit(blow);
    }
}
