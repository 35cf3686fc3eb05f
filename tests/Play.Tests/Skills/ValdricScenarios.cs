using System.Collections;
using System.Numerics;
using Skyline.Combat.LongAttacks;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Generator;
using Skyline.Content.Enemies.Swat;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Skills;
using Skyline.Presentation.Animation;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Utilities.Geometry;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Plays Valdric's tree, his first moves and his flight by gamepad.</summary>
[Trait("Length", "Long")]
public sealed class ValdricScenarios() : SkillTreeScenarios("Valdric")
{
    private static InputSystem Input => Runtime.Current.Input;

    private bool HasShield => Hero.Animator.GetElementContainer(AvatarMeshElement.Shield)!.Element.IsActive;

    private bool HasWings => Hero.Animator.GetElementContainer(AvatarMeshElement.Glider)!.Element.IsActive;

    [Fact]
    public void Each_skill_has_its_effect_once_it_is_bought() => Play(
        "Valdric's skills",
        ("ValdricDashEscape", Rise), ("ValdricAccelerator", Accelerate), ("ValdricPowerSplash", () => HitFan(2f, Push(Attack, Hold))),
        ("ValdricThrowShield", () => Throw(Push(Shoot, Hold))), ("ValdricBouncingShield", () => Throw(Push(Special, Hold))),
        ("ValdricStormHammer", Storm), ("ValdricStormSpreader", () => HitFan(8f, Push(Gadget))),
        ("ValdricGrandFatality", () => HitFan(5f, UseUltimate())));

    [Fact]
    public void He_starts_with_three_shields_the_frost_ray_and_a_finisher() => Play("Valdric's first moves", FirstMoves());

    [Fact]
    public void He_glides_down_a_street_turns_dives_for_speed_and_lands_upright() => Play("Wing flight", Flight());

    [Fact]
    public void His_button_pressed_in_a_dodge_off_a_roof_opens_his_wings() => Play("Off a roof", DodgeOffRoof("ValdricFlight"));

    [Fact]
    public void A_blow_in_the_air_brings_him_down_where_he_fights() => Play("Struck in the air", StruckInAir());

    [Fact]
    public void The_bouncing_shield_swings_between_two_enemies_until_it_is_called_back() => Play("Bounces", Bounces());

    private IEnumerable Bounces()
    {
        Player.Service<ICharacterSkillService>().ObtainForFree(new SkillId("ValdricBouncingShield"));
        foreach (var (isCalledBack, expected) in new[] { (false, "ABABAB"), (true, "AB") })
        {
            yield return Arena.Reset();
            var hits = "";
            Thug(8f).Events.Subscribe<TakeDamageSignal>(_ => hits += "A");
            Thug(10f, right: 8f).Events.Subscribe<TakeDamageSignal>(_ => hits += "B");
            yield return Seconds(0.2f);
            yield return Push(Special, 0.4f);
            yield return isCalledBack ? Push(Special) : Seconds(0.1f);
            yield return Until(() => Player.Skill == "", 6f);
            Assert.Equal(expected, hits);
        }
    }

    private IEnumerable FirstMoves()
    {
        IUnit[] gang = [Thug(9f), Thug(3f, right: 9f), Thug(8f, right: -5f)];
        yield return Seconds(0.2f);
        yield return Mash(Shoot, 1.1f);
        Assert.False(HasShield);
        yield return Until(() => Player.Skill == "", 3f);
        Assert.All(gang, static enemy => Assert.True(Lost(enemy) > 0, "A shield goes to each in turn, straight or in a curve."));
        Assert.True(HasShield);

        yield return Arena.Reset();
        _ = Thug(1.5f);
        yield return Seconds(0.2f);
        var farthest = 0f;
        yield return Push(Shoot);
        yield return Until(
            () =>
            {
                var shield = Runtime.Current.Scenes.Find<ObjectLongAttack>()?.Object.Position ?? Player.Position;
                farthest = MathF.Max(farthest, Vector3.Distance(Player.Position, shield));
                return false;
            },
            1f);
        Assert.True(farthest is > 1f and < 3f, $"Thrown at somebody right before him, the shield flies {farthest} m away.");

        yield return Arena.Reset();
        var swat = Arena.Spawn(SwatDefinition.Id, ahead: 12f);
        yield return Seconds(0.2f);
        yield return Push(Special);
        yield return Seconds(0.6f);
        Assert.True(Lost(swat) > 0 && UnitUtils.HasAttribute(swat, UnitAttributesUtility.Stunned), "The ray freezes past a shield.");

        yield return Arena.Reset();
        yield return HitFan(5f, UseUltimate());
        Assert.True(Result > 150f, $"The finisher deals {Result}.");
    }

