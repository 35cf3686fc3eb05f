using System.Collections;
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.Heroes.Quillon;
using Skyline.Content.Heroes.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Skills;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Finishers.Shadows;
using Skyline.Skills.Combat.Throws;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Leaping;
using Skyline.Skills.Traversal.Walls;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Plays Quillon's tree and his first moves by gamepad.</summary>
[Trait("Length", "Long")]
public sealed class QuillonScenarios() : SkillTreeScenarios("Quillon")
{
    [Fact]
    public void Each_skill_has_its_effect_once_it_is_bought() => Play(
        "Quillon's skills",
        ("PowerStrike", () => HitFan(6f, Push(Attack, Hold))), ("Quillon_PowerStrikeSplash", () => HitFan(6f, Push(Attack, Hold))),
        ("Quillon_ShockingRain", () => HitFan(9f, Push(Shoot, Hold))),
        ("DashStrike", () => HitFan(12f, Push(Special))), ("Quillon_ChainStrike", () => HitFan(12f, Mash(Special, 1.6f))),
        ("Quillon_ShockingGrenade", () => HitFan(10f, Push(Gadget))),
        ("Quillon_FatalityBike", () => HitFan(18f, UseUltimate())), ("Quillon_ShadowStrike", Lap),
        ("Quillon_ExtraShockTime", TimeShocked), ("Quillon_FastRecharge", Recharge));

    [Fact]
    public void He_starts_with_three_sparks_the_bike_and_a_leap_at_the_edge() => Play("Quillon's first moves", FirstMoves());

    [Fact]
    public void The_relay_goes_on_only_for_presses_and_never_to_the_same_enemy() => Play("Relay", Relay());

    [Fact]
    public void A_volley_takes_away_the_weapon_it_brought_but_not_one_that_was_held() => Play("Volley", Volley());

    [Fact]
    public void His_jump_needs_the_ground_and_on_a_wall_the_button_throws_him_off() => Play("Jumps", Jumps());

    [Fact]
    public void The_lap_reaches_a_gang_that_stands_in_a_row() => Play("A row", Row());

    [Fact]
    public void He_leaps_off_a_crane_s_jib_at_its_end_and_not_where_it_crosses_the_mast() => Play("Jib", RunOffJib());

    [Fact]
    public void He_runs_in_a_sprint_and_stands_on_both_feet_after_it() => Play("Sprint", Stop());

    [Fact]
    public void A_blow_zooms_in_a_sprint_too_and_the_view_never_jumps_back() => Play("Zoom", ZoomInPassing());

    private IEnumerable ZoomInPassing()
    {
        var camera = Runtime.Current.Cameras.Active!.Object.Require<ThirdPersonCamera>();
        Runtime.Current.Input.LeftStick = Vector2.UnitY;
        yield return Push(Sprint, 0.8f);
        Assert.InRange(Widening(), 8f, 20f);

        var (narrowest, last) = (float.MaxValue, View());
        Hero.Animator.Zoom(new ZoomSettings { Duration = 0.4f, Zoom = 1f, ZoomCurve = Curve.Linear((0f, 0f), (0.5f, 1f), (1f, 0f)) });
        for (var frame = 0; frame < 90; frame++, last = View())
        {
            Runtime.Current.Input.LeftStick = frame < 30 ? Vector2.UnitY : Vector2.Zero;
            yield return null;
            Assert.InRange(View() - last, -2f, 2f);
            narrowest = frame < 30 ? MathF.Min(narrowest, Widening()) : narrowest;
        }

        Assert.InRange(narrowest, 0f, 3f);
        Assert.Equal(0f, Widening(), 0.1f);

        float View() => camera.FreeLookCamera.FieldOfView;

        float Widening() => View() - camera.FOV;
    }

