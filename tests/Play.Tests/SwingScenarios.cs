using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.City.Ambience;
using Skyline.Content.City.Planning;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests;

/// <summary>Swinging through the city, played by keys and mouse in the real game.</summary>
public sealed class SwingScenarios
{
    private readonly GameDriver _player = new();

    private static IEnumerable<StreetLine> Avenues =>
        StreetLine.Find(GameDriver.Plan, 6).Where(static line => line.Sections[0].Profile == StreetProfile.Avenue);

    private Vector3 Velocity => _player.Hero.Body.Velocity;

    private bool IsPlayingAction => _player.Hero.Animator.SkinTransform!.Require<Animator>().IsPlayingAction;

    private IWebPositionProvider Anchors => _player.Service<IWebPositionProvider>();

    private bool IsLedgeInSight =>
        Anchors is { HasZipPoint: true, CurrentZipPoint.Handle: { } handle } && StreetLine.IsOnRoof(handle.Position);

    [Fact]
    public void A_jump_two_swings_a_release_and_a_zip_to_a_perch()
    {
        var street = Avenues.First(static avenue => LedgesOf(avenue).Any());
        var aside = Vector3.Transform(street.Direction.ToVector3(), Maths.Euler(0f, -15f, 0f));
        var watch = new SwingRecorder(_player);
        var ledge = LedgesOf(street).First();
        var ear = new RecordingSoundDevice();
        Stage.Play(SetOut("To a perch", street)
            .Do("listen", () => Runtime.Current.Audio.Device = ear)
            .Until("the feet leave the street", () => _player.Position.Y > 1f, within: 0.25)
            .Wait(0.3)
            .Screenshot("1 jump")
            .Until("the first strand holds", () => watch.Sample() == 1, within: 0.7)
            .Expect("from the top of the jump", () => _player.Position.Y is > 3.5f and < 4.5f)
            .Wait(0.5)
            .Screenshot("2 first swing")
            .Until("he is thrown on", () => _player.State == "FreeFall", within: 1.5)
            .Wait(0.3)
            .Screenshot("3 between the swings")
            .Until("the second strand holds", () => watch.Sample() == 2, within: 1)
            .Expect("in the other hand", () => watch.Swings[0].Hand != watch.Swings[1].Hand)
            .Always("he looks aside as he swings", 0.3, () => _player.LookAlong(aside))
            .Screenshot("4 second swing")
            .Until("he passes the hold", () => _player.LookAlong(aside) && IsPast(watch.Swings[1].Hold), within: 1.5)
            .Expect("he still hangs on it", () => _player.State == "Empty")
            .Do("let go", () => GameDriver.Release(Key.Space, Key.W))
            .Wait(0.1)
            .Expect("he is thrown up and on", () => Velocity.Y > 5f && Velocity.Length() > 25f)
            .Expect("to where he looks", () => Maths.Angle(Velocity.Flat(), aside) < 5f)
            .Expect("after about four seconds", () => _player.Seconds is > 3f and < 5f)
            .Expect("most of a block down the street", () => street.Locate(_player.Position).Along is > 60f and < 120f)
            .Screenshot("5 release")
            .Until("a roof's edge is in sight", () => _player.LookAt(ledge) && IsLedgeInSight, within: 1.5)
            .Do("zip", () =>
            {
                ledge = Anchors.CurrentZipPoint.Point;
                GameDriver.Press(Key.E);
            })
            .Wait(0.05)
            .Do("let go of the key", () => GameDriver.Release(Key.E))
            .Always("he doesn't stop in the air for the shot", 0.15, () => _player.Skill == "WebZipSkill" && Velocity.Length() > 8f)
            .Screenshot("6 zip")
            .Until("he perches", () => _player.State == "SittingOnPillar", within: 1.8)
            .Always("on the ledge", 0.8, () => _player.State == "SittingOnPillar" && Vector3.Distance(_player.Position, ledge) < 0.3f)
            .Screenshot("7 perch"));
        string[] strand = [Sounds.StrandShot, Sounds.StrandHold, Sounds.Whoosh];
        string[] city = [AmbientSounds.CarsPassing, AmbientSounds.WavesLapping, AmbientSounds.MarketBell, AmbientSounds.RoofWind];
        var heard = ear.Heard.Where(sound => !city.Contains(sound));
        Assert.Equal(["StreetTheme", Sounds.Jump, .. strand, .. strand, .. strand, Sounds.Land], heard);
    }

