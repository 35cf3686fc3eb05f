using System.Collections;
using System.Numerics;
using Skyline.Ai;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Play.Tests.Enemies;
using Skyline.Play.Tests.Hud;
using Skyline.Play.Tests.Skills;
using Skyline.Presentation.Cameras;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests;

/// <summary>What the camera shows of a hero beside walls, vans and whatever else stands in the street.</summary>
[Trait("Length", "Long")]
public sealed class CameraScenarios
{
    private const int SamplesOfAFight = 30;

    /// <summary>Nearer to the lens the hero himself fades.</summary>
    private const float FadeDistance = 0.8f;

    private static readonly HumanBone[] Body =
    [
        HumanBone.Head, HumanBone.Chest, HumanBone.Hips, HumanBone.LeftHand, HumanBone.RightHand,
        HumanBone.LeftLowerLeg, HumanBone.RightLowerLeg, HumanBone.LeftFoot, HumanBone.RightFoot,
    ];

    private readonly CrowdFight _fight = new();
    private readonly List<string> _hidden = [];

    private GameDriver Player => _fight.Player;

    [Fact]
    public void The_hero_is_hidden_in_at_most_3_of_300_moments_from_ten_fights()
    {
        var scenario = Player.Begin("Fight camera");
        foreach (var (index, (name, position, offset)) in Corners().Index())
        {
            scenario.Do("they go", Clear).Until("all is calm", () => !Player.Hero.State.InBattle.Value, within: 15);
            Player.Stand(scenario, () => position, () => offset)
                .Do($"fight beside a {name}", () => Surround(position, offset, pitch: index % 3 * 0.5f))
                .Wait(1)
                .Expect("they are upon him", () => _fight.Enemies.TrueForAll(
                    enemy => UnitUtils.DistanceBetweenCenters(Player.Hero, enemy.Unit) < 10f));
            for (var sample = 0; sample < SamplesOfAFight; sample++)
            {
                var moment = $"{index} {name} {sample:00}";
                scenario.Until("a moment passes", IsPlayed, within: 1).Do("look", () => Note(moment)).Screenshot(moment);
            }
        }

        Stage.Play(scenario.Do("count", () => Assert.True(_hidden.Count <= 3, string.Join('\n', _hidden))));
    }

    /// <summary>He runs up one of its walls and clings there, while the player looks round, also from inside the wall.</summary>
    [Fact]
    public void Between_two_towers_he_stays_in_the_picture_wherever_the_player_looks()
    {
        var scenario = Player.Begin("Between towers");
        foreach (var gap in Gaps().Where(static (_, i) => i % 12 == 0))
        {
            Player.Stand(scenario, () => gap, () => Maths.Right).Do("run up the wall", () => GameDriver.Press(Key.W)).Wait(1.2)
                .Do("cling to it", () => GameDriver.Release(Key.W));
            foreach (var turn in new[] { 14f, 0f, 20f, 0f, 20f, 0f })
            {
                scenario.Do("look round", Player.StartWatch).Until("he was seen all the time", () => LookRound(turn), within: 3);
            }
        }

        Stage.Play(scenario.Do("count", () => Assert.True(_hidden.Count == 0, string.Join('\n', _hidden))));

        bool LookRound(float turn)
        {
            Runtime.Current.Input.MovePointer(Runtime.Current.Input.Pointer, new Vector2(turn, 0f));
            Note($"{Player.State} at {Player.Position:0}, turning by {turn}, {Player.Seconds:0.0} s");
            return Player.Seconds > 1.2f;
        }
    }

    [Fact]
    public void A_blow_at_somebody_out_of_the_picture_leaves_the_view_to_the_player()
    {
        IUnit enemy = null!;
        var view = Vector2.Zero;
        Stage.Play(Player.Begin("An enemy behind the camera")
            .Do("an enemy stands behind him", () =>
            {
                var arena = Player.Service<ISpawnPointsProvider>().Get(Places.MeridianPlaza.Arena()).Position;
                Player.Teleport(arena, Maths.Forward);
                enemy = Player.SpawnEnemy(ThugDefinition.Red, arena - Maths.Forward * 2f, Maths.Forward);
            })
            .Wait(1)
            .Do("remember the view", () => view = Camera().AxisRotations)
            .Tap(PadButton.West)
            .Until("the blow lands", () => enemy.Health.Normalize < 1f, within: 1)
            .Screenshot("struck behind")
            .Expect("the view has stayed", () => Camera().AxisRotations == view)
            .Expect("the player can turn it", () => Camera().EnabledInput));

        IThirdPersonCamera Camera() => Player.Service<ICameraManager>().PlayerCamera;
    }

