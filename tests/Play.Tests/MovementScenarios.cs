using System.Collections;
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Movement.Anchors;
using Skyline.Play.Tests.Skills;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests;

/// <summary>The ways through the city, played by keys in the real game.</summary>
public sealed class MovementScenarios
{
    private readonly GameDriver _player = new();

    private float Speed => _player.Hero.Body.HorizontalVelocity.Length();

    [Fact]
    public void From_the_street_up_a_house_and_onto_its_roof()
    {
        var house = FindHouse(40f, 60f);
        var wall = FrontOf(house);
        var last = Vector3.Zero;
        Stage.Play(_player.Begin("Up a house")
            .Do("stand before a house", () => _player.Teleport(new Vector3(wall.X, 0f, wall.Y - 8f), Vector3.UnitZ))
            .Wait(0.5)
            .Do("run", () => GameDriver.Press(Key.W))
            .Until("he runs up the wall", () => _player.State == "WallRunning", within: 2)
            .Expect("moving leaves no garbage", () => GameDriver.MeasureGarbage(_player.Hero.Movement.OnUpdate) == 0)
            .Do("watch", () => last = _player.Position)
            .Always("he goes on", 1.5, IsGoingOn)
            .Screenshot("on the wall")
            .Always("he never stops", house.Height / 13f - 1f, IsGoingOn)
            .Until("he runs on over the roof", () => _player.State == "Grounded", within: 2)
            .Do("stop", () => GameDriver.Release(Key.W))
            .Wait(0.5)
            .Expect("he stands on the roof", () => _player.State == "Grounded" && MathF.Abs(_player.Position.Y - house.Height) < 0.1f)
            .Screenshot("on the roof"));

        bool IsGoingOn()
        {
            var step = Vector3.Distance(last, _player.Position);
            last = _player.Position;
            return step > 0.08f || _player.State == "Grounded";
        }
    }

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void Forward_leads_up_a_wall_that_is_looked_at_aslant_and_onto_the_roof_and_aside_leads_aside(int framesASecond)
    {
        var house = FindHouse(40f, 50f);
        var (wall, start) = (FrontOf(house).ToVector3(), Vector3.Zero);
        var scenario = _player.Begin("Up aslant");
        foreach (var degrees in new[] { -30f, 0f, 30f })
        {
            var aslant = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0f, degrees, 0f));
            _player.Stand(scenario, () => wall - aslant * 5f, () => aslant)
                .Do($"run {degrees} degrees aslant", () => GameDriver.Press(Key.W))
                .Until("he is over the edge", () => _player.Position.Y > house.Height && _player.Position.Z > wall.Z, within: 6)
                .Do("stop", () => GameDriver.Release(Key.W));
        }

        _player.Stand(scenario, () => wall - Vector3.UnitZ * 5f, static () => Vector3.UnitZ)
            .Do("run", () => GameDriver.Press(Key.W))
            .Until("he is up on the wall", () => _player.Position.Y > 8f, within: 3)
            .Do("turn aside", () =>
            {
                GameDriver.Release(Key.W);
                GameDriver.Press(Key.A);
                start = _player.Position;
            })
            .Until("he has moved", () => start.X - _player.Position.X > 2f, within: 1.2)
            .Play(1f / framesASecond);
    }

    [Fact]
    public void A_roof_that_is_fought_on_is_reached_by_its_wall_and_no_dodge_leads_off_it()
    {
        var scenario = _player.Begin("Parapets");
        foreach (var arena in GameDriver.Plan.Arenas.Where(static arena => arena.Height > 0f))
        {
            var size = new Vector2(arena.Roof.Width, arena.Roof.Depth);
            var side = new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY }
                .First(side => GameDriver.IsFree(arena.Roof.Center + side * size * 0.5f, side, 10f));
            var (outward, foot) = (side.ToVector3(), (arena.Roof.Center + side * size * 0.5f).ToVector3());
            _player.Stand(scenario, () => foot + outward * 3f, () => -outward)
                .Do($"run up to {arena.Id}", () => GameDriver.Press(Key.W))
                .Until(
                    "he is on the roof",
                    () => _player.State == "Grounded" && MathF.Abs(_player.Position.Y - arena.Height) < 0.1f, within: 8)
                .Do("turn back to the edge", () => _player.Teleport(foot with { Y = arena.Height } - outward * 2.5f, outward))
                .Wait(0.3)
                .Do("dodge", () => GameDriver.Press(Key.LeftShift))
                .Wait(0.1)
                .Do("run on", () => GameDriver.Release(Key.LeftShift))
                .Always("he stays on the roof", 1, () => _player.Position.Y > arena.Height - 0.1f)
                .Do("stop", () => GameDriver.Release(Key.W));
        }

        scenario.Run();
    }

    [Theory]
    [InlineData(1.6f)]
    [InlineData(-1.6f)]
    public void A_dodge_leads_past_an_enemy_ahead_and_away_from_one_behind_without_turning_round(float ahead) => _player.Begin("Dodge")
        .Do("an enemy stands there", () =>
        {
            _player.Teleport(SkillArena.Center, Maths.Forward);
            _player.SpawnEnemy(ThugDefinition.Red, SkillArena.Center + Maths.Forward * ahead, -Maths.Forward);
        })
        .Wait(0.2)
        .Do("dodge", () => GameDriver.Press(Key.LeftShift))
        .Always("he faces ahead", 0.8, () => _player.Hero.Body.Forward.Z > 0.9f)
        .Expect("he has come far", () => _player.Position.Z - SkillArena.Center.Z > 3.5f)
        .Run();

    [Theory]
    [MemberData(nameof(SkillInterruptionScenarios.Heroes), MemberType = typeof(SkillInterruptionScenarios))]
    public void Dodges_in_the_air_keep_up_only_who_flies(string hero) => _player.Begin("Dodges in the air")
        .Until("all are over", SkillArena.Run(DodgeInAir(hero)), within: 40)
        .Run();

    [Fact]
    public void Who_zips_or_strikes_from_a_wall_is_not_thrown_off_it_afterwards()
    {
        IUnit enemy = null!;
        var scenario = RunUpWall(_player.Begin("Off a wall"))
            .Do("stop", () => GameDriver.Release(Key.W))
            .Until("he aims across the street", () => _player.LookAlong(-Maths.Forward, degreesUp: 10f)
                && _player.Service<IWebPositionProvider>().HasZipPoint, within: 3)
            .Do("zip", () => GameDriver.Press(Key.E))
            .Wait(0.05)
            .Do("let go", () => GameDriver.Release(Key.E))
            .Until("he perches", () => _player.State == "SittingOnPillar", within: 4);
        RunUpWall(scenario)
            .Do("an enemy stands below", () =>
            {
                GameDriver.Release(Key.W);
                enemy = _player.SpawnEnemy(ThugDefinition.Red, _player.Position with { Y = 0f } - Maths.Forward * 2f, Maths.Forward);
            })
            .Wait(0.2)
            .Do("strike", static () => Runtime.Current.Input.Set(PadButton.West, true))
            .Wait(0.05)
            .Do("let go", static () => Runtime.Current.Input.Set(PadButton.West, false))
            .Always("no jump follows", 2, () => _player.Skill != "WallRunningJumpSkill")
            .Expect("the enemy is hit", () => enemy.Health.Normalize < 1f)
            .Run();
    }

    [Fact]
    public void A_zip_in_a_fight_flies_over_the_street_to_a_roof_of_the_same_height()
    {
        var (hold, start) = FindLevelZip();
        var last = start;
        Stage.Play(_player.Begin("A zip between roofs")
            .Do("go up", () => _player.Teleport(start, Vector3.UnitZ))
            .Do("an enemy comes", () => _player.SpawnEnemy(ThugDefinition.Red, start - Vector3.UnitZ * 4f, Vector3.UnitZ, fights: true))
            .Until("the fight begins", () => _player.Hero.State.InBattle.Value, within: 5)
            .Until("he aims at the other roof", () => _player.LookAt(hold)
                && _player.Service<IWebPositionProvider>() is { HasZipPoint: true } holds
                && Vector3.Distance(holds.CurrentZipPoint.Point, hold) < 1f, within: 2)
            .Do("zip", () => GameDriver.Press(Key.E))
            .Wait(0.05)
            .Do("let go of the key", () =>
            {
                GameDriver.Release(Key.E);
                last = _player.Position;
            })
            .Always("he flies", 1.2, () =>
            {
                var step = Vector3.Distance(last, _player.Position);
                last = _player.Position;
                return step < 2f;
            })
            .Expect("he is there", () => Vector3.Distance(_player.Position, hold) < 1f));
    }

    [Fact]
    public void A_flight_low_over_a_roof_goes_on_past_its_edge_in_a_fight_too()
    {
        var house = FindHouse(40f, 60f);
        var edge = new Vector3(FrontOf(house).X, house.Height, FrontOf(house).Y);
        var arena = new SkillArena(_player);
        Stage.Play(_player.Begin("Over the edge")
            .Until("Tolvark plays", SkillArena.Run(arena.Become("Tolvark")), within: 10)
            .Do("go up", () => _player.Teleport(edge + Vector3.UnitZ * 8f, -Vector3.UnitZ))
            .Do("an enemy comes", () => _player.SpawnEnemy(ThugDefinition.Red, edge + Vector3.UnitZ * 12f, -Vector3.UnitZ, fights: true))
            .Until("the fight begins", () => _player.Hero.State.InBattle.Value, within: 5)
            .Do("take off", () => GameDriver.Press(Key.W, Key.Space))
            .Wait(0.8)
            .Do("fly level", () => GameDriver.Release(Key.Space))
            .Until("he neither rises nor sinks", () => _player.Hero.Body.Velocity is { Y: 0f, Z: < -20f }, within: 2)
            .Do("come low over the roof, ahead of the enemy", () => _player.Hero.Body.Transform!.Position = edge + new Vector3(0f, 0.5f, 4f))
            .Until("he is past its edge", () => _player.Position.Z < edge.Z - 5f, within: 1));
    }

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void Run_jump_wall_and_edge_are_one_motion_on_every_kind_of_house(int framesASecond)
    {
        var scenario = _player.Begin("Up all houses");
        foreach (var kind in Enum.GetValues<BuildingKind>())
        {
            var house = GameDriver.Plan.Buildings
                .Where(house => house.Kind == kind && GameDriver.IsFree(FrontOf(house), -Vector2.UnitY, 12f))
                .MinBy(static house => house.Volumes[0].Top)!;
            var (front, edge) = (FrontOf(house), GameDriver.Plan.HeightAt(FrontOf(house) + Vector2.UnitY * 0.1f));
            var (last, slowTime) = (Vector3.Zero, 0f);
            _player.Stand(scenario, () => new Vector3(front.X, 0f, front.Y - 2.5f), static () => Vector3.UnitZ)
                .Do("run and jump", () => GameDriver.Press(Key.W, Key.Space))
                .Wait(0.1)
                .Do("let go of the jump", () => GameDriver.Release(Key.Space))
                .Until($"he catches the wall of a {kind}", () => _player.State == "WallRunning", within: 0.5)
                .Until("he is over its edge", () => GoesOn() && last.Y > edge && last.Z > front.Y, within: edge / 12f + 1f)
                .Do("stop", () => GameDriver.Release(Key.W));

            bool GoesOn()
            {
                slowTime = Vector3.Distance(last, _player.Position) * framesASecond < 4f ? slowTime + 1f / framesASecond : 0f;
                last = _player.Position;
                return slowTime < 0.05f ? true : throw new ScenarioException($"He hangs in {_player.State} at {last}.");
            }
        }

        scenario.Play(1f / framesASecond);
    }

    [Fact]
    public void Quillon_sprints_while_the_key_is_held_and_takes_the_speed_through_a_leap()
    {
        var street = StreetLine.Find(GameDriver.Plan, 3).First(static line => line.Sections[0].Profile == StreetProfile.Street);
        var scenario = _player.Begin("A sprint")
            .Do("call Quillon by the pad", static () => Runtime.Current.Input.Set(PadButton.DirectionRight, true))
            .Wait(2);
        Stage.Play(_player.Stand(scenario, () => street.Start.ToVector3(), () => street.Direction.ToVector3())
            .Do("run", () => GameDriver.Press(Key.W))
            .Until("he runs", () => Speed is > 12f and < 13f, within: 0.6)
            .Do("sprint", () => GameDriver.Press(Key.E))
            .Wait(0.3)
            .Screenshot("dash")
            .Always("he is much faster", 3.5, () => Speed > 20f)
            .Screenshot("sprint")
            .Do("leap", () => GameDriver.Press(Key.Space))
            .Always("also in the air", 1, () => Speed > 20f)
            .Wait(0.5)
            .Always("and as soon as he has landed", 0.5, () => Speed > 20f)
            .Do("let go", () => GameDriver.Release(Key.E, Key.Space))
            .Until("he runs as before", () => Speed is > 12f and < 13f, within: 4));
    }

    [Fact]
    public void Who_runs_on_through_a_zip_only_touches_the_perch()
    {
        var edge = FindEdge();
        Stage.Play(_player.Stand(_player.Begin("Over a perch"), () => edge with { Y = 0f, Z = edge.Z - 16f }, static () => Vector3.UnitZ)
            .Do("run and pull", () => GameDriver.Press(Key.W, Key.E))
            .Wait(0.05)
            .Do("let go of the pull", () => GameDriver.Release(Key.E))
            .Until("he perches", () => _player.State == "SittingOnPillar", within: 2)
            .Until("he runs on", () => Speed > 5f, within: 0.5));
    }

    [Fact]
    public void A_jump_out_of_a_run_goes_on_into_the_run()
    {
        var street = GameDriver.Plan.Streets.First(static street => street is { IsBridge: false, Length: > 90f });
        var direction = new Vector3(street.Direction.X, 0f, street.Direction.Y);
        var middle = new Vector3(street.Roadway.Center.X, 0f, street.Roadway.Center.Y);
        Stage.Play(_player.Begin("A jump")
            .Do("stand in a street", () => _player.Teleport(middle - direction * 40f, direction))
            .Wait(0.3)
            .Do("run", () => GameDriver.Press(Key.W))
            .Wait(0.6)
            .Do("jump", () => GameDriver.Press(Key.Space))
            .Wait(0.1)
            .Do("let go of the key", () => GameDriver.Release(Key.Space))
            .Until("he is well above the ground", () => _player.Position.Y > 2f, within: 1)
            .Screenshot("jumping")
            .Until("he runs again", () => _player.State == "Grounded" && _player.Position.Y < 0.1f, within: 3)
            .Wait(0.1)
            .Expect("he has kept his speed", () => Speed > 9f));
    }

    [Fact]
    public void A_fall_of_sixty_metres_ends_in_a_crouch()
    {
        Stage.Play(_player.Begin("A long fall")
            .Do("let go in the air", () => _player.Teleport(_player.Position + Vector3.UnitY * 60f, Vector3.UnitZ))
            .Until("he falls", () => _player.State == "FreeFall", within: 0.1)
            .Until("he meets the ground", () => _player.State == "FreeFallLanding", within: 3)
            .Expect("it took two seconds and a bit", () => _player.Seconds is > 2f and < 2.6f)
            .Screenshot("landing")
            .Until("he crouches", () => _player.State == "SittingCrouch", within: 1)
            .Do("walk", () => GameDriver.Press(Key.W))
            .Until("he runs on", () => _player.State == "Grounded" && Speed > 9f, within: 0.6));
    }

    [Theory]
    [InlineData(0f, -1f, false)]
    [InlineData(0.1f, -0.5f, false)]
    [InlineData(0.5f, -0.5f, true)]
    public void Who_pulls_straight_back_in_a_fall_brakes_and_who_pulls_aside_turns(float right, float ahead, bool turns) => _player
        .Begin("Braking in the air")
        .Do("let go in the air", () => _player.Teleport(SkillArena.Center + Maths.Up * 120f, Maths.Forward))
        .Do("fly ahead", static () => Runtime.Current.Input.LeftStick = Vector2.UnitY)
        .Wait(0.9)
        .Do("pull back", () => Runtime.Current.Input.LeftStick = new Vector2(right, ahead))
        .Wait(0.1)
        .Always("look about", 0.5, () => _player.LookAlong(Vector3.Transform(Maths.Forward, Maths.Euler(0f, 10f, 0f))))
        .Expect("he goes aside only if he should", () => turns == MathF.Abs(_player.Position.X - SkillArena.Center.X) > 2f)
        .Run();

    [Fact]
    public void A_pull_to_an_edge_a_rest_and_a_drop()
    {
        var edge = FindEdge();
        var anchor = Vector3.Zero;
        Stage.Play(_player.Begin("Perching")
            .Do("look at a house", () => _player.Teleport(edge with { Y = 0f, Z = edge.Z - 16f }, Vector3.UnitZ))
            .Wait(0.5)
            .Until("there is something to hold on to", () => _player.Service<IWebPositionProvider>().HasZipPoint, within: 2)
            .Do("pull", () =>
            {
                anchor = _player.Service<IWebPositionProvider>().CurrentZipPoint.Point;
                GameDriver.Press(Key.E);
            })
            .Wait(0.05)
            .Do("let go of the key", () => GameDriver.Release(Key.E))
            .Until("he perches", () => _player.State == "SittingOnPillar", within: 3)
            .Do("he is there", () => Assert.InRange(Vector3.Distance(_player.Position, anchor), 0f, 1f))
            .Always("he rests", 1, () => _player.State == "SittingOnPillar")
            .Screenshot("perched")
            .Do("step back", () => GameDriver.Press(Key.S))
            .Until("he drops", () => _player.State == "FreeFall", within: 1)
            .Do("let go", () => GameDriver.Release(Key.S))
            .Until("he stands below", () => _player.State == "Grounded" && _player.Position.Y < 0.1f, within: 4));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_loses_control_in_a_jump_still_lands(bool isFromWall) =>
        (isFromWall ? RunUpWall(_player.Begin("Control ends off a wall")) : _player.Begin("Control ends"))
            .Do("jump", () => GameDriver.Press(Key.W, Key.Space))
            .Until("he is in the air", () => _player.Position.Y > 1f && _player.State != "WallRunning", within: 1)
            .Do("take control away, as a won mission does", () => _player.Hero.Input.EnableInput(false))
            .Until("he stands", () => _player.Hero is { IsActive: false, State.IsOnGround: true }
                && !_player.Hero.State.Attributes.Has(UnitAttributesUtility.Landing), within: 4)
            .Run();

    [Fact]
    public void Who_loses_control_on_a_wall_comes_to_rest_there()
    {
        var rest = Vector3.Zero;
        RunUpWall(_player.Begin("Control ends on a wall"))
            .Do("take control away, as a won mission does", () => _player.Hero.Input.EnableInput(false))
            .Wait(0.5)
            .Do("jump, too", () =>
            {
                rest = _player.Position;
                GameDriver.Press(Key.Space);
            })
            .Always("he clings to it", 1, () => _player.State == "WallRunning" && Vector3.Distance(rest, _player.Position) < 0.1f)
            .Run();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_loses_control_at_a_roofs_edge_stands_on_the_roof(bool isSetDown)
    {
        var house = FindHouse(40f, 60f);
        RunUpWall(_player.Begin("Control ends at an edge"))
            .Until("he is at the edge", () => _player.Position.Y > house.Height - 2f, within: 6)
            .Do("take control away, as a won mission does", () => _player.Hero.Input.EnableInput(false))
            .Do("perhaps set him down", () =>
            {
                if (isSetDown)
                {
                    UnitUtils.StandAt(
                        _player.Hero, _player.Position with { Y = house.Height, Z = _player.Position.Z + 4f }, Quaternion.Identity);
                }
            })
            .Until("he stands", () => _player.State == "Grounded" && MathF.Abs(_player.Position.Y - house.Height) < 0.1f, within: 3)
            .Run();
    }

    [Theory]
    [InlineData("Tolvark")]
    [InlineData("Valdric")]
    public void Who_flies_as_the_mission_is_won_stands_in_its_last_picture(string hero)
    {
        var arena = new SkillArena(_player);
        _player.Begin("Set down")
            .Until($"{hero} plays", SkillArena.Run(arena.Become(hero)), within: 10)
            .Do("take off", () => _player.Teleport(_player.Position + Maths.Up * 20f, Maths.Forward))
            .Do("jump", () => GameDriver.Press(Key.Space))
            .Until("he flies", () => _player.Hero.State.FloatInAir, within: 2)
            .Do("take control away, as a won mission does", () => _player.Hero.Input.EnableInput(false))
            .Do("set him down", () => UnitUtils.StandAt(_player.Hero, _player.Position with { Y = 0f }, Quaternion.Identity))
            .Until("he stands", () => _player.Hero.State is { FloatInAir: false, GlidingInAir: false, IsOnGround: true }
                && !_player.Hero.State.Attributes.Has(UnitAttributesUtility.Landing), within: 3)
            .Run();
    }

    /// <summary>A body's round foot finds hold beside a lamp.</summary>
    [Fact]
    public void Who_comes_down_at_an_edge_ends_up_on_top_of_it()
    {
        var house = FindHouse(40f, 60f);
        var roof = new Vector3(FrontOf(house).X, house.Height, FrontOf(house).Y);
        var lamp = GameDriver.Plan.Perches.First(static perch => perch.AimPenalty > 0f).Position;
        var scenario = _player.Begin("Edges");
        foreach (var (edge, offset) in new[] { (lamp, new Vector3(0.15f, 25f, 0f)), (roof, new(0f, 0.1f, -0.15f)) })
        {
            scenario
                .Do($"come down {offset} from {edge}", () => _player.Teleport(edge + offset, Vector3.UnitX))
                .Until("he rests on top", () => _player.State is "Grounded" or "SittingCrouch"
                    && MathF.Abs(_player.Position.Y - edge.Y) < 0.05f
                    && (edge == lamp
                        ? Vector3.Distance(_player.Position, lamp) < 0.2f
                        : GameDriver.Plan.HeightAt(_player.Position.ToHorizontalVector2()) == edge.Y), within: 5);
        }

        Stage.Play(scenario);
    }

    [Fact]
    public void A_dodge_in_the_air_that_ends_at_a_wall_leads_up_it()
    {
        var foot = FrontOf(FindHouse(40f, 60f)).ToVector3();
        _player.Begin("Dodge to a wall")
            .Wait(0.5)
            .Do("let go in the air", () => _player.Teleport(foot + new Vector3(0f, 20f, -4f), Maths.Forward))
            .Until("he falls", () => _player.State == "FreeFall", within: 0.2)
            .Do("dodge", () => GameDriver.Press(Key.W, Key.LeftShift))
            .Until("he runs up the wall", () => _player.State == "WallRunning", within: 1.5)
            .Run();
    }

    private IEnumerable DodgeInAir(string hero)
    {
        var (arena, isFlier, isGrounded) = (new SkillArena(_player), hero is "Tolvark" or "Valdric", hero is "Gromdar" or "Quillon");
        yield return arena.Become(hero);
        Lift(60f);
        yield return Dodge();
        yield return Jump();
        Assert.Equal(!isGrounded, IsUp());

        // Whoever has been struck before lands on his feet, too.
        _player.Hero.State.Attributes.TryRemove(UnitAttributesUtility.FloatInAir);
        Runtime.Current.Input.Set(PadButton.LeftTrigger, isFlier);
        yield return SkillArena.Until(() => _player.Hero.State.IsOnGround, 10f);
        Runtime.Current.Input.ReleaseAll();
        yield return arena.Reset();
        var blow = ComboHits.Final(0, 1f);
        blow.TemporaryData.Inflictor = arena.Spawn(ThugDefinition.Blue, ahead: 3f);
        Lift(30f);
        _player.Hero.CombatManager.TakeHit(blow);
        yield return SkillArena.Until(() => UnitUtils.HasAttribute(_player.Hero, UnitAttributesUtility.FlyingDown), 2f);
        yield return Jump();
        Assert.False(IsUp(), "Nobody swings or flies out of a fall after a blow.");
        yield return arena.Reset();
        Lift(20f);
        yield return Enumerable.Range(0, 4).Select(_ => Dodge());
        Assert.True(_player.Hero is { State.IsOnGround: true, CanMove: true });

        bool IsUp() => _player.Skill != "" || _player.Hero.State.FloatInAir;

        void Lift(float height)
        {
            _player.Teleport(SkillArena.Center + Maths.Up * height, Maths.Forward);
            _player.Hero.Body.Move(Maths.Up * 0.01f);
        }

        static IEnumerable Dodge() => new[] { SkillArena.Seconds(0.1f), SkillArena.Push(PadButton.East), SkillArena.Seconds(0.5f) };

        static IEnumerable Jump()
        {
            Runtime.Current.Input.Set(PadButton.South, true);
            yield return SkillArena.Seconds(0.2f);
            Runtime.Current.Input.Set(PadButton.South, false);
        }
    }

    private Scenario RunUpWall(Scenario scenario)
    {
        var wall = FrontOf(FindHouse(40f, 60f));
        return scenario
            .Do("stand before a house", () => _player.Teleport(new Vector3(wall.X, 0f, wall.Y - 8f), Vector3.UnitZ))
            .Do("run", () => GameDriver.Press(Key.W))
            .Until("he is up its wall", () => _player.Position.Y > 5f, within: 3);
    }

    /// <summary>A hold on a roof's edge, and the edge across the street.</summary>
    private static (Vector3 Hold, Vector3 Start) FindLevelZip() => GameDriver.Plan.Anchors
        .SelectMany(static hold => GameDriver.Plan.Anchors, static (hold, start) => (hold, start))
        .First(static pair => pair.hold - pair.start is { X: > -0.5f and < 0.5f, Y: > -0.5f and < 0.5f, Z: > 12f and < 24f }
            && GameDriver.Plan.HeightAt((pair.start + pair.hold).ToHorizontalVector2() / 2f) < pair.start.Y - 10f);

    private static Vector2 FrontOf(Building house) => new(house.Volumes[0].Area.Center.X, house.Volumes[0].Area.MinZ);

    internal static Building FindHouse(float lowest, float highest) => GameDriver.Plan.Buildings.First(house =>
        house.Height > lowest && house.Height < highest
        && house.Volumes.All(volume => volume.Area == house.Volumes[0].Area)
        && GameDriver.IsFree(FrontOf(house), -Vector2.UnitY, 14f));

    /// <summary>The low edge of a roof above an open street.</summary>
    private static Vector3 FindEdge() => GameDriver.Plan.Anchors.First(static anchor =>
        anchor.Y is > 6f and < 12f && GameDriver.IsFree(new Vector2(anchor.X, anchor.Z - 1f), -Vector2.UnitY, 22f));
}