    /// <summary>Each flight begins on a roof of the block before the five.</summary>
    [Fact]
    public void One_key_carries_the_hero_over_five_blocks_in_twenty_streets_of_both_districts()
    {
        const int streetsInADistrict = 10;
        var flights = new List<SwingAutopilot>();
        var lines = new List<StreetLine>();
        var scenario = _player.Begin("Twenty streets").Do("choose the streets", () =>
        {
            var all = StreetLine.Find(GameDriver.Plan, 6).Where(static line => line.FindEdge() is not null);
            lines.AddRange(StreetLine.TenOfEachDistrict(all));
            Assert.Equal(2 * streetsInADistrict, lines.Distinct().Count());
        });
        foreach (var i in Enumerable.Range(0, 2 * streetsInADistrict))
        {
            _player.Stand(scenario, () => lines[i].FindEdge()!.Value, () => lines[i].Direction.ToVector3());
            Fly(scenario, flights, () => [lines[i].Start, lines[i].End]);
        }

        Stage.Play(scenario);
        Assert.All(flights, static flight => Assert.True(flight is { Touched: null, Lowest: > 5f }, $"{flight}"));
        Assert.All(flights, static flight => Assert.InRange(flight.Distance / flight.Seconds, 24f, 42f));
        Assert.InRange(flights.Sum(static flight => flight.Seconds) / flights.Sum(static flight => flight.Swings.Count), 1.8f, 3f);
        var changes = flights.SelectMany(static flight => flight.Swings.Zip(flight.Swings.Skip(1)));
        Assert.InRange(changes.Average(static pair => pair.First.Hand != pair.Second.Hand ? 1f : 0f), 0.85f, 1f);
        foreach (var district in flights.Chunk(streetsInADistrict))
        {
            var swings = district.SelectMany(static flight => flight.Swings);
            Assert.InRange(swings.Average(static swing => swing.IsOnSolid ? 1f : 0f), 0.8f, 1f);
        }
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void From_the_street_speed_builds_swing_by_swing_and_lasts_around_a_corner(int framesASecond)
    {
        var street = Avenues.First();
        var corner = street.Sections[3].To;
        var side = corner.Arms.First(arm => arm.From == corner && arm.Direction != street.Direction);
        var flights = new List<SwingAutopilot>();
        var scenario = _player.Stand(_player.Begin("Around a corner"), () => street.Start.ToVector3(), () => street.Direction.ToVector3());
        Fly(scenario, flights, () => [street.Start, corner.Position, side.To.Position]).Play(1f / framesASecond);

        var flight = flights[0];
        Assert.True(flight is { Touched: null, Lowest: > 3.5f, Stalls: 0 }, $"{flight}");
        var speeds = flight.Swings.Select(static swing => swing.Speed).ToList();
        Assert.True(speeds[0] < speeds[1] && speeds[1] < speeds[2] && speeds[0] + 8f < speeds[3], string.Join(", ", speeds));
    }

    [Fact]
    public void After_a_dodge_in_the_air_the_held_key_swings_on()
    {
        var watch = new SwingRecorder(_player);
        Stage.Play(SetOut("A dodge between two swings", Avenues.First())
            .Until("he has swung twice", () => watch.Sample() == 2 && _player.State == "FreeFall", within: 6)
            .Do("dodge", () => GameDriver.Press(Key.LeftShift))
            .Until("he dodges", () => _player.Skill == "EvadeSkill", within: 0.1)
            .Until("the next strand holds", () => watch.Sample() == 3, within: 1.3)
            .Expect("high above the street", () => _player.Position.Y > 6f));
    }

    [Fact]
    public void The_strand_that_catches_a_long_fall_holds()
    {
        var street = Avenues.First();
        Stage.Play(_player.Begin("A long fall")
            .Do("fly on from high above", () =>
            {
                _player.Teleport(street.Start.ToVector3() + Maths.Up * 80f, street.Direction.ToVector3());
                _player.Hero.Body.Move(Maths.Up * 0.01f);
                _player.Hero.Body.Velocity = street.Direction.ToVector3() * 37f;
                GameDriver.Press(Key.W);
            })
            .Until("he falls fast", () => Velocity.Y < -45f, within: 3)
            .Do("swing", () => GameDriver.Press(Key.Space))
            .Until("a strand catches him", () => _player.State == "Empty", within: 0.3)
            .Always("he hangs on it", 0.3, () => _player.State == "Empty"));
    }

    /// <summary>Low swings from the first crossing behind it meet its beam.</summary>
    [Fact]
    public void No_gate_of_the_old_town_holds_up_a_swing()
    {
        var flights = new List<SwingAutopilot>();
        var scenario = _player.Begin("Gates");
        foreach (var street in GameDriver.Plan.Streets.Where(static street => street is { IsAlongX: true, IsBridge: false }
            && GameDriver.Plan.Props.Any(prop => prop.Kind == PropKind.Gate
                && Vector2.Distance(prop.Position.ToHorizontalVector2(), street.From.Position) < 30f)))
        {
            _player.Stand(scenario, () => street.To.Position.ToVector3(), () => -street.Direction.ToVector3());
            Fly(scenario, flights, () => [street.To.Position, street.From.Position]);
        }

        scenario.Run();
        Assert.NotEmpty(flights);
        Assert.All(flights, static flight => Assert.True(flight.Seconds < 8f, $"{flight}"));
    }

    /// <summary>Such as by a car that drives below him.</summary>
    [Fact]
    public void Who_is_caught_in_the_middle_of_a_jump_stands_on_his_feet()
    {
        Stage.Play(SetOut("A jump cut short", Avenues.First())
            .Wait(0.1)
            .Do("let go", () => GameDriver.Release(Key.Space, Key.W))
            .Wait(0.3)
            .Expect("he jumps", () => IsPlayingAction)
            .Do("a roof comes below him", () =>
            {
                var size = new Vector3(4f, 1f, 8f);
                var roof = Runtime.Current.Scenes.Add(new SceneObject("Roof")
                {
                    Layer = Runtime.Current.Physics.Layers[WorldLayers.Car], Position = _player.Position - Maths.Up * (size.Y * 0.5f + 0.05f),
                });
                roof.Add(new BoxCollider { Size = size });
            })
            .Until("he stands", () => _player.State == "Grounded" && _player.Skill == "", within: 0.5)
            .Expect("no longer in the pose of the jump", () => !IsPlayingAction));
    }

    /// <summary>A new player looks a little aside, and sooner or later meets the houses.</summary>
    [Fact]
    public void Who_brushes_a_wall_goes_on_down_the_street_as_fast_and_swings_on_at_one_press()
    {
        var street = Avenues.First(static avenue => !avenue.Sections[0].IsAlongX);
        var aside = Vector3.Transform(street.Direction.ToVector3(), Maths.Euler(0f, 13f, 0f));
        var watch = new SwingRecorder(_player);
        var swings = 0;
        Stage.Play(_player.Stand(_player.Begin("A brushed wall"), () => street.Start.ToVector3(), () => aside)
            .Do("hold the swing key and run ahead", () => GameDriver.Press(Key.W, Key.Space))
            .Until("he runs along the wall", () => (swings = watch.Sample()) > 0 && _player.State == "WallRunning", within: 10)
            .Always("about as fast as he swings", 0.7, () => SpeedAlong(street) > 20f)
            .Do("let go", () => GameDriver.Release(Key.Space))
            .Wait(0.1)
            .Do("press again", () => GameDriver.Press(Key.Space))
            .Until("the next strand holds", () => watch.Sample() > swings, within: 1.2)
            .Expect("down the street", () => SpeedAlong(street) > 15f));
    }

    private float SpeedAlong(StreetLine street) => Vector3.Dot(Velocity, street.Direction.ToVector3());

    private bool IsPast(Vector3 hold) => Vector3.Dot(hold - _player.Position, Velocity.Flat()) < 0f;

    /// <summary>At the street, about as far and as high as two swings carry.</summary>
    private static IEnumerable<Vector3> LedgesOf(StreetLine street) => GameDriver.Plan.Anchors.Where(anchor =>
        anchor.Y is > 12f and < 32f && street.Locate(anchor) is { Along: > 130f and < 160f } place
        && MathF.Abs(place.Aside) < street.HalfWidth + 2f && StreetLine.IsOnRoof(anchor));

    private Scenario SetOut(string name, StreetLine street) =>
        _player.Stand(_player.Begin(name), () => street.Start.ToVector3(), () => street.Direction.ToVector3())
            .Do("hold the swing key and run ahead", () =>
            {
                GameDriver.Press(Key.W, Key.Space);
                _player.StartWatch();
            });

    private Scenario Fly(Scenario scenario, List<SwingAutopilot> flights, Func<Vector2[]> way) => scenario
        .Do("hold the swing key and run ahead", () =>
        {
            flights.Add(new SwingAutopilot(_player, way()));
            GameDriver.Press(Key.W, Key.Space);
        })
        .Until("he arrives", () => flights[^1].Steer(), within: 30)
        .Do("let go", () => GameDriver.Release(Key.W, Key.Space));
}