    [Fact]
    public void Who_looks_up_in_a_fight_sees_over_the_heads_of_opponents()
    {
        IUnit enemy = null!;
        Stage.Play(Player.Begin("Looking up in a fight")
            .Do("an enemy stands between him and the camera, and he looks up", () =>
            {
                var arena = Player.Service<ISpawnPointsProvider>().Get(Places.MeridianPlaza.Arena()).Position;
                Player.Teleport(arena, Maths.Forward);
                enemy = Player.SpawnEnemy(ThugDefinition.Red, arena - Maths.Forward * 4f, Maths.Forward);
                enemy.State.HasAgro = true;
                var camera = Player.Service<ICameraManager>().PlayerCamera;
                camera.AxisRotations = camera.AxisRotations with { Y = 0f };
            })
            .Wait(3)
            .Screenshot("looking up")
            .Expect("he fights", () => Player.Hero.State.InBattle.Value)
            .Expect("the camera looks up", () => Runtime.Current.Cameras.Output.Forward.Y > 0.12f)
            .Expect("it is above the enemy", () =>
                Runtime.Current.Cameras.Output.Position.Y > enemy.Body.Position.Y + enemy.Body.Height));
    }

    [Theory]
    [InlineData("Velkar", 17.5f)]
    [InlineData("Quillon", 17.5f)]
    [InlineData("Gromdar", 17.5f)]
    [InlineData("Tolvark", 12.5f)]
    public void A_jump_hardly_rocks_the_view_and_a_step_off_a_roof_shows_the_ground(string hero, float most)
    {
        var arena = new SkillArena(Player);
        var pitches = new List<float>();
        Player.Begin($"Jump of {hero}").Until("it is played", SkillArena.Run(Jump()), within: 60).Run();

        IEnumerable Jump()
        {
            yield return arena.Become(hero);
            yield return arena.Reset();
            yield return SkillArena.Seconds(1f);
            yield return Watch(SkillArena.Push(PadButton.South), SkillArena.Seconds(2f));
            Assert.InRange(pitches.Max() - pitches.Min(), 3f, most);

            var platform = new SceneObject("Platform")
            {
                Position = SkillArena.Center + Maths.Up * 4f, LocalScale = new Vector3(6f, 8f, 6f), Layer = UnitUtils.EnvironmentLayer,
            };
            platform.Add<BoxCollider>();
            Runtime.Current.Scenes.Add(platform);
            Player.Teleport(SkillArena.Center + Maths.Up * 8f, Maths.Forward);
            yield return SkillArena.Seconds(1f);
            Runtime.Current.Input.LeftStick = Vector2.UnitY;
            yield return Watch(SkillArena.Seconds(1.5f));
            Assert.InRange(pitches.Max(), 15f, 40f);
        }

        IEnumerable Watch(params IEnumerable[] acts)
        {
            pitches.Clear();
            var watch = Runtime.Current.Coroutines.Start(Note());
            yield return acts;
            watch.Stop();
        }

        IEnumerator Note()
        {
            while (true)
            {
                pitches.Add(-MathF.Asin(Runtime.Current.Cameras.Output.Forward.Y) * Maths.RadiansToDegrees);
                yield return null;
            }
        }
    }

    [Theory]
    [InlineData(30f, 1f)]
    [InlineData(120f, 1f)]
    [InlineData(60f, 0.2f)]
    public void The_stick_turns_the_view_equally_far_at_every_frame_rate_and_in_slow_motion(float framesPerSecond, float timeScale)
    {
        var before = Vector2.Zero;
        Stage.Play(
            Player.Begin("Stick")
                .Do("hold it half to the right, and a little down", () =>
                {
                    before = Camera().AxisRotations;
                    Runtime.Current.Clock.TimeScale = timeScale;
                    Runtime.Current.Input.RightStick = new Vector2(0.5f, -0.1f);
                })
                .Wait(1)
                .Do("see how far the view has turned", () =>
                {
                    Assert.InRange(Maths.DeltaAngle(before.X, Camera().AxisRotations.X), 76f, 88f);
                    Assert.InRange(Camera().AxisRotations.Y - before.Y, 0.12f, 0.15f);
                }),
            frameTime: 1f / framesPerSecond);

        IThirdPersonCamera Camera() => Player.Service<ICameraManager>().PlayerCamera;
    }

    /// <summary>The hero's place with his back to something, and the way that he faces.</summary>
    private static IEnumerable<(string Name, Vector3 Position, Vector3 Direction)> Corners()
    {
        var plan = GameDriver.Plan;
        var walls = plan.Buildings.Where(static house => house.Height > 12f).SelectMany(static house => SidesOf(house.Volumes[0].Area))
            .Where(static side => GameDriver.IsFree(side.Position, side.Direction, 9f));
        foreach (var (position, offset) in walls.Where(static (_, i) => i % 50 == 0).Take(4))
        {
            yield return ("wall", position.ToVector3(), offset.ToVector3());
        }

        (PropKind, int, float)[] props =
            [(PropKind.Van, 3, 1.7f), (PropKind.Kiosk, 1, 1.7f), (PropKind.Statue, 1, 2.4f), (PropKind.Car, 1, 1.7f)];
        foreach (var (kind, count, gap) in props)
        {
            var onGround = plan.Props.Where(prop => prop.Kind == kind && prop.Position.Y == 0f);
            foreach (var prop in onGround.Where(static (_, i) => i % 7 == 0).Take(count))
            {
                var side = Vector3.Transform(Maths.Right, Maths.Euler(0f, prop.Heading, 0f));
                side = GameDriver.IsFree(prop.Position.ToHorizontalVector2(), side.ToHorizontalVector2(), 9f) ? side : -side;
                yield return (kind.ToString(), prop.Position + side * gap, side);
            }
        }
    }

