using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Aerial;
using Skyline.Skills.Combat.Finishers;
using Skyline.Skills.Combat.Gadgets;
using Skyline.Skills.Combat.Webs.Throwing;
using Skyline.Skills.Framework.Passive;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Plays each entry of Velkar's trees by gamepad, before and after it is bought.</summary>
public sealed class VelkarTreeScenarios() : ThreadTreeScenarios("Velkar")
{
    private const PadButton Interaction = PadButton.DirectionDown;

    [Fact]
    public void Each_skill_has_its_effect_once_it_is_bought() => Play(
        "Velkar's skills",
        ("AirCombo", AirCombo), ("VelkarAirLaunchSplash", LaunchInCrowd), ("SwingKick", SwingKick), ("YankDown", YankDown),
        ("WebShot", Dive), ("YankEnemy", Yank), ("ThrowEnemy", Throw), ("VelkarFatalityRange", () => Finish(ahead: 14f)),
        ("VelkarExtraFocusOnFullCombo", Focus), ("VelkarExtraFocusOnLowHP", Focus));

    [Fact]
    public void Each_thread_shot_upgrade_has_its_effect() => Play(
        "Thread shot",
        ("VelkarGadgetWebShot", TimeBound), ("Velkar_Gadget_WebShot_Duration", TimeBound), ("Velkar_Gadget_WebShot_Charges", CountUses),
        ("Velkar_Gadget_WebShot_Cooldown", Recharge), ("Velkar_Gadget_WebShot_Volley", () => HitCrowd(Push(Gadget, Hold))));

    [Fact]
    public void Each_turret_upgrade_has_its_effect() => Play(
        "Turret",
        ("VelkarGadgetStunTurret", TimeBound), ("Velkar_Gadget_StunTurret_Range", TurretReach),
        ("Velkar_Gadget_StunTurret_Charges", CountUses),
        ("Velkar_Gadget_StunTurret_Rate", () => HitCrowd(Push(Gadget))),
        ("Velkar_Gadget_StunTurret_Detonation", () => HitCrowd(new[] { Push(Gadget), Push(Gadget, Hold) })));

    [Fact]
    public void Each_knuckles_upgrade_has_its_effect() => Play(
        "Knuckles",
        ("VelkarGadgetBrassKnuckles", () => Punch(1)), ("Velkar_Gadget_BrassKnuckles_Damage", () => Punch(1)),
        ("Velkar_Gadget_BrassKnuckles_Charges", () => Punch(5)), ("Velkar_Gadget_BrassKnuckles_Cooldown", KnucklesReturn),
        ("Velkar_Gadget_BrassKnuckles_BannedTechnique", PunchAndStun));

    [Fact]
    public void He_starts_with_the_strike_two_finishers_and_the_use_of_a_club() =>
        Player.Begin("Velkar's first moves").Until("all are played", Run(FirstMoves()), within: 120).Run();

    [Fact]
    public void A_thread_shot_strafes() =>
        Player.Begin("A new thread shot").Until("it is played", Run(NewShot()), within: 30).Run();

    [Fact]
    public void A_punch_into_a_crowd_costs_one_charge_of_the_knuckles_which_outlast_a_death() =>
        Player.Begin("Knuckles in a crowd").Until("it is played", Run(PunchInCrowd()), within: 30).Run();

    [Fact]
    public void Only_an_upgrade_fills_a_gadget_that_is_taken_off_and_put_on_again() => Play("Change gadgets", ChangeGadgets());

    [Theory]
    [InlineData(0f)]
    [InlineData(0.2f)]
    [InlineData(0.6f)]
    public void Who_is_hit_while_he_is_thrown_still_comes_down_on_the_street(float moment) =>
        Player.Begin("A hit in a throw").Until("it is played", Run(HitInThrow(moment)), within: 30).Run();

    [Fact]
    public void Who_is_hit_out_of_his_fall_is_still_reached_by_blows_around_him() =>
        Player.Begin("A hit in a fall").Until("it is played", Run(HitInFalls()), within: 30).Run();

