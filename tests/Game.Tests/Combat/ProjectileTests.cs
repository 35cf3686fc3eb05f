using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.LongAttacks;
using Skyline.Combat.Loot;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Resources;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Throws;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Creation;

namespace Skyline.Tests.Combat;

/// <summary>The hero fires pooled projectiles down a row of three enemies.</summary>
public sealed class ProjectileTests : IDisposable
{
    private static readonly Vector3 Muzzle = new(0f, 1.2f, 0.1f);

    private readonly FightFixture _arena = new();
    private readonly IUnit _hero;
    private readonly IUnit[] _row;

    public ProjectileTests()
    {
        _hero = _arena.SpawnHero();
        _row = [.. new[] { 4f, 6f, 12f }.Select(z => _arena.SpawnEnemy(ThugDefinition.Red, new Vector3(0f, 0f, z)))];
        _arena.Play(0.2f);
    }

    /// <summary>The health that each enemy has lost.</summary>
    private IEnumerable<int> Losses => _row.Select(static unit => unit.State.HealthLimit.Value - unit.State.Health.Value);

    public void Dispose() => _arena.Dispose();

    [Theory]
    [InlineData(true, -1, new[] { true, false, false })]
    [InlineData(false, -1, new[] { true, true, true })]
    [InlineData(true, 1, new[] { false, true, false })]
    [InlineData(false, 1, new[] { true, true, false })]
    public void A_fast_projectile_stops_at_the_first_unit_unless_it_pierces_or_is_meant_for_another(bool stopOnHit, int target, bool[] hit)
    {
        var hits = 0;
        _hero.CombatManager.OnDamageSend += _ => hits++;

        Arm(Straight(_row.ElementAtOrDefault(target))).StartMovement(Muzzle, Maths.Forward, stopOnHit);
        _arena.Play(0.5f);

        Assert.Equal(hit, Losses.Select(static loss => loss > 0));
        Assert.Equal(hit.Count(static isHit => isHit), hits);
    }

    [Theory]
    [InlineData(24)]
    [InlineData(90)]
    public void A_shot_keeps_its_speed_at_any_frame_rate(int framesPerSecond)
    {
        var projectile = Arm(Straight(null));
        projectile.StartMovement(Maths.Up * 20f, Maths.Forward, stopOnHit: true);
        Play(0.5f, framesPerSecond);

        Assert.InRange(projectile.Object.Position.Z, 40f, 45f);
    }

