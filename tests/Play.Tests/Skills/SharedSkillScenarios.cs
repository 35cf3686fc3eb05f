using System.Collections;
using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Content.Combat;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Navigation;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Finishers;
using Skyline.Skills.Combat.Summons;
using Skyline.Skills.Combat.Summons.Drones;
using Skyline.Skills.Combat.Webs;
using Skyline.Skills.Framework;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Lends Velkar the skills and summons that his own tree lacks.</summary>
public sealed class SharedSkillScenarios
{
    private readonly GameDriver _player = new();
    private readonly SkillArena _arena;

    public SharedSkillScenarios() => _arena = new SkillArena(_player);

    private IUnit Hero => _player.Hero;

    [Fact]
    public void The_ultimate_its_launcher_the_test_strands_and_the_drones_work() => _player.Begin("Shared skills")
        .Until("an ultimate is paid for and plays its combo from the start", Run(Ultimate()), within: 30)
        .Until("the launcher starts the last available finisher", Run(Launcher()), within: 30)
        .Until("test strands come and go", Run(TestStrands()), within: 30)
        .Until("drones share out the enemies and shoot", Run(Drones()), within: 30)
        .Run();

    private static int Lost(IUnit unit) => unit.State.HealthLimit.Value - unit.State.Health.Value;