    private IEnumerable HitInFalls()
    {
        var stage = new SkillStage(Player, Arena);
        yield return stage.Use(stage.FindSkills().OfType<AirLauncherAttackSkillModel>().Single(), 0.9f);
        Hero.CombatManager.InterruptAll();
        yield return HitInFall(stage.Enemy);
        stage.Enemy.CombatManager.TakeHit(Heavily(ThreadHits.Launch(1f)));
        yield return HitInFall(stage.Enemy);
        Assert.Contains(stage.Enemy, Hero.CombatManager.TrySendDamage(ThreadHits.Splash(1f, radius: 2f), stage.Enemy.Body.Position));
    }

    private IEnumerable HitInFall(IUnit enemy)
    {
        yield return Until(() => UnitUtils.HasAttribute(enemy, UnitAttributesUtility.FlyingDown), 2f);
        enemy.CombatManager.TakeHit(Heavily(ComboHits.Light(0, 1f, 0)));
        yield return Seconds(1f);
    }

    private IEnumerable HitInThrow(float moment)
    {
        var stage = new SkillStage(Player, Arena);
        yield return stage.Use(stage.FindSkills().OfType<WebThrowSkillModel>().Last(), moment);
        stage.Enemy.CombatManager.TakeHit(Heavily(ComboHits.Final(0, 1f)));
        yield return Seconds(4f);
        Assert.Equal(Center.Y, stage.Enemy.Body.Position.Y, 0.2f);
    }

    /// <summary>A hit that interrupts whatever its victim does.</summary>
    private DamageObject Heavily(DamageObject hit)
    {
        hit.TemporaryData.Inflictor = Hero;
        hit.TemporaryData.Priority = int.MaxValue;
        return hit;
    }

    private IEnumerable FirstMoves()
    {
        yield return Arena.Reset();
        var enemy = Arena.Spawn(SwatDefinition.Id, ahead: 12f);
        yield return Seconds(0.3f);
        yield return Push(Special);
        yield return Until(() => Lost(enemy) > 0, 1.2f);
        Assert.True(Lost(enemy) > 0 && UnitUtils.DistanceBetweenColliders(Hero, enemy) < 1f, "The strike reaches him, past his shield.");

        var finishers = new HashSet<string>();
        for (var i = 0; i < 2; i++)
        {
            yield return Arena.Reset();
            yield return Finish(ahead: 4f, finishers);
            Assert.Equal((1f, 0f), (Result, Hero.State.AttackPower.Value));
        }

        Assert.Superset(new HashSet<string> { nameof(KneeFinishSkill), nameof(ContiniousAttacksSkill) }, finishers);

        yield return Measure(() => Punch(1));
        var bareHanded = Result;
        Buy("YankEnemy", "ThrowEnemy");
        yield return Arena.Reset();
        enemy = Arena.Spawn(JockDefinition.City, ahead: 5f);
        yield return Seconds(0.3f);
        var club = enemy.Weapons.CurrentWeapon!;
        yield return Push(Special, Hold);
        yield return Seconds(4f);
        Assert.False(enemy.Weapons.IsEquipped || club.RigidBody.IsKinematic, "A throw tears his club away.");
        Assert.True(Lost(enemy) > 0, "It is thrown back at him.");

        yield return Arena.Reset();
        Player.Teleport(club.Object.Position.WithY(Center.Y), Maths.Forward);
        yield return Seconds(0.3f);
        yield return Push(Interaction);
        yield return Seconds(1.5f);
        Assert.True(Hero.Weapons.IsEquipped, "He picks it up.");
        Player.Teleport(Center, Maths.Forward);
        yield return Punch(1);
        Assert.True(Result > bareHanded, $"It deals {Result}, a fist {bareHanded}.");
    }

