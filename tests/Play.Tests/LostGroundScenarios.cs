using System.Collections;
using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Enemies.Grappler;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Heroes.Velkar.Skills;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Play.Tests.Skills;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Combat.Summons;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;

namespace Skyline.Play.Tests;

/// <summary>Nobody hangs in the air when what carried him is gone.</summary>
public sealed class LostGroundScenarios
{
    private const float CarHeight = 1.4f;

    private readonly GameDriver _player = new();
    private readonly SkillArena _arena;
    private readonly List<string> _failures = [];
    private SceneObject _car = new("Car");

    public LostGroundScenarios() => _arena = new SkillArena(_player);

    private static Vector3 Roof => SkillArena.Center + Maths.Up * CarHeight;

    private static float FrameTime => Runtime.Current.Clock.FrameTime;

    /// <summary>A car drives off, a crate breaks.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_stands_crouches_lies_or_gets_up_falls_with_what_carried_him(bool drivesOff) => _player.Begin("Lost ground")
        .Until("all have fallen", SkillArena.Run(LoseGround(drivesOff)), within: 200)
        .Do("look back", () => Assert.Empty(_failures))
        .Run();

    [Fact]
    public void Who_runs_over_an_edge_falls_at_once_and_a_rail_stops_even_a_runner_who_leaps_by_himself() => _player.Begin("Edges")
        .Until("all have run", SkillArena.Run(RunOverEdges()), within: 100)
        .Do("look back", () => Assert.Empty(_failures))
        .Run();

    [Fact]
    public void What_is_thrown_caught_or_placed_in_the_air_comes_down() => _player.Begin("In the air")
        .Until("all are down", SkillArena.Run(ComeDown()), within: 100)
        .Do("look back", () => Assert.Empty(_failures))
        .Run();

    private IEnumerable RunOverEdges()
    {
        yield return _arena.Become("Gromdar");
        yield return Run(height: 0.4f, length: 30f, dropsFrom: 0f);
        yield return _arena.Become("Velkar");
        for (var length = 10f; length < 26f; length += 2f)
        {
            // Some of these falls end right before the edge, in a landing that carries him on.
            yield return Run(height: 10f, length, dropsFrom: 25f);
        }

        yield return _arena.Become("Quillon");
        yield return Run(height: 3f, length: 30f, dropsFrom: 0f, hasRail: true);

        IEnumerable Run(float height, float length, float dropsFrom, bool hasRail = false)
        {
            var hero = _player.HeroName;
            var block = Place(WorldLayers.Environment, new Vector3(8f, height, length), SkillArena.Center);
            var rail = hasRail
                ? Place(WorldLayers.AreaCollider, new(8f, 0.9f, 0.2f), SkillArena.Center + new Vector3(0f, height, length * 0.5f))
                : null;
            _player.Teleport(SkillArena.Center + new Vector3(0f, height + dropsFrom, 1.5f - length * 0.5f), Maths.Forward);
            GameDriver.Press(hasRail ? [Key.W, Key.E] : [Key.W]);
            var edge = SkillArena.Center.Z + length * 0.5f;
            var (beyond, highest) = (float.MinValue, float.MinValue);
            yield return SkillArena.Until(() => _player.Position.Z > edge - 1f, 8f);
            yield return SkillArena.Until(
                () =>
                {
                    beyond = MathF.Abs(_player.Position.Y - height) < 0.1f ? _player.Position.Z - edge : beyond;
                    highest = MathF.Max(highest, _player.Position.Y - height);
                    return _player.Position.Z > edge + 6f;
                },
                1f);
            GameDriver.Release(Key.W, Key.E);
            Expect(beyond < (hasRail ? 0f : 2f), $"{hero} is level {beyond} m beyond the edge of {length} m");
            Expect(!hasRail || highest < 0.1f, $"{hero} leapt {highest} m high.");
            block.Destroy();
            rail?.Destroy();
            yield return SkillArena.Until(() => _player.State == "Grounded" && _player.Skill == "", 4f);
        }
    }