    private static UltimateSkillModel CreateUltimate(string key, int attacks) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Ultimate,
        Combo = new ComboModel { Attacks = [.. Enumerable.Range(0, attacks).Select(static i => ComboHits.Light(i, 1f + i, hit: 0))] },
    };

    private static bool IsAvailable(IActiveSkill skill) => skill.IsAvailable(SkillFamilies.Ultimate, ButtonState.None);

    private static StunTurretShotData Shot(float damage) => new()
    {
        ProjectileKey = ThreadPools.Ball, ProjectileSpeed = 30f, ProjectileRotationSpeed = 30f, Damage = ComboHits.Light(0, damage, hit: 0),
    };

    private static SceneObject BuildDrone()
    {
        var drone = new SceneObject("Drone");
        var gun = new SceneObject("Gun", drone) { LocalPosition = Maths.Up * 1.5f };
        drone.Add(new FireflyDrone
        {
            Head = gun,
            Gun = gun,
            Agent = drone.Add<NavMeshAgent>(),
            AttackSphere = new SceneObject("Range", drone),
            Laser = gun.Add<Line>(),
        });
        return drone;
    }

    private IEnumerable Ultimate()
    {
        yield return _arena.Reset();
        var enemy = _arena.Spawn(ThugDefinition.Blue, ahead: 1.2f);
        var skill = Hero.CombatManager.ActiveSkills.Add(CreateUltimate("Two blows", attacks: 2));
        Hero.State.ReceiveAttackPower(Hero.State.AttackPowerForUltimate - 1f);
        Assert.False(IsAvailable(skill));
        Hero.State.ReceiveAttackPower(1f);
        Assert.True(IsAvailable(skill));

        var comboEnds = new List<bool>();
        Hero.CombatManager.OnDamageSend += damage => comboEnds.Add(damage.HasAttributes(DamageAttributesUtility.ComboFinished));
        skill.Use(ButtonState.None);
        Assert.Equal(0f, Hero.State.AttackPower.Value);
        yield return Until(() => comboEnds.Count == 1, 1f);
        skill.Interrupt();
        yield return Seconds(0.6f);
        skill.Use(ButtonState.None);
        yield return Until(() => _player.Skill == "", 3f);
        Assert.Equal([false, false, true], comboEnds);
        Assert.Equal(SkillStatus.Success, skill.Status);
        Assert.True(Lost(enemy) > 0);
    }

    private IEnumerable Launcher()
    {
        yield return _arena.Reset();
        UltimateSkillModel[] models = [CreateUltimate("Weak", 1), CreateUltimate("Strong", 1), CreateUltimate("Empty", 0)];
        var skills = Hero.CombatManager.ActiveSkills;
        Array.ForEach(models, model => skills.Add(model));
        var launcher = skills.Add(new FatalityLauncherModel
        {
            Key = "Test", SkillFamily = SkillFamilies.Ultimate, Fatality = [null, .. models, CreateUltimate("Not owned", 1)],
        });
        Assert.False(IsAvailable(launcher));
        Hero.State.ReceiveAttackPower(Hero.State.AttackPowerForUltimate);
        Assert.True(IsAvailable(launcher));
        launcher.Use(ButtonState.None);
        yield return Seconds(0.1f);
        Assert.Same(skills.Get(models[1]), skills.RunningSkill);
        Assert.True(UnitUtils.HasAttribute(Hero, UnitAttributesUtility.UsingSkill));
        Assert.Equal(0f, Hero.State.AttackPower.Value);
    }

    private IEnumerable TestStrands()
    {
        yield return _arena.Reset();
        var skill = Hero.CombatManager.ActiveSkills.Add(new TestWebSkillModel
        {
            Key = "Test", DespawnDelay = 0.4f, WebList = [new(HumanBone.LeftHand, 5f, 0.2f), new(HumanBone.RightHand, 8f, 0.3f)],
        });
        foreach (var isCut in new[] { false, true })
        {
            skill.Use(ButtonState.None);
            yield return Seconds(0.05f);
            Assert.Equal((2, true), (_arena.Strands, UnitUtils.HasAttribute(Hero, UnitAttributesUtility.ForceMoving)));
            yield return Seconds(isCut ? 0f : 0.75f);
            skill.Interrupt();
            yield return Seconds(0.05f);
            Assert.Equal(isCut ? SkillStatus.Failed : SkillStatus.Success, skill.Status);
            Assert.Equal((0, false), (_arena.Strands, UnitUtils.HasAttribute(Hero, UnitAttributesUtility.ForceMoving)));
        }
    }

    private IEnumerable Drones()
    {
        yield return _arena.Reset();
        var (near, far) = (_arena.Spawn(ThugDefinition.Blue, ahead: 5f, right: 4f), _arena.Spawn(ThugDefinition.Blue, ahead: 14f));
        var (first, second) = (SpawnDrone(), SpawnDrone());
        yield return Seconds(0.2f);
        Assert.Null(first.State.Target);

        near.State.HasAgro = far.State.HasAgro = true;
        yield return Seconds(0.5f);
        Assert.Equal((near, far), (first.State.Target, second.State.Target));
        Assert.True(first.Laser.IsEnabled && Lost(near) + Lost(far) == 0, "They aim, but have to reload first.");
        yield return Until(() => Lost(near) > 0 && Lost(far) > 0, 4f);
        Assert.True(Lost(near) is > 0 and < 20 && Lost(far) is > 0 and < 20, $"Shots took {Lost(near)} and {Lost(far)}.");

        yield return Push(PadButton.East);
        yield return Seconds(0.6f);
        Assert.True(Lost(near) >= 20 && Lost(far) >= 20, $"With the rockets, {Lost(near)} and {Lost(far)}.");

        Hero.CombatManager.SendDamage(ThreadHits.Finishing(1000f), [near, far]);
        yield return Seconds(0.5f);
        Assert.False(first.Laser.IsEnabled || second.Laser.IsEnabled);
        _player.Service<ISummonsManager>().DestroyAll<StunTurretModel>();
        yield return null;
        Assert.True(first.IsAlive);
        _player.Service<ISummonsManager>().DestroyAll<FireflyDroneModel>();
        yield return null;
        Assert.False(first.IsAlive || second.IsAlive);
    }

    private FireflyDrone SpawnDrone()
    {
        var (id, drone) = (new GameObjectAssetId("Test.Drone"), BuildDrone());
        var assets = (AssetDatabase)_player.Service<IAssetDatabase>();
        assets.GameObjectAssetSet.RemoveAll(asset => asset.Id == id);
        assets.GameObjectAssetSet.Add(new GameObjectAsset(id, new Template<FireflyDrone>("Drone", () => drone)));
        assets.Initialize();
        _player.Service<ISummonsManager>().Spawn(Center + Maths.Forward, Quaternion.Identity, new FireflyDroneModel
        {
            PrefabId = id,
            Summoner = Hero,
            IsRocketShotAvailable = true,
            LaunchRocketSkillFamily = SkillFamilies.Evade,
            MoveSpeed = 6f,
            MaxRotationSpeed = 360f,
            DesiredDistance = 3f,
            ChangeDestinationOffsetPeriod = 10f,
            TeleportDistance = 2f,
            AttackRange = 5f,
            ReloadTime = 1.5f,
            ReachTargetLaserDuration = 0.2f,
            SpawnEffect = EffectTags.WebHit,
            ShotData = Shot(3f),
            RocketData = Shot(20f),
        });
        return drone.Require<FireflyDrone>();
    }
}