    private IEnumerable RunOffJib()
    {
        var crane = GameDriver.Plan.Props.First(static prop => prop.Kind == PropKind.Crane);
        var ahead = Vector3.Transform(-Maths.Forward, Maths.Euler(0f, crane.Heading, 0f));
        Player.Teleport(crane.Position + Maths.Up * (crane.Size + 1.15f) - ahead * 12f, ahead);
        yield return Seconds(0.8f);
        Runtime.Current.Input.LeftStick = Vector2.UnitY;
        yield return Until(() => Player.Skill != "", 3f);
        Assert.Equal(nameof(GromdarJumpSkill), Player.Skill);
        Assert.InRange(Vector3.Dot(Player.Position - crane.Position, ahead), 3f, 5f);
    }

    private IEnumerable Stop()
    {
        var runner = Hero.Animator.SkinTransform!.Require<Animator>();
        Runtime.Current.Input.LeftStick = Vector2.UnitY;
        yield return Push(Sprint, 0.35f);
        Assert.InRange(HigherFoot(), 0.4f, 1f);

        yield return Seconds(1.45f);
        Runtime.Current.Input.LeftStick = Vector2.Zero;
        yield return Seconds(2f);
        Assert.InRange(HigherFoot(), 0f, 0.25f);

        float HigherFoot() =>
            new[] { HumanBone.LeftFoot, HumanBone.RightFoot }.Max(foot => runner.GetBone(foot).Position.Y) - Player.Position.Y;
    }

    private IEnumerable Row()
    {
        Player.Service<ICharacterSkillService>().ObtainForFree(new SkillId("Quillon_FatalityBike"));
        Player.Service<ICharacterSkillService>().ObtainForFree(new SkillId("Quillon_ShadowStrike"));
        yield return Arena.Reset();
        IUnit[] row = [Thug(7f), Thug(9f), Thug(11f)];
        yield return Seconds(0.2f);
        yield return UseUltimate();
        Assert.Equal(nameof(ShadowStrikeSkill), Player.Skill);
        yield return Until(() => Player.Skill == "", 5f);
        yield return Seconds(1.5f);
        Assert.All(row, static enemy => Assert.True(Lost(enemy) > 60));
    }

    private IEnumerable Jumps()
    {
        var top = 0f;
        for (var i = 0; i < 30; i++)
        {
            yield return Push(Jump);
            top = MathF.Max(top, Player.Position.Y - Center.Y);
        }

        Assert.InRange(top, 3.5f, 5.5f);

        yield return Arena.Reset();
        var wall = GameDriver.Plan.Buildings.First(static house => house.Height > 60f).Volumes[0].Area;
        Player.Teleport(new Vector3(wall.Center.X, Center.Y + 0.3f, wall.MinZ - 2f), Maths.Forward);
        Runtime.Current.Input.LeftStick = Vector2.UnitY;
        yield return Until(() => Player.Position.Y > 10f, 5f);
        yield return Push(Jump);
        Assert.Equal(nameof(WallRunningJumpSkill), Player.Skill);
    }

    private IEnumerable Volley()
    {
        var prop = HeldProps.Create("Prop", Vector3.Zero, static () => new SceneObject("Prop"));
        var skill = Hero.CombatManager.ActiveSkills.Add(
            new MultipleShootSkillModel { Key = "Armed", WeaponForEquip = prop, ShootAnimations = [QuillonClips.Zap[0]] });
        foreach (var (isHeld, isCut) in new[] { (false, false), (false, true), (true, false) })
        {
            Hero.Weapons.EquipWeapon(isHeld ? prop : null);
            skill.Use(ButtonState.None);
            yield return Seconds(0.05f);
            Assert.Same(prop, Hero.Weapons.CurrentWeapon?.Preset);
            yield return Seconds(isCut ? 0f : 0.6f);
            skill.Interrupt();
            Assert.Equal((isCut ? SkillStatus.Failed : SkillStatus.Success, isHeld), (skill.Status, Hero.Weapons.IsEquipped));
        }
    }