    private IEnumerable TakeOverOnLamp()
    {
        _player.Hire(new CharacterId("Velkar"));
        _player.Teleport(SkillArena.Center + Maths.Up * 5f, Maths.Forward);
        yield return SkillArena.Until(() => _player.Position.Y < 3f, 2f);

        // Whoever falls passes through it.
        var lamp = Place(WorldLayers.EnvironmentDecor, new Vector3(0.24f, 5.5f, 0.24f), _player.Position.Flat() + Maths.Forward * 0.1f);
        var (squad, name) = (_player.Service<IHeroesSquadService>(), _player.HeroName);
        var next = squad.Members.First(member => member.CharacterId != name);
        Runtime.Current.Coroutines.Start(CoroutineExtention.WaitForFramesAndStart(1, () => squad.TrySelectMember(next.CharacterId)));
        yield return SkillArena.Seconds(1f);
        Expect(_player.HeroName != name && _player.Position.Y < 0.1f, $"{_player.HeroName} took over from {name} at {_player.Position}.");
        lamp.Destroy();
    }

    private IEnumerable ComeDown()
    {
        yield return TakeOverOnLamp();
        PlaceCar();
        _player.Teleport(SkillArena.Center - Maths.Forward * 12f, Maths.Forward);
        var thug = _player.SpawnEnemy(ThugDefinition.Red, Roof, Maths.Forward);
        yield return SkillArena.Seconds(0.4f);
        thug.Body.Transform!.Position += Maths.Right * 4f;
        Hit(thug, new FallDownReactionData());
        yield return SkillArena.Seconds(0.7f);
        Expect(thug.Body.Position.Y < 0.1f, $"The thug lies at {thug.Body.Position}.");
        thug.Body.Destroy();
        _car.Destroy();

        var summons = _player.Service<ISummonsManager>();
        summons.Spawn(SkillArena.Center + Maths.Up * 20f, Quaternion.Identity, new VelkarGadgets().Turret.StunTurretModel);
        yield return SkillArena.Seconds(2f);
        var turret = Runtime.Current.Scenes.Find<StunTurret>()!.Object.Position;
        Expect(turret.Y < 0.01f, $"The turret stands at {turret}.");
        summons.DestroyAll();

        var (caught, highest, start) = (0, 0f, Vector3.Zero);
        var grappler = _player.SpawnEnemy(GrapplerDefinition.Id, SkillArena.Center, -Maths.Forward, fights: true);
        for (var time = 0f; time < 40f && caught < 60; time += FrameTime)
        {
            // He jumps as soon as the other one does.
            var isPouncing = grappler.CombatManager.ActiveSkills.RunningSkill is JumpToTargetSkill;
            start = isPouncing ? start : grappler.Body.Position;
            Runtime.Current.Input.Set(Key.Space, isPouncing && Vector3.Distance(start, grappler.Body.Position) > 0.2f);
            if (UnitUtils.HasAttribute(_player.Hero, UnitAttributesUtility.Laying))
            {
                caught++;
                highest = MathF.Max(highest, _player.Position.Y);
            }

            yield return null;
        }

        Expect(caught > 0 && highest < 0.3f, $"He lay for {caught} frames, up to {highest} m high.");
        grappler.CombatManager.EnemyProvider.DisableEnemy(grappler.Body.Transform!.Require<EnemyController>());
        grappler.Body.Destroy();
        GameDriver.Release(Key.Space);

        _player.Hero.State.ReceiveHealth(1000);
        foreach (var (deed, begin) in new (string, Action<IUnit>)[]
        {
            ("fell", static _ => { }), ("was knocked down", static hero => Hit(hero, new FallDownReactionData())), ("died", Kill),
        })
        {
            yield return SkillArena.Until(() => _player.State == "Grounded" && _player.Skill == "", 4f);
            thug = _player.SpawnEnemy(ThugDefinition.Red, SkillArena.Center, Maths.Forward);
            yield return SkillArena.Seconds(0.4f);
            _player.Teleport(SkillArena.Center + Maths.Up * 3.5f, Maths.Forward);
            yield return null;
            begin(_player.Hero);
            yield return SkillArena.Seconds(0.8f);
            Expect(_player.Position.Y < 0.1f, $"Who {deed} onto a head is {_player.Position.Y} m up.");
            thug.Body.Destroy();
        }
    }