    /// <summary>The middles of the gaps between high neighbours, west to east.</summary>
    private static IEnumerable<Vector3> Gaps()
    {
        var houses = GameDriver.Plan.Buildings.Where(static house => house.Height > 25f)
            .Select(static house => house.Volumes[0].Area).ToList();
        return
            from left in houses
            from right in houses
            let south = MathF.Max(left.MinZ, right.MinZ)
            let north = MathF.Min(left.MaxZ, right.MaxZ)
            where right.MinX - left.MaxX is > 1f and < 8f && north - south > 8f
            select new Vector3((left.MaxX + right.MinX) * 0.5f, 0f, (south + north) * 0.5f);
    }

    private static IEnumerable<(Vector2 Position, Vector2 Direction)> SidesOf(Area house) =>
    [
        (new(house.Center.X, house.MinZ - 1f), -Vector2.UnitY), (new(house.Center.X, house.MaxZ + 1f), Vector2.UnitY),
        (new(house.MinX - 1f, house.Center.Y), -Vector2.UnitX), (new(house.MaxX + 1f, house.Center.Y), Vector2.UnitX),
    ];

    private void Clear()
    {
        Runtime.Current.Input.Set(MouseButton.Left, false);
        _fight.Enemies.ForEach(static enemy => enemy.Unit.Body.Destroy());
        _fight.Enemies.Clear();
    }

    private void Surround(Vector3 position, Vector3 delta, float pitch)
    {
        Player.Teleport(position, delta);
        var camera = Player.Service<ICameraManager>().PlayerCamera;
        camera.AxisRotations = camera.AxisRotations with { Y = pitch };
        for (var i = 0; i < 4; i++)
        {
            var offset = Vector3.Transform(delta * 5f, Maths.Euler(0f, i * 40f - 60f, 0f));
            var kind = i % 2 == 0 ? ThugDefinition.Red : JockDefinition.City;
            _fight.Enemies.Add(Player.SpawnEnemy(kind, position + offset, -offset,
                fights: true).Body.Transform!.Require<EnemyController>());
        }
    }

    /// <summary>Plays a third of a second, in which nobody dies.</summary>
    private bool IsPlayed()
    {
        Player.Hero.Health.Normalize = 1f;
        _fight.Enemies.ForEach(static enemy => enemy.Unit.Health.Normalize = 1f);
        Strike();
        if (Player.Seconds < 0.33f)
        {
            return false;
        }

        Player.StartWatch();
        return true;
    }

    /// <summary>Clicks at whoever is near, and turns the camera without haste, only while nobody is in sight.</summary>
    private void Strike()
    {
        var input = Runtime.Current.Input;
        var forward = Player.Service<ICameraManager>().PlayerCamera.Forward.ToVector3();
        var aside = _fight.Enemies
            .Select(enemy => Maths.SignedAngle(forward, (enemy.Unit.Body.Position - Player.Position).Flat(), Maths.Up)).MinBy(MathF.Abs);
        input.Set(MouseButton.Left, Runtime.Current.Clock.Frame / 6 % 2 == 0);
        if (MathF.Abs(aside) > 40f)
        {
            input.MovePointer(input.Pointer, new Vector2(MathF.CopySign(34f, aside), 0f));
        }
    }

    private void Note(string moment)
    {
        var seen = Body.Count(IsSeen);
        if (seen * 2 < Body.Length)
        {
            _hidden.Add($"{moment}: {seen} of {Body.Length} seen");
        }
    }

    private bool IsSeen(HumanBone bone)
    {
        var camera = Runtime.Current.Cameras.Output;
        var point = Player.Hero.Animator.GetBone(bone)!.Position;
        return camera.Shows(point) && Vector3.Distance(camera.Position, point) > FadeDistance
            && !Enumerable.Range(0, 20).Select(i => Vector3.Lerp(camera.Position, point, i / 20f)).SkipWhile(IsInHouse).Any(IsInHouse)
            && !_fight.Enemies.Exists(enemy => Hides(enemy.Unit, camera.Position, point));
    }

    /// <summary>Whatever else stands before him fades.</summary>
    private static bool IsInHouse(Vector3 point) => GameDriver.Plan.HeightAt(point.ToHorizontalVector2()) > MathF.Max(point.Y, 0f);

    /// <summary>Nearer to the lens an enemy fades.</summary>
    private static bool Hides(IUnit enemy, Vector3 camera, Vector3 point)
    {
        var direction = (point - camera).Normalized();
        var chest = enemy.Body.ColliderCenter;
        var ahead = Vector3.Dot(chest - camera, direction);
        var before = Vector3.Distance(camera, point) - ahead;
        var nearest = camera + direction * ahead;
        return before is > 0f and < 0.6f && (nearest - chest).Flat().Length() < 0.3f && MathF.Abs(nearest.Y - chest.Y) < 0.9f;
    }
}