    private IEnumerable Flight()
    {
        Input.LeftStick = Vector2.UnitY;
        yield return Push(Jump);
        yield return Until(() => Player.State == "ValdricFlight", 1.5f);
        yield return Seconds(0.1f);
        Assert.True(HasWings);
        yield return Until(() => Player.State != "ValdricFlight", 15f);
        Assert.True(Vector3.Distance(Center, Player.Position) > 70f, $"One leap carries him from {Center} to {Player.Position}.");
        yield return Until(() => Player.State == "Grounded", 1f);
        Assert.Equal(("Grounded", false), (Player.State, HasWings));
        Assert.True(Hero.Body.Transform!.Up.Y > 0.999f);

        yield return GlideFrom(height: 220f);
        var cruise = Hero.Body.Velocity.Length();
        Input.LeftStick = Vector2.UnitX;
        yield return Seconds(0.25f);
        Assert.True(Hero.Body.Forward.X > 0.2f && Hero.Body.Transform!.Right.Y < -0.2f, "He banks into a right turn.");
        Input.LeftStick = -Vector2.UnitY;
        yield return Seconds(1.5f);
        Assert.True(Hero.Body.Velocity.Length() > 1.4f * cruise, $"A dive takes him from {cruise} to {Hero.Body.Velocity.Length()}.");
        Input.LeftStick = Vector2.UnitY;
        yield return Seconds(1.2f);
        Assert.True(Hero.Body.Velocity.Y > 2f, $"Pulling out, he climbs at {Hero.Body.Velocity.Y}.");
        Input.LeftStick = Vector2.Zero;
        yield return Seconds(1f);
        var height = Player.Position.Y;
        yield return Seconds(2f);
        Assert.True(height - Player.Position.Y < 6f, $"With the stick at rest, he sinks from {height} to {Player.Position.Y}.");

        yield return GlideFrom(height: 150f);
        yield return PullBack(1f);
        var dive = Result;
        yield return GlideFrom(height: 150f);
        yield return PullBack(0.5f);
        Assert.True(Result > 3f && Result < 0.6f * dive, $"Half a pull costs {Result} of a dive's {dive} metres.");
        foreach (var pull in new[] { 0.36f, 0.38f, 0.3825f, 0.4f })
        {
            Input.LeftStick = Vector2.Zero;
            yield return Seconds(1f);
            var heading = Hero.Body.Forward.Flat();
            Input.LeftStick = new Vector2(0.05f, -pull);
            yield return Seconds(0.8f);
            Assert.InRange(Maths.Angle(heading, Hero.Body.Forward.Flat()), 0f, 25f);
        }

        var wall = MovementScenarios.FindHouse(40f, 60f).Volumes[0].Area;
        foreach (var exit in new[] { Jump, PadButton.East })
        {
            yield return GlideFrom(height: 35f, new Vector3(wall.Center.X, 0f, wall.MinZ - 25f));
            Input.LeftStick = -Vector2.UnitY;
            yield return Until(() => Player.State == "WallRunning", 1.5f);
            Input.LeftStick = Vector2.UnitY;
            yield return Seconds(0.5f);
            Input.LeftStick = Vector2.Zero;
            yield return Push(exit);
            yield return Seconds(0.8f);
            Assert.Equal(("ValdricFlight", false), (Player.State, Hero.Animator.SkinTransform!.Require<Animator>().IsPlayingAction));
            Assert.True(wall.MinZ - Player.Position.Z > 10f, $"{exit} leads him {wall.MinZ - Player.Position.Z} m off the wall.");
        }
    }

    private IEnumerable PullBack(float share)
    {
        Input.LeftStick = Vector2.Zero;
        yield return Seconds(1.5f);
        var height = Player.Position.Y;
        Input.LeftStick = -Vector2.UnitY * share;
        yield return Seconds(0.8f);
        Result = height - Player.Position.Y;
    }

    private IEnumerable StruckInAir()
    {
        foreach (var height in new[] { 1.5f, 3f, 5f })
        {
            yield return Arena.Reset();
            var blow = ComboHits.Light(0, 1f, 0);
            blow.TemporaryData.Inflictor = Thug(3f);
            blow.TemporaryData.Priority = int.MaxValue;
            Player.Teleport(Center + Maths.Up * height, Maths.Forward);
            Hero.Body.Move(Maths.Up * 0.01f);
            Hero.CombatManager.TakeHit(blow);
            yield return Seconds(0.1f);
            yield return Until(() => Player.State == "Grounded", 3f);
            var way = (Player.Position - Center).Flat().Length();
            Assert.True(Player.State == "Grounded" && way < 3f, $"Struck {height} m up, he is {way} m away, {Player.State}.");
        }
    }

    private IEnumerable GlideFrom(float height, Vector3? ground = null)
    {
        Player.Teleport((ground ?? Center) + Maths.Up * height, Maths.Forward);
        Input.LeftStick = Vector2.UnitY;
        yield return Seconds(0.2f);
        yield return Push(Jump);
        yield return Seconds(0.5f);
        Assert.Equal("ValdricFlight", Player.State);
    }

    private IEnumerable Rise()
    {
        yield return Push(Sprint);
        yield return Seconds(0.7f);
        Result = Player.Position.Y - Center.Y > 10f ? 1f : 0f;
    }

    private IEnumerable Accelerate()
    {
        yield return GlideFrom(height: 10f);
        yield return Push(Sprint);
        yield return Seconds(0.8f);
        Result = Hero.Body.Velocity.Length();
        Input.LeftStick = Vector2.Zero;
    }

    /// <summary>One enemy hides behind another, and one has no skeleton for the effects to hold on to.</summary>
    private IEnumerable Storm()
    {
        var struck = new HashSet<IUnit>();
        IUnit[] gang = [Thug(3f), Thug(5f), Arena.Spawn(GeneratorDefinition.Id, ahead: 0f, right: 4f)];
        Array.ForEach(gang, enemy => enemy.Events.Subscribe<TakeDamageSignal>(_ => struck.Add(enemy)));
        yield return Seconds(0.2f);
        yield return Push(Gadget);
        yield return Until(() => Player.Skill == "", 5f);
        Result = struck.Count == gang.Length ? 1f : 0f;
    }

    private IEnumerable Throw(IEnumerable input)
    {
        yield return HitFan(10f, input);
        Assert.True(HasShield, "The shield is back on his arm.");
    }
}