    private IEnumerable LoseGround(bool drivesOff)
    {
        foreach (var hero in new[] { "Velkar", "Quillon", "Gromdar", "Tolvark", "Valdric" })
        {
            yield return _arena.Become(hero);
            foreach (var (deed, height, begin) in new (string, float, Action)[]
            {
                ("stands", 0f, static () => { }), ("has come down hard", 40f, static () => { }),
                ("lies", 0f, () => Hit(_player.Hero, new GroundHitReactionData())),
            })
            {
                PlaceCar();
                _player.Teleport(Roof + Maths.Up * height, Maths.Forward);
                yield return SkillArena.Until(() => _player.Hero.State.IsOnGround && _player.Position.Y < CarHeight + 0.1f, 4f);
                begin();
                yield return SkillArena.Seconds(0.6f);
                yield return Lose(drivesOff, $"{hero} {deed}", () => _player.Position);
            }
        }

        foreach (var (deed, begin) in new (string, Action<IUnit>)[]
        {
            ("stands", static _ => { }), ("lies", static thug => Hit(thug, new GroundHitReactionData())), ("is dead", Kill),
            ("is stunned", static thug => thug.CombatManager.TakeHit(ThreadHits.Numb(1f, 3f))),
            ("is bound", static thug => thug.CombatManager.TakeHit(ThreadHits.Bind(1f, 3f))),
        })
        {
            PlaceCar();
            _player.Teleport(SkillArena.Center - Maths.Forward * 12f, Maths.Forward);
            var thug = _player.SpawnEnemy(ThugDefinition.Red, Roof, Maths.Forward);
            yield return SkillArena.Seconds(0.3f);
            begin(thug);
            yield return SkillArena.Seconds(deed == "is dead" ? 1f : 0.4f);
            yield return Lose(drivesOff, $"a thug who {deed}", () => thug.Body.Position);
            thug.Body.Destroy();
        }

        foreach (var kind in new[] { "City_Pistol_Bandit", "City_Rifle_Bandit", "City_Bazooka_Bandit" })
        {
            PlaceCar();
            _player.Teleport(SkillArena.Center - Maths.Forward * 9f, Maths.Forward);
            var gunman = _player.SpawnEnemy(new UnitId(kind), Roof, -Maths.Forward, fights: true);
            yield return SkillArena.Until(() => gunman.CombatManager.ActiveSkills.HasRunningSkill, 8f);
            yield return Lose(drivesOff, $"{kind} who shoots", () => gunman.Body.Position);
            _player.Hero.State.ReceiveHealth(1000);
            gunman.CombatManager.EnemyProvider.DisableEnemy(gunman.Body.Transform!.Require<EnemyController>());
            gunman.Body.Destroy();
        }

        PlaceCar();
        _player.Teleport(Roof, Maths.Forward);
        yield return SkillArena.Until(() => _player.Hero.State.IsOnGround && _player.Position.Y < CarHeight + 0.1f, 4f);
        Kill(_player.Hero);
        yield return SkillArena.Seconds(0.6f);
        Expect(_player.IsHeroDead, "The hero lives.");
        yield return Lose(drivesOff, "a dead hero", () => _player.Position);

        IEnumerable Lose(bool drives, string who, Func<Vector3> position)
        {
            var start = position().Y;
            for (var time = 0f; time < 1.5f; time += FrameTime)
            {
                if (drives)
                {
                    _car.Position += Maths.Right * (9f * FrameTime);
                }
                else if (_car.IsAlive)
                {
                    _car.Destroy();
                }

                yield return null;
            }

            // The car may carry him along.
            var isCarried = _car.IsAlive && MathF.Abs(position().Y - CarHeight) < 0.1f && MathF.Abs(position().X - _car.Position.X) < 1.6f;
            Expect(start > 1f && (position().Y < 0.1f || isCarried), $"{who}: from {start:0.00} to {position():0.00}, {_player.State}");

            if (_car.IsAlive)
            {
                _car.Destroy();
            }

            yield return SkillArena.Until(() => _player.State == "Grounded" && _player.Skill == "", 4f);
        }
    }

    private void Expect(bool isSo, string otherwise)
    {
        if (!isSo)
        {
            _failures.Add(otherwise);
        }
    }

    private void PlaceCar() => _car = Place(WorldLayers.Car, new Vector3(2.4f, CarHeight, 5f), SkillArena.Center);

    private static SceneObject Place(string layer, Vector3 size, Vector3 foot)
    {
        var block = Runtime.Current.Scenes.Add(new SceneObject(layer)
        {
            Layer = Runtime.Current.Physics.Layers[layer], Position = foot + Maths.Up * (size.Y * 0.5f),
        });
        block.Add(new BoxCollider { Size = size });
        return block;
    }

    private static void Kill(IUnit unit) =>
        unit.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 10000f } });

    private static void Hit(IUnit unit, UnitReactionData reaction) => unit.CombatManager.TakeHit(new DamageObject
    {
        Data = new DamageData { Damage = 1f }, Reactions = new ReactionsDataPack { Reactions = [reaction] },
    });
}