    private IEnumerable ChangeGadgets()
    {
        Player.Service<IInventoryService>().AddCash(new Cash(50000));
        Array.ForEach(["VelkarGadgetWebShot", "VelkarGadgetStunTurret", "Velkar_Gadget_StunTurret_Range"], Buy);
        var skills = Hero.CombatManager.ActiveSkills;
        var (shot, turret) = (skills.Get(nameof(WebShotSkill))!, skills.Get(nameof(StunTurretSkill))!);
        Thug(ahead: 6f);
        yield return Push(Gadget);
        Assert.InRange(turret.GetCurrentCharges(), 0f, 0.1f);
        Buy("Velkar_Gadget_StunTurret_Charges");
        Assert.Equal(2f, turret.GetCurrentCharges());

        Buy("VelkarGadgetWebShot");
        yield return Push(Gadget);
        yield return Until(() => Player.Skill == "", 2f);
        Buy("VelkarGadgetStunTurret");
        Array.ForEach(["Velkar_Gadget_WebShot_Duration", "Velkar_Gadget_WebShot_Charges", "VelkarGadgetWebShot"], Buy);
        Assert.Equal(5f, shot.GetCurrentCharges());

        foreach (var (skill, id, other) in new[]
        {
            (shot, "VelkarGadgetWebShot", "VelkarGadgetStunTurret"), (turret, "VelkarGadgetStunTurret", "VelkarGadgetWebShot"),
        })
        {
            Buy(id);
            for (var i = 0; i < skill.MaxCharges; i++)
            {
                yield return Push(Gadget);
                yield return Until(() => Player.Skill == "", 2f);
            }

            var left = skill.GetCurrentCharges();
            Array.ForEach([other, id], Buy);
            Assert.Equal(left, skill.GetCurrentCharges());
            Buy(other);
            yield return Seconds(skill.ChargeCooldown * 1.5f);
            Buy(id);
            Assert.Equal(left + 1.5f, skill.GetCurrentCharges(), 0.1f);
            yield return Seconds(1f);
            Assert.True(skill.GetCurrentCharges() > left + 1.5f);
        }

        var charges = turret.GetCurrentCharges();
        Assert.InRange(charges, 0f, 1.9f);
        Player.Service<SignalBus>().Fire(new CharacterSkinSelectedSignal(new CharacterSkinId(Hero.Animator.SkinTransform!.Name)));
        Assert.Equal(charges, Hero.CombatManager.ActiveSkills.Get(nameof(StunTurretSkill))!.GetCurrentCharges(), 0.01f);
    }

    private IEnumerable NewShot()
    {
        yield return Arena.Reset();
        Buy("VelkarGadgetWebShot");
        var enemy = Player.SpawnEnemy(ThugDefinition.Blue, Center + Maths.Forward * 12f, -Maths.Forward, fights: true);
        yield return Until(() => Hero.State.InBattle.Value, 3f);
        Runtime.Current.Input.LeftStick = Vector2.UnitX;
        yield return Seconds(0.4f);
        yield return Push(Gadget);
        yield return Seconds(0.1f);
        Assert.Equal(nameof(WebShotSkill), Player.Skill);
        var (facing, run) = (Hero.Body.Forward, Hero.Body.HorizontalVelocity);
        Assert.InRange(Maths.Angle(facing, (enemy.Body.Position - Player.Position).Flat()), 0f, 30f);
        Assert.True(run.Length() > 2f && Maths.Angle(facing, run) > 60f, $"He runs along {run}, facing {facing}.");

        var shot = Hero.CombatManager.ActiveSkills.RunningSkill!;
        shot.TryContinue(ButtonState.Press);
        Assert.True(shot.TryContinue(ButtonState.Tap));
        yield return Until(() => Player.Skill == "", 2f);
        Assert.Equal(1, (int)shot.GetCurrentCharges());
    }

