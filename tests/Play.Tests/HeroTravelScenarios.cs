using System.Collections;
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Play.Tests.Skills;
using Skyline.Skills.Combat.Rockets;
using Skyline.Skills.Traversal.Leaping;
using Skyline.TestSupport;
using Skyline.Utilities.Geometry;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests;

/// <summary>What the heroes who hover and leap can do in the city, by gamepad.</summary>
public sealed class HeroTravelScenarios
{
    private const PadButton Jump = PadButton.South;
    private const PadButton Sink = PadButton.LeftTrigger;

    private readonly GameDriver _player = new();
    private readonly SkillArena _arena;
    private readonly GamepadBot _bot;

    public HeroTravelScenarios()
    {
        _arena = new SkillArena(_player);
        _bot = new GamepadBot(_player, new Random(1));
    }

    public static TheoryData<string> Heroes => ["Tolvark", "Gromdar"];

    private static InputSystem Input => Runtime.Current.Input;

    private float Height => _player.Position.Y - Center.Y;

    [Theory]
    [MemberData(nameof(Heroes))]
    [Trait("Length", "Long")]
    public void He_crosses_both_districts_reaches_a_high_roof_leaves_the_canal_and_beats_a_gang(string hero) => Play(hero, Tour());

    [Fact]
    public void Tolvark_hops_on_a_tap_and_hovers_on_a_hold_until_he_sinks_to_the_ground() => Play("Tolvark", Hover());

    [Fact]
    public void Tolvarks_jets_go_out_when_he_is_beaten_in_the_air() => Play("Tolvark", FallBeaten());

    [Theory]
    [InlineData("Gromdar")]
    [InlineData("Quillon")]
    public void A_leap_out_of_a_run_goes_on_as_fast_in_every_frame(string hero) => Play(hero, LeapFromRun());

    [Fact]
    public void Gromdar_leaps_as_high_as_he_charged_and_a_wall_holds_him_only_for_a_while() => Play("Gromdar", Leap());

    [Theory]
    [InlineData("Velkar")]
    [InlineData("Gromdar")]
    [InlineData("Valdric")]
    public void Nothing_that_stands_out_from_a_landmark_holds_up_whoever_climbs_it(string hero) => Play(hero, ClimbLandmarks());

    [Theory]
    [MemberData(nameof(Heroes))]
    public void Changing_heroes_in_mid_air_is_safe_both_ways(string hero) => Play(hero, ChangeInAir(hero));

    /// <summary>A cornice, a gallery, the beam that a post carries, and a jib.</summary>
    private IEnumerable ClimbLandmarks()
    {
        foreach (var (kind, start, way, top) in new (PropKind, Vector3, Vector3, float)[]
        {
            (PropKind.ClockTower, new(0f, 0f, -8f), Maths.Forward, 27f), (PropKind.Lighthouse, new(0f, 0f, -8f), Maths.Forward, 22f),
            (PropKind.Gate, new(4f, 0f, 0f), Maths.Right, 9f), (PropKind.Crane, new(0f, 0f, 6f), -Maths.Forward, 66f),
        })
        {
            var landmark = GameDriver.Plan.Props.Last(prop => prop.Kind == kind);
            var turn = Maths.Euler(0f, landmark.Heading, 0f);
            _player.Teleport(landmark.Position + Vector3.Transform(start, turn), Vector3.Transform(way, turn));
            yield return Seconds(0.3f);
            Input.LeftStick = Vector2.UnitY;
            yield return _player.HeroName == "Gromdar" ? Push(Jump, 0.5f) : Seconds(0f);
            yield return Until(() => Height > top, 16f);
            Assert.True(Height > top, $"After 16 s he is {Height} m up the {kind}, {_player.State}.");
            GamepadBot.LetGo();
            yield return _arena.Reset();
        }
    }

    private static IEnumerable Await(IEnumerator routine)
    {
        var running = Runtime.Current.Coroutines.Start(routine);
        yield return Until(() => running.State != CoroutineState.Running, 300f);
    }

    private void Play(string hero, IEnumerable script) =>
        _player.Begin(hero).Until("it is played", Run(new[] { _arena.Become(hero), _arena.Reset(), script }), within: 600).Run();

    private IEnumerable Tour()
    {
        foreach (var position in new[] { new Vector2(-450f, -300f), new Vector2(450f, 300f) })
        {
            yield return Cross(position);
        }

        var tower = GameDriver.Plan.Buildings.Where(static house => house.Height > 90f).MinBy(static house => house.Height)!;
        var roof = tower.Volumes[^1].Area.Center;
        yield return _arena.Reset();
        yield return Cross(roof);
        Assert.True(Height > tower.Height - 12f, $"He got {Height} m up a house of {tower.Height} m.");

        _player.Teleport(new Vector3(180f, CityPlan.WaterHeight - 0.3f, 0f), Vector3.UnitZ);
        yield return Seconds(0.2f);
        yield return Until(() => _player is { Skill: "", State: "Grounded" }, 10f);
        Assert.Contains(GameDriver.Plan.Land, land => land.DistanceTo(_player.Position.ToHorizontalVector2()) < CityPlan.ShoreWidth * 1.5f);

        yield return _arena.Reset();
        var gang = _player.SpawnGang(Center, ThugDefinition.Blue, ThugDefinition.Red, JockDefinition.City, SwatDefinition.Id);
        yield return Await(_bot.Fight());
        Assert.All(gang, static enemy => Assert.True(!enemy.IsExist || enemy.State.Health.Value <= 0));
        Assert.False(_player.IsHeroDead);
    }