    [Fact]
    public void A_homing_shot_that_has_missed_flies_on_instead_of_whirling_round_its_target()
    {
        var config = new ProjectileMovementConfig { Speed = 45f, TurnToTargetSpeed = 20f };
        var projectile = Arm(new ForwardProjectileMovement(config, new PositionProjectileTarget(new Vector3(1f, 20f, 8f))));
        projectile.StartMovement(Maths.Up * 20f, Maths.Forward, stopOnHit: true);
        _arena.Play(0.5f);

        Assert.InRange(projectile.Object.Position.Z, 18f, 25f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_shot_hits_whoever_runs_from_it(bool isAimed)
    {
        var runner = _row[2];
        var chest = new TransformProjectileTarget(runner.Animator.GetBone(HumanBone.Chest));
        var config = new ProjectileMovementConfig { Speed = 45f, Target = runner };
        Arm(isAimed ? new AimProjectileMovement(config, chest) : new ForwardProjectileMovement(config, null))
            .StartMovement(Muzzle, Maths.Forward, stopOnHit: true);

        Assert.True(_arena.PlayUntil(
            () =>
            {
                runner.Body.Transform!.Position += Maths.Forward * (9f * Runtime.Current.Clock.FrameTime);
                return Losses.Last() > 0;
            },
            seconds: 0.5f));
    }

    [Fact]
    public void Splash_spares_the_direct_victim_and_does_not_outlast_its_flight()
    {
        var projectile = Arm(Straight(_row[0])).SetSplash(Damage(20f), radius: 3f);
        projectile.StartMovement(Muzzle, Maths.Forward, stopOnHit: true);
        _arena.Play(0.3f);
        var losses = Losses.ToArray();
        Assert.True(losses is [> 0 and < 20, >= 20, 0]);

        Assert.Same(projectile, Arm(Straight(_row[0])));
        projectile.StartMovement(Muzzle, Maths.Forward, stopOnHit: true);
        _arena.Play(0.3f);
        Assert.Equal(losses[1], Losses.ElementAt(1));
    }

    [Fact]
    public void A_projectile_passes_excluded_units_and_a_used_fuse_does_not_arm_the_next_flight()
    {
        var projectile = Arm(Straight(null));
        projectile.StartMovement(Muzzle + Maths.Up * 5f, Maths.Forward, stopOnHit: true);
        ExplodeNearTargetComponent.Arm(
            projectile, new PositionProjectileTarget(new Vector3(0f, 0f, 5f)), new() { SplashRadiusExplode = 1f });
        Assert.True(_arena.PlayUntil(() => !projectile.IsRunning, 0.3f));

        _row[0].State.Attributes.TryApply(UnitAttributesUtility.Waiting);
        var chest = new TransformProjectileTarget(_row[1].Animator.GetBone(HumanBone.Chest));
        Arm(new ForwardProjectileMovement(new ProjectileMovementConfig { Speed = 34f, TurnToTargetSpeed = 30f }, chest))
            .SetExcludeAttributes([UnitAttributesUtility.Waiting])
            .StartMovement(Muzzle, Maths.Forward, stopOnHit: true);
        _arena.Play(0.3f);
        Assert.True(Losses.ToArray() is [0, > 0, 0]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_ball_of_a_volley_hits_its_target_though_the_first_one_binds_him(bool isBoundAlready)
    {
        var shot = _hero.CombatManager.ActiveSkills.Add(new ThreadMoves("Test", reach: 12f).Shot);
        var hits = 0;
        _hero.CombatManager.OnDamageSend += _ => hits++;
        if (isBoundAlready)
        {
            Array.ForEach(_row, static unit => unit.State.Attributes.TryApply(UnitAttributesUtility.Stunned));
        }

        shot.Use(ButtonState.Hold);
        _arena.Play(2f);

        Assert.Equal(shot.MaxCharges, hits);
    }

    [Fact]
    public void A_hero_shoots_past_whoever_he_guards()
    {
        var friend = _arena.Get<IUnitFactory>()
            .SpawnPlayerCompanion(_arena.PresetOf(ThugDefinition.Blue), new Vector3(0f, 0f, 2f), Quaternion.Identity);
        friend.State.InitHealthLimit(100);
        _arena.Play(0.2f);

        Arm(Straight(null)).SpareFriendsOf(_hero).StartMovement(Muzzle, Maths.Forward, stopOnHit: true);
        _arena.Play(0.3f);

        Assert.Equal(100, friend.State.Health.Value);
        Assert.True(Losses.ToArray() is [> 0, 0, 0]);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(30)]
    public void A_curved_flight_turns_to_the_next_unit_when_its_target_dies(int framesPerSecond)
    {
        IUnit[] targets = [_row[2], _row[1]];
        var config = new ProjectileMovementConfig
        {
            Speed = 20f, Target = targets[0], Targets = targets, ForwardDirection = Maths.Up, SideDirection = Maths.Right,
        };
        Arm(new MultipleTargetsProjectileCurveMovement(config, new UnitsListProjectileTarget(targets, HumanBone.Chest)))
            .StartMovement(Muzzle, Maths.Up, stopOnHit: true);
        Play(0.15f, framesPerSecond);
        targets[0].State.SetHealth(0);
        Play(0.8f, framesPerSecond);

        Assert.True(Losses.ToArray() is [0, > 0, _]);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(30)]
    public void An_aimed_projectile_flies_at_its_target_whichever_way_it_faces(int framesPerSecond)
    {
        var chest = new TransformProjectileTarget(_row[1].Animator.GetBone(HumanBone.Chest));
        Arm(new AimProjectileMovement(new ProjectileMovementConfig { Speed = 32f, Target = _row[1] }, chest))
            .StartMovement(Muzzle, Maths.Right, stopOnHit: true);
        Play(0.6f, framesPerSecond);

        Assert.True(Losses.ToArray() is [0, > 0, 0]);
    }

    [Fact]
    public void A_scaled_bike_keeps_the_size_of_its_hitbox_and_spares_its_rider()
    {
        var bike = new BikeCollider();
        var thing = Runtime.Current.Scenes.Add(With(bike, new BoxCollider()));
        var victims = new List<IUnit>();
        thing.LocalScale = new Vector3(6f);
        bike.DamageSending += victims.AddRange;
        bike.StartCheckHit(_hero, new DamageObject(Damage(1f)) { Collider = new DamageCollider { Size = 1f } });

        foreach (var unit in new[] { _hero, _row[0] })
        {
            thing.Position = unit.Body.ColliderCenter;
            _arena.Play(0.2f);
        }

        Assert.Equal([_row[0]], victims);
    }

    [Fact]
    public void A_poison_flask_leaves_a_field_that_hits_those_inside_a_fixed_number_of_times()
    {
        var field = new Template<PoisonField>("Field", static () => With(new PoisonField(), new BoxCollider { Size = new Vector3(2f) }));
        var skill = _hero.CombatManager.ActiveSkills.Add(new ThrowPoisonSkillModel
        {
            ThrowObject = new Template<PoisonContainer>(
                "Flask", () => With(new PoisonContainer { Field = field }, new SphereCollider(), new ThrowController())),
            ThrowTrigger = Triggers.Throw,
            ThrowDistance = 4f,
            OptimalThrowDistance = 4f,
            FlyDuration = 0.5f,
            MaxHeight = 3f,
            HeightCurve = Curve.Smooth((0f, 0f), (0.5f, 1f), (1f, 0f)),
            PoisonSettings = new PoisonSettings { Damage = Damage(3f) },
        });

        skill.Use(ButtonState.None);
        _arena.Play(4f);

        Assert.Equal([12, 0, 0], Losses);
        Assert.Null(Runtime.Current.Scenes.Find<PoisonField>());
    }

    [Fact]
    public void A_thrown_hitbox_spares_whoever_was_hit_a_moment_ago()
    {
        var attack = new ObjectLongAttack();
        var thing = Runtime.Current.Scenes.Add(With(attack, new BoxCollider()));
        var victims = new List<IUnit>();
        attack.DamageSending += victims.AddRange;
        attack.InitUnit(_hero);
        attack.StartCheckHit(new DamageObject(Damage(1f)) { Collider = new DamageCollider { Size = 1f } });

        foreach (var index in new[] { 0, 2, 0, 1 })
        {
            thing.Position = _row[index].Body.ColliderCenter;
            _arena.Play(0.2f);
        }

        Assert.Equal([_row[0], _row[2], _row[1]], victims);
    }

    [Fact]
    public void Loot_of_one_kind_is_merged_capped_and_flies_to_the_collector()
    {
        var dropper = _row[0].Body.Transform!.Require<LootDropper>();
        dropper.AddLoot(new Cash(7));
        dropper.AddLoot(new Cash(7));
        dropper.Drop(_hero.Body.Transform!);
        dropper.Drop(_hero.Body.Transform!);

        var coins = Runtime.Current.Scenes.FindAll<WorldLoot>();
        var collectedAt = new List<Vector3>();
        coins.ForEach(coin => coin.CollectEvent += () => collectedAt.Add(coin.Object.Position));
        _arena.Play(2f);

        Assert.Equal((10, 10), (coins.Count, collectedAt.Count));
        Assert.All(collectedAt, position => Assert.InRange(Vector3.Distance(position, _hero.Body.ColliderCenter), 0f, 0.6f));
    }

    private static SceneObject With(Component main, Collider trigger, params Component[] others)
    {
        var thing = new SceneObject(main.GetType().Name);
        trigger.IsTrigger = true;
        Array.ForEach([trigger, main, .. others], component => thing.Add(component));
        return thing;
    }

    private static void Play(float seconds, int framesPerSecond)
    {
        for (var frame = 0; frame < seconds * framesPerSecond; frame++)
        {
            Runtime.Current.Frame(1f / framesPerSecond);
        }
    }

    private static ForwardProjectileMovement Straight(IUnit? target) =>
        new(new ProjectileMovementConfig { Speed = 90f, Target = target }, null);

    private DamageObject Damage(float amount) => new() { Data = new DamageData { Damage = amount }, TemporaryData = { Inflictor = _hero } };

    private Projectile Arm(IProjectileMovement movement) =>
        UnitProjectileManager.Spawn(Projectiles.Bullet, Damage(5f))!.SetMovement(movement);
}