    private IEnumerable PunchInCrowd()
    {
        yield return Arena.Reset();
        Buy("VelkarGadgetBrassKnuckles");
        IUnit[] crowd = [Thug(ahead: 1.3f), Thug(ahead: 1.3f, right: 0.9f)];
        yield return Seconds(0.2f);
        yield return Push(Attack);
        yield return Until(() => Player.Skill == "", 2f);
        Assert.All(crowd, static enemy => Assert.True(Lost(enemy) > 0, "He hits both."));
        var knuckles = Hero.CombatManager.PassiveSkills.Skills.OfType<IChargesPassiveSkill>().Single();
        Assert.Equal(knuckles.MaxCharges - 1, knuckles.GetCurrentCharges());

        // The button reads them at that moment, and not again.
        yield return Until(() => knuckles.GetCurrentCooldown() >= knuckles.ChargeCooldown, 12f);
        Assert.Equal(knuckles.MaxCharges, knuckles.GetCurrentCharges());

        var club = Arena.Spawn(JockDefinition.City, ahead: 6f).Weapons.CurrentWeapon;
        Hero.Weapons.EquipWeapon(club);
        Hero.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } });
        yield return Until(() => UnitUtils.HasAttribute(Hero, UnitAttributesUtility.Dead), 5f);
        Hero.DeathHandler.Revive();
        Assert.True(UnitUtils.HasAttribute(Hero, UnitAttributesUtility.BrassKnuckles) && knuckles.GetCurrentCharges() > 0f);
        Assert.True(UnitUtils.HasAttribute(Hero, UnitAttributesUtility.EquippedMeleeWeapon));
    }

    private void Buy(string first, string second) =>
        Array.ForEach([first, second], id => Player.Service<ICharacterSkillService>().ObtainForFree(new SkillId(id)));

    private IEnumerable Punch(int times)
    {
        var enemy = Thug(ahead: 1.3f);
        yield return Seconds(0.2f);
        for (var i = 0; i < times; i++)
        {
            yield return Push(Attack);
            yield return Seconds(0.33f);
        }

        yield return Until(() => Player.Skill == "", 2f);
        Result = Lost(enemy);
    }

    private IEnumerable KnucklesReturn()
    {
        yield return Until(() => UnitUtils.HasAttribute(Hero, UnitAttributesUtility.BrassKnuckles), 11f);
        yield return Punch(1);
        yield return Seconds(6.5f);
        var knuckles = Hero.CombatManager.PassiveSkills.Skills.OfType<IChargesPassiveSkill>().Single();
        Result = knuckles.GetCurrentCharges() == knuckles.MaxCharges ? 1f : 0f;
        yield return Seconds(4f);
    }

    private IEnumerable PunchAndStun()
    {
        yield return Seconds(7f);
        var enemy = Thug(ahead: 1.3f);
        yield return Seconds(0.2f);
        yield return Push(Attack);
        yield return Seconds(1.2f);
        Result = UnitUtils.HasAttribute(enemy, UnitAttributesUtility.Stunned) ? 1f : 0f;
    }

    private IEnumerable TimeBound()
    {
        var enemy = Thug(ahead: 6f);
        yield return Seconds(0.2f);
        yield return Push(Gadget);
        for (var frame = 0; frame < 420; frame++)
        {
            Result += UnitUtils.HasAttribute(enemy, UnitAttributesUtility.Stunned) ? 1f : 0f;
            yield return null;
        }
    }

    private IEnumerable CountUses()
    {
        void Count(SkillStartSignal signal) => Result++;
        Hero.Events.Subscribe<SkillStartSignal>(Count);
        for (var i = 0; i < 6; i++)
        {
            yield return Push(Gadget);
            yield return Seconds(0.3f);
        }

        Hero.Events.Unsubscribe<SkillStartSignal>(Count);
    }

    private IEnumerable Recharge()
    {
        var shot = Hero.CombatManager.ActiveSkills.Get(nameof(WebShotSkill))!;
        yield return Push(Gadget);
        yield return Seconds(1f);
        Result = shot.GetCurrentCharges() % 1f;
    }

    private IEnumerable TurretReach()
    {
        var enemy = Thug(ahead: 11f);
        yield return Push(Gadget);
        yield return Seconds(2f);
        Result = Lost(enemy);
    }

    private IEnumerable HitCrowd(IEnumerable input)
    {
        IUnit[] crowd = [Thug(ahead: 6f), Thug(ahead: 5f, right: 3f), Thug(ahead: 5f, right: -3f)];
        yield return Seconds(0.2f);
        yield return input;
        yield return Seconds(2.2f);
        Result = crowd.Sum(Lost);
    }
}