    /// <summary>In a straight line, over whatever stands in the way, with the jump button down.</summary>
    private IEnumerable Cross(Vector2 goal)
    {
        Vector2 Way() => goal - _player.Position.ToHorizontalVector2();
        for (var tries = 0; tries < 6 && Way().Length() > 6f; tries++)
        {
            yield return Await(_bot.GoTo(goal, within: 30f, swings: true));
            yield return Await(_bot.GoTo(goal, within: 5f, swings: _player.HeroName == "Tolvark"));
        }

        GamepadBot.LetGo();
        Assert.True(Way().Length() <= 6f, $"He is {_player.State} at {_player.Position}, not at {goal}.");
        Input.Set(Sink, true);
        yield return Until(() => _player.State == "Grounded", 120f);
        GamepadBot.LetGo();
    }

    private IEnumerable Hover()
    {
        yield return Push(Jump);
        yield return Seconds(0.4f);
        Assert.InRange(Height, 1.5f, 3.5f);
        yield return Seconds(1f);
        Assert.Equal("Grounded", _player.State);

        yield return Push(Jump, 1.2f);
        yield return Seconds(1f);
        var height = Height;
        Input.Set(Sink, true);
        yield return Push(Jump, 1f);
        Assert.InRange(height, 8f, 25f);
        Assert.Equal(("FloatInAir", true), (_player.State, MathF.Abs(Height - height) < 0.5f));
        Input.Set(Sink, false);

        Input.LeftStick = Vector2.UnitY;
        yield return Seconds(1.5f);
        yield return Push(PadButton.RightTrigger);
        yield return Seconds(0.2f);
        Assert.Equal(nameof(RocketShootSkill), _player.Skill);
        Assert.InRange(_player.Hero.Body.HorizontalVelocity.Length(), 23f, 24.1f);
        Assert.InRange(Height, height - 1f, height + 1f);

        Input.LeftStick = Vector2.Zero;
        yield return Push(Sink, 3f);
        Assert.Equal(("Grounded", false), (_player.State, _player.Hero.State.FloatInAir));
    }

    private IEnumerable FallBeaten()
    {
        yield return Push(Jump, 0.8f);
        Assert.Equal("FloatInAir", _player.State);
        var hit = ComboHits.Light(0, 8000f, 0);
        hit.TemporaryData.Inflictor = _arena.Spawn(ThugDefinition.Blue, ahead: 3f);
        _player.Hero.CombatManager.TakeHit(hit);
        yield return Seconds(1.6f);
        Assert.Equal(("Dead", false, true), (_player.State, _player.Hero.State.FloatInAir, Height < 1f));
    }

    private IEnumerable Leap()
    {
        foreach (var (held, expected) in new[] { (0.05f, 9f), (0.4f, 12f), (1f, 26f) })
        {
            var top = 0f;
            yield return Push(Jump, held);
            yield return Seconds(0.3f);
            yield return Until(() => (top = MathF.Max(top, Height)) > 1f && _player.State == "Grounded", 5f);
            Assert.InRange(top, expected - 1.5f, expected + 1.5f);
        }

        var wall = GameDriver.Plan.Buildings.First(static house => house.Height > 60f).Volumes[0].Area;
        _player.Teleport(new Vector3(wall.Center.X, 8f, wall.MinZ - 0.8f), Vector3.UnitZ);
        _player.Hero.Body.Move(Vector3.UnitY * 0.01f);
        yield return Seconds(1.5f);
        Assert.Equal((nameof(WallHangingSkill), true), (_player.Skill, Height > 6f));
        yield return Seconds(3.5f);
        Assert.Equal("Grounded", _player.State);

        // Out of the player's hands he holds on, whatever the stick said last, and comes down.
        Input.LeftStick = Vector2.UnitY;
        yield return Push(Jump);
        yield return Until(() => _player.Skill == nameof(WallHangingSkill), 3f);
        _player.Hero.Input.EnableInput(false);
        yield return Seconds(1.5f);
        Assert.Equal(nameof(WallHangingSkill), _player.Skill);
        yield return Seconds(3f);
        Assert.True(Height < 1f);
    }

    private IEnumerable LeapFromRun()
    {
        Input.LeftStick = Vector2.UnitY;
        yield return Seconds(2f);
        var speed = _player.Hero.Body.HorizontalVelocity.Length();
        Input.Set(Jump, true);
        yield return Seconds(0.1f);
        Input.Set(Jump, false);
        for (var time = 0f; time < 0.9f; time += Runtime.Current.Clock.FrameTime)
        {
            var before = _player.Position;
            yield return null;
            var pace = (_player.Position - before).Flat().Length() / Runtime.Current.Clock.FrameTime;
            Assert.InRange(pace, speed * 0.8f, speed * 1.2f);
        }

        Assert.Equal("FreeFall", _player.State);
    }

    private IEnumerable ChangeInAir(string hero)
    {
        foreach (var delay in new[] { 0f, 0.3f, 1f })
        {
            yield return Push(Jump, 0.6f);
            yield return Seconds(delay);
            yield return _arena.Become("Velkar");
            yield return Seconds(0.2f);
            yield return _arena.Become(hero);
            Input.Set(Sink, true);
            yield return Until(() => _player is { Skill: "", State: "Grounded" }, 8f);
            Input.Set(Sink, false);
            Assert.Equal(("Grounded", true), (_player.State, Height < 1f));
        }
    }
}
