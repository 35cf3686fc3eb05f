using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Content.City.Planning;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Play.Tests.Missions;
using Skyline.Play.Tests.Skills;
using Skyline.Skills.Combat.Rushes;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Creation;
using Skyline.Units.Presets;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests.Enemies;

/// <summary>Each kind of enemy attacks the hero in the real city.</summary>
public sealed class EnemyKindScenarios
{
    private readonly GameDriver _player = new();
    private IUnit _enemy = null!;

    [Theory]
    [InlineData("City_Melee_GangGreen")]
    [InlineData("City_Melee_PunkRunning")]
    [InlineData("City_Melee_Sporty")]
    [InlineData("City_Baton_Jock")]
    [InlineData("City_ShieldandBaton_Swat")]
    [InlineData("City_Pistol_Bandit")]
    [InlineData("City_Rifle_Bandit")]
    [InlineData("City_Bazooka_Bandit")]
    [InlineData("Chinatown_Ranged")]
    [InlineData("Crusher")]
    [InlineData("Bolter")]
    [InlineData("City_Pistol_Bandit", "Gromdar")]
    [InlineData("Bolter", "Gromdar")]
    public void An_enemy_finds_the_hero_and_hurts_him(string kind, string hero = "Velkar")
    {
        var scenario = _player.Begin($"{kind} and {hero}")
            .Until("the hero takes over", SkillArena.Run(new SkillArena(_player).Become(hero)))
            .Do("an enemy appears", () =>
            {
                _player.Teleport(GameDriver.Plan.Streets[0].To.Position.ToVector3(), Maths.Forward);
                _enemy = Spawn(kind, new Vector3(3.5f, 0f, 6f));
            })
            .Until("he begins an attack", () => _enemy.CombatManager.ActiveSkills.HasRunningSkill, within: 8);
        for (var shot = 0; shot < 6; shot++)
        {
            scenario.Screenshot($"{shot}").Wait(shot < 3 ? 0.43 : 0.5);
        }

        Stage.Play(scenario
            .Until("the hero is hurt", () => _player.Hero.Health.Normalize < 1f, within: 1));
    }

    /// <summary>As if the hero had slipped round a corner.</summary>
    [Theory]
    [InlineData("City_Melee_PunkRunning")]
    [InlineData("City_Melee_Sporty")]
    [InlineData("BossDravmor")]
    public void Who_leaps_at_the_hero_doesnt_come_through_a_house(string kind)
    {
        var (farthest, wall) = (float.MinValue, float.MaxValue);
        Stage.Play(_player.Begin(kind)
            .Do("an enemy appears", () =>
            {
                _player.Teleport(GameDriver.Plan.Streets[0].To.Position.ToVector3(), Maths.Forward);
                _enemy = Spawn(kind, new Vector3(0f, 0f, 6.5f));
            })
            .Until("he winds up", () => _enemy.CombatManager.ActiveSkills.HasRunningSkill, within: 8)
            .Do("a house stands between them", () =>
            {
                wall = Maths.Lerp(_player.Position.Z, _enemy.Body.Position.Z, 0.5f);
                var house = Runtime.Current.Scenes.Add(new SceneObject("House")
                {
                    Layer = Runtime.Current.Physics.Layers[WorldLayers.Environment], Position = _player.Position with { Z = wall },
                });
                house.Add(new BoxCollider { Size = new Vector3(30f, 30f, 1f) });
            })
            .Until("the leap is over", () =>
            {
                farthest = MathF.Max(farthest, wall - _enemy.Body.Position.Z);
                return !_enemy.CombatManager.ActiveSkills.HasRunningSkill;
            }, within: 8)
            .Expect("he is still before it", () => farthest < 0f)
            .Expect("he doesn't reach the hero", () => _player.Hero.Health.Normalize == 1f && _player.Position.Z < wall));
    }

    [Fact]
    public void A_van_saves_nobody_from_a_brute_who_leaps_and_the_brute_comes_down_again()
    {
        const float height = 2.2f;
        var street = Vector3.Zero;
        Stage.Play(_player.Begin("On a van")
            .Do("climb onto a van", () =>
            {
                street = GameDriver.Plan.Streets[0].To.Position.ToVector3();
                var van = Runtime.Current.Scenes.Add(new SceneObject("Van")
                {
                    Layer = Runtime.Current.Physics.Layers[WorldLayers.Car], Position = street + Maths.Up * (height / 2f),
                });
                van.Add(new BoxCollider { Size = new Vector3(2.4f, height, 5f) });
                _player.Teleport(street + Maths.Up * height, Maths.Forward);
                _enemy = Spawn("Crusher", new Vector3(3f, -height, 6f));
            })
            .Until("the brute is in the air", () => UnitUtils.HasAttribute(_enemy, UnitAttributesUtility.FlyingUp), within: 8)
            .Wait(0.5)
            .Screenshot("leap")
            .Until("he has landed on the roof", () => !UnitUtils.HasAttribute(_enemy, UnitAttributesUtility.FlyingUp), within: 3)
            .Screenshot("roof")
            .Expect("beside the hero", () => MathF.Abs(_enemy.Body.Position.Y - height) < 0.1f)
            .Until("the hero is hurt", () => _player.Hero.Health.Normalize < 1f, within: 1)
            .Do("leave", () =>
            {
                _player.Teleport(street + Maths.Forward * 20f, -Maths.Forward);
                _player.Hero.Health.Normalize = 1f;
            })
            .Until("he comes down", () => _enemy.Body.Position.Y < 0.1f, within: 20)
            .Until("he strikes again", () => _player.Hero.Health.Normalize < 1f, within: 10));
    }