    private IEnumerable Relay()
    {
        Player.Service<ICharacterSkillService>().ObtainForFree(new SkillId("DashStrike"));
        Player.Service<ICharacterSkillService>().ObtainForFree(new SkillId("Quillon_ChainStrike"));
        foreach (var (seconds, struck) in new[] { (0.1f, 1), (1.4f, 3) })
        {
            yield return Arena.Reset();
            IUnit[] gang = [Thug(6f), Thug(6f, right: 6f), Thug(12f), Thug(12f, right: 6f)];
            yield return Seconds(0.2f);
            yield return Mash(Special, seconds);
            yield return Until(() => Player.Skill == "", 3f);
            Assert.Equal(struck, gang.Count(static enemy => Lost(enemy) > 0));
        }
    }

    private IEnumerable FirstMoves()
    {
        IUnit[] gang = [Thug(9f), Thug(9f, right: 4f), Thug(9f, right: -4f)];
        yield return Seconds(0.2f);
        yield return Mash(Shoot, 0.9f);
        yield return Seconds(0.6f);
        Assert.All(gang, static enemy => Assert.True(Lost(enemy) > 0, "The sparks go to each in turn."));

        yield return Arena.Reset();
        yield return HitFan(5f, UseUltimate());
        Assert.True(Result > 150f && Hero.State.AttackPower.Value == 0f, $"The bike deals {Result}, and costs the focus.");

        yield return Arena.Reset();
        var roof = GameDriver.Plan.Buildings.Where(static house => house is { Volumes.Count: 1, Height: < 40f })
            .MaxBy(static house => house.Volumes[0].Area.Depth)!;
        Player.Teleport(roof.Volumes[0].Area.At(roof.Height + 0.2f), Maths.Forward);
        yield return Seconds(0.6f);
        Runtime.Current.Input.LeftStick = Vector2.UnitY;
        yield return Push(Sprint);
        yield return Until(() => Player.Skill == nameof(GromdarJumpSkill), 4f);
        Assert.Equal(nameof(GromdarJumpSkill), Player.Skill);
        yield return Seconds(0.7f);
        Assert.True(Player.Position.Y > roof.Height + 4f, $"He leaps to {Player.Position.Y} from {roof.Height}.");

        // Not out of a talk that begins as he pushes off.
        yield return Arena.Reset();
        Player.Teleport(roof.Volumes[0].Area.At(roof.Height + 0.2f), Maths.Forward);
        yield return Seconds(0.6f);
        Runtime.Current.Input.LeftStick = Vector2.UnitY;
        yield return Push(Sprint);
        yield return Until(() => Player.Skill == nameof(GromdarJumpSkill), 4f);
        Hero.Input.EnableInput(false);
        yield return Seconds(0.7f);
        Assert.True(Player.Position.Y < roof.Height + 1f, "He leaps out of a talk.");
        Hero.Input.EnableInput(true);
    }

    /// <summary>Counts the enemies that are badly hurt.</summary>
    private IEnumerable Lap()
    {
        IUnit[] ring = [Thug(9f), Thug(0f, right: 9f), Thug(-9f), Thug(0f, right: -9f)];
        yield return Seconds(0.2f);
        yield return UseUltimate();
        yield return Until(() => Player.Skill == "", 5f);
        yield return Seconds(1.5f);
        Result = ring.Count(static enemy => Lost(enemy) > 60);
        Assert.Equal((1f, 0f), (Runtime.Current.Clock.TimeScale, Hero.State.AttackPower.Value));
    }

    private IEnumerable TimeShocked()
    {
        var enemy = Thug(6f);
        yield return Seconds(0.2f);
        yield return Push(Shoot);
        for (var frame = 0; frame < 150; frame++)
        {
            Result += UnitUtils.HasAttribute(enemy, UnitAttributesUtility.Stunned) ? 1f : 0f;
            yield return null;
        }

        Assert.True(Result > 30f, "A spark stuns without the upgrade too.");
    }

    private IEnumerable Recharge()
    {
        yield return Push(Gadget);
        yield return Seconds(1f);
        Result = Hero.CombatManager.ActiveSkills.Get(nameof(ThrowGrenadeSkill))!.GetCurrentCharges();
    }
}