    [Fact]
    public void An_enemy_steps_down_from_a_plinth() => Stage.Play(_player.Begin("On a plinth")
        .Do("an enemy stands beside a statue", () =>
        {
            var statue = GameDriver.Plan.Props.First(static prop => prop.Kind == PropKind.Statue).Position;
            _player.Teleport(statue - Maths.Right * 9f, Maths.Right);
            _enemy = Spawn("City_Melee_GangRed", new Vector3(7.5f, 0.2f, 0f));
        })
        .Until("he comes down", () => _enemy.Body.Position.Y < 0.1f, within: 6));

    [Theory]
    [InlineData(PropKind.Fountain, 0f, -4f, 0f, 4f)]
    [InlineData(PropKind.Fountain, 0f, 6f, 0f, 2.2f)]
    [InlineData(PropKind.Arch, 22.5f, 0.9f, 20f, -3f)]
    public void An_enemy_gets_to_the_hero_past(PropKind kind, float east, float north, float enemyEast, float enemyNorth) =>
        Stage.Play(_player.Begin($"Past the {kind}")
            .Do("an enemy sees the hero", () =>
            {
                var prop = GameDriver.Plan.Props.First(prop => prop.Kind == kind).Position;
                var (spot, way) = (prop + new Vector3(east, 0f, north), new Vector3(enemyEast - east, 0f, enemyNorth - north));
                _player.Teleport(spot, way.Normalized());
                _enemy = Spawn("City_Melee_GangRed", way);
            })
            .Until("he is here", () => Vector3.Distance(_enemy.Body.Position, _player.Position) < 1.5f, within: 4));

    [Fact]
    public void A_heavy_raises_his_fists_until_he_has_his_baton_back()
    {
        Stage.Play(_player.Begin("A baton")
            .Do("a heavy appears", () => _enemy = Stand("City_Baton_Jock", new Vector3(1.5f, 0f, 4f)))
            .Wait(0.8)
            .Expect("he shoulders it", () => !IsOnGuard())
            .Do("he loses it", () => _enemy.Weapons.DropCurrentWeapon(destroy: false, Maths.Right, startTriggers: false))
            .Wait(0.6)
            .Screenshot("fists")
            .Expect("his fists are up", IsOnGuard)
            .Do("he has it again", () => _enemy.Weapons.EquipWeapon(_enemy.Weapons.LastDroppedWeapon))
            .Wait(0.8)
            .Expect("he shoulders it again", () => !IsOnGuard()));

        // The other hand than the baton's hangs down meanwhile.
        bool IsOnGuard() => _enemy.Animator.GetBone(HumanBone.LeftHand)!.Position.Y > _enemy.Animator.GetBone(HumanBone.Chest)!.Position.Y;
    }

    [Fact]
    public void A_heavy_s_charge_hits_once_and_knocks_a_club_out_of_the_hero_s_hand()
    {
        var hits = 0;
        Stage.Play(_player.Begin("Charge")
            .Do("a heavy appears", () =>
            {
                _player.Teleport(GameDriver.Plan.Streets[0].To.Position.ToVector3(), Maths.Forward);
                _enemy = Spawn("City_Baton_Jock", new Vector3(0f, 0f, 5f));
                _player.Hero.Weapons.EquipWeapon(_enemy.Stats.Preset.Weapons[0]);
                _player.Service<SignalBus>().Subscribe<SubtractUnitHealthSignal>(
                    signal => hits += signal.Unit == _player.Hero && IsCharging() ? 1 : 0);
            })
            .Until("he charges", IsCharging, within: 20)
            .Until("he has run past", () => !IsCharging(), within: 5)
            .Expect("one hit", () => hits == 1)
            .Expect("the club is gone", () => _player.Hero.Weapons.CurrentWeapon is null));

        bool IsCharging() => _enemy.CombatManager.ActiveSkills.RunningSkill is RageRunFromTokenSkill;
    }

    [Fact]
    public void A_generator_breaks_with_a_bang()
    {
        var sounds = new RecordingSoundDevice();
        Stage.Play(_player.Begin("A generator")
            .Do("it stands there", () =>
            {
                _enemy = Stand("City_Fixed_Generator", new Vector3(-2f, 0f, 5f));
                Runtime.Current.Audio.Device = sounds;
            })
            .Wait(0.5)
            .Do("break it", () => LastBlowScenarios.Fell(_enemy))
            .Wait(0.1)
            .Screenshot("bang")
            .Expect("it is heard", () => sounds.Heard.Contains("Explosion")));
    }

    private IUnit Stand(string kind, Vector3 offset) => _player.SpawnEnemy(new UnitId(kind), _player.Position + offset, -Maths.Forward);

    private IUnit Spawn(string kind, Vector3 offset)
    {
        var enemy = _player.Service<IUnitFactory>().SpawnEnemy(
            _player.Service<IUnitsDatabase>().Get(new UnitId(kind)), _player.Position + offset, Maths.LookRotation(-offset),
            _player.Brain.Id, new EnemyGroupId("Test"), activateGameObject: true);
        enemy.IsActive = true;
        enemy.Body.Transform!.Require<EnemyController>().EnableAI = true;
        return enemy;
    }
}
