using System.Numerics;
using Skyline.App.Installers;
using Skyline.Combat.Damage;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Skills.Combat;
using Skyline.Skills.Graph;
using Skyline.Skills.Graph.Authoring;
using Skyline.Skills.Graph.Nodes.Arithmetic;
using Skyline.Skills.Graph.Nodes.Conditions;
using Skyline.Skills.Graph.Nodes.Hits;
using Skyline.Skills.Graph.Nodes.Launchers;
using Skyline.Skills.Graph.Nodes.Members;
using Skyline.Skills.Graph.Nodes.ObjectMotion;
using Skyline.Skills.Graph.Nodes.Providers;
using Skyline.Skills.Graph.Nodes.Queries;
using Skyline.Skills.Graph.Nodes.UnitMotion;
using Skyline.Skills.Graph.Nodes.Visuals;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;
using static Skyline.Skills.Graph.Authoring.Steps;

namespace Skyline.Tests.Skills.Graph;

public sealed class GraphNodeTests : GraphTest
{
    private readonly DamageObject _hit = ComboHits.Light(0, 5f, 0);

    [Theory]
    [InlineData(7, 2, "3")]
    [InlineData(-7, 2, "-3")]
    [InlineData(5, 0, "-2147483648")]
    [InlineData(0, 0, "0")]
    public void Integers_divide_through_floats(int a, int b, string expected)
    {
        var result = Graph.Variable("Result", new IntSharedVariable());
        Assert.Equal(expected, Run(
            new IntegerOperationTaskNode { Value1 = a, Action = MathOperator.Divide, Value2 = b, Result = result }, Tell(result)));
    }

    [Fact]
    public void A_dash_finds_the_unit_ahead_and_ends_at_its_near_side_with_a_hit()
    {
        var (near, far) = (Enemy(0f, 6f), Enemy(0f, 9f));
        var target = Graph.Variable("Target", new UnitSharedVariable());
        var dash = new DashConfig
        {
            JumpAnimation = Triggers.Jump, DamageAnimation = Triggers.Attack, JumpCurve = Curve.Linear((0f, 0f), (1f, 1f)), Damage = _hit,
        };
        var gap = Graph.Variable("Gap", new FloatSharedVariable());

        Assert.Equal("touching", Run(
            new GetForwardTargetTaskNode { Distance = 20f, Layer = LayerMask.Of(UnitUtils.EnemyLayer), OutputTarget = target },
            Meanwhile(
                UntilEvent(AnimatorEventsConfig.CHECK_FOR_HIT),
                new GetUnitsDistanceTaskNode { Target = target, BetweenColliders = true, Distance = gap },
                If(new CompareFloatTaskNode { Value1 = gap, LogicOperator = LogicOperator.Less, Value2 = 0.3f }, Tell("touching"))),
            new DashTaskNode { Target = target, DashConfig = dash }));
        Assert.Equal((true, false), (IsHurt(near), IsHurt(far)));
    }

    [Fact]
    public void A_splash_hits_the_bodies_that_reach_into_it_but_spares_the_target()
    {
        AbstractUnit[] enemies = [Enemy(0f, 5f), Enemy(2.2f, 5f), Enemy(-2.6f, 5f)];

        Run(Delay(0.2f), new SplashDamageExceptTargetTaskNode
        {
            Damage = _hit, Radius = 2f, ExplosionPoint = new Vector3(0f, 0f, 5f), Target = enemies[0],
        });

        Assert.Equal([false, true, false], enemies.Select(IsHurt));
        Assert.Null(_hit.TemporaryData.Inflictor);
    }

    [Fact]
    public void An_object_follows_its_curve_to_the_end_without_overshooting_even_after_an_interrupt()
    {
        var thing = Runtime.Current.Scenes.Add(new SceneObject("Thing"));
        var skill = Use([new MoveByCurveTaskNode
        {
            MovedObject = thing, Duration = 0.5f, Curve = Curve.Linear((0f, 0f), (1f, 1.5f)),
            StartPosition = new UnitRootPositionProvider { Unit = Graph.Unit },
            TargetPosition = new RotateVectorUtilityProvider
            {
                VectorNode = new Vector3PositionProviderTaskNode { Vector = Vector3.UnitZ }, ExtraRotation = new Vector3(0f, 90f, 0f),
            },
        }]);
        Fight.Play(0.1f);
        skill.Interrupt();
        Fight.Play(0.6f);

        Assert.InRange(Vector3.Distance(thing.Position, Vector3.UnitX), 0f, 0.001f);
    }

    [Fact]
    public void A_bouncing_shield_comes_back_when_its_target_is_destroyed_in_flight()
    {
        var (held, carried) = (Runtime.Current.Scenes.Add(new SceneObject("Held")), Runtime.Current.Scenes.Add(new SceneObject("Carried")));
        var (first, second) = (Enemy(0f, 10f), Enemy(4f, 10f));
        var hand = new BonePositionProvider { Unit = Graph.Unit, Bone = HumanBone.RightHand };
        var skill = Use([new BounceShieldTaskNode
        {
            StartPosition = hand, TargetPosition = hand, Unit = Graph.Unit, MovedObject = carried, Speed = 20f,
            Units = new List<AbstractUnit> { first, second }, MinUnitsCount = 2, MaxUnitsCount = 2, ButtonState = Graph.Button,
            DamageVariable = _hit, ShieldTransform = held, ShieldPrefab = GlobalInstaller.Alone("Shield", () => new Highlight()),
        }]);
        Fight.Play(0.2f);
        Assert.False(held.IsActive);
        first.Object.Destroy();

        Assert.True(Fight.PlayUntil(() => Vector3.Distance(carried.Position, second.Body.Position) < 1.5f));
        Assert.True(Fight.PlayUntil(() => !skill.IsUsed));
        Assert.Equal((true, true, null), (held.IsActive, carried.IsAlive, carried.Parent));
        Assert.Empty(Fight.Errors);
    }

    [Fact]
    public void An_object_visits_the_first_units_of_a_path_while_another_follows_it()
    {
        var (leader, follower) = (Runtime.Current.Scenes.Add(new SceneObject("Lead")), Runtime.Current.Scenes.Add(new SceneObject("Tail")));
        var (first, skipped, end) = (Enemy(0f, 6f), Enemy(0f, 14f), new Vector3(5f, 1f, 0f));
        var flight = new MoveByPathTaskNode
        {
            MovedObject = leader, Speed = 20f,
            StartPosition = new UnitRootPositionProvider { Unit = Graph.Unit },
            Path = new UnitsPathPositionProvider { Units = new([first, skipped]), TargetBone = HumanBone.Chest, TargetsCount = 1 },
            TargetPosition = new Vector3PositionProviderTaskNode { Vector = end },
        };
        var skill = Use(
            [Meanwhile(Delay(0f), new FollowTaskNode { MovedObject = follower, FollowPosition = flight, UntilRun = flight }), flight]);
        var farthest = 0f;

        Assert.True(Fight.PlayUntil(() => (farthest = MathF.Max(farthest, follower.Position.Z)) >= 0f && !skill.IsUsed));
        Assert.InRange(farthest, 5f, 6.5f);
        Assert.InRange(Vector3.Distance(follower.Position, end), 0f, 0.7f);
        Assert.Empty(Fight.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_projectile_splashes_the_foe_beside_its_target(bool explodesNearIt)
    {
        var (target, beside, far) = (Enemy(0f, 8f), Enemy(1.5f, 8f), Enemy(7f, 8f));
        var (muzzle, ahead) = (new Vector3(0f, 1.2f, 1f), Vector3.UnitZ);
        var flight = new ToUnitProjectileMovementGeneratorTaskNode { Target = target, Bone = HumanBone.Chest, MovementSpeed = 20f };
        Step fire = explodesNearIt
            ? new LaunchProjectileTaskNode
            {
                ProjectileName = Projectiles.Bolt, ProjectileLifetime = 2f, Damage = _hit, MovementNode = flight, SplashRadius = 3f,
                ReceiveDamage = true, HitBots = true, EnableSpalash = true, ExplosionTriggerDistance = 1.2f,
                StartPosition = new Vector3PositionProviderTaskNode { Vector = muzzle },
                Direction = new Vector3PositionProviderTaskNode { Vector = ahead },
            }
            : new SpawnProjectileTaskNode
            {
                ProjectileName = Projectiles.Bolt, ProjectileLifetime = 2f, Damage = _hit, MovementNode = flight, SplashRadius = 3f,
                ReceiveDamage = true, HitBots = true, DestroyOnHit = true, SplashDamage = _hit,
                SpawnPosition = muzzle, SpawnDirection = ahead,
            };

        Run(Delay(0.2f), fire, Delay(1f));

        Assert.Equal((true, true, false), (IsHurt(target), IsHurt(beside), IsHurt(far)));
    }

    [Fact]
    public void Only_listed_methods_are_called_by_name()
    {
        var parent = Runtime.Current.Scenes.Add(new SceneObject("Parent") { Position = new Vector3(5f, 0f, 0f) });
        var made = Graph.Variable("Made", new TransformSharedVariable());

        Run(
            new CreateObjectTaskNode { ObjectName = "Child", ObjectParent = parent, ObjectOutput = made },
            new InvokeMethodTaskNode { SelectedObject = made, Method = "Destroy" },
            new InvokeMethodTaskNode { SelectedObject = made, Method = "LookAt", Parameter2 = new Vector3SharedVariable(Vector3.UnitX) },
            Delay(0.1f));

        var child = Assert.Single(parent.Children);
        Assert.Equal(new Vector3(-5f, 0f, 0f), child.LocalPosition);
        Assert.InRange(Vector3.Distance(child.Forward, Vector3.UnitX), 0f, 0.001f);
    }

    [Fact]
    public void Routes_read_and_write_listed_members_only()
    {
        var value = Graph.Variable("Value", new FloatSharedVariable());
        DamageSharedVariable damage = _hit;

        Assert.Equal("9", Run(
            new SetFieldValueTaskNode { EditedObject = damage, FieldRoute = "Data/Damage", NewValue = new FloatSharedVariable(9f) },
            new FieldSelectorTaskNode { Source = damage, FieldRoute = "Data/Damage", Result = value },
            Tell(value)));
        Assert.All(["Data//Damage", "TemporaryData", "Data/Nothing"], route => Assert.False(SkillContextUtility.SetField(_hit, 1f, route)));
    }

    [Theory]
    [InlineData(1, "3")]
    [InlineData(3, "-1")]
    [InlineData(4, "4")]
    public void The_next_knockdown_of_a_combo_is_found(int current, string expected)
    {
        var combo = new ComboModel { Attacks = [_hit, _hit, _hit, ComboHits.Final(3, 9f), _hit] };
        var found = Graph.Variable("Found", new IntSharedVariable(-1));

        Assert.Equal(expected, Run(
            new GetKillAttackTaskNode { Combo = combo, CurrentAttackIndex = current, OutputAttackIndex = found }, Tell(found)));
    }

    [Fact]
    public void A_list_can_be_filtered_twice_and_the_target_moves_on_to_the_nearest_other_unit()
    {
        var (a, b, stunned, far) = (Enemy(0f, 2f), Enemy(0f, 5f), Enemy(0f, 3f), Enemy(0f, 9f));
        stunned.State.Attributes.TryApply(UnitAttributesUtility.Stunned);
        var units = Graph.Variable("Units", new UnitListSharedVariable([a, stunned, far, b]));
        var target = Graph.Variable("Target", new UnitSharedVariable(a));
        var awake = new UnitConditionPreset { Condition = AttributeConditions.LacksAll(UnitAttributesUtility.Stunned) };

        Assert.Equal("b", Run(
            new SortUnitsListTaskNode { Units = units, ConditionPreset = awake },
            new SortUnitsListTaskNode { Units = units, ConditionPreset = awake },
            new GetClosestUnitTaskNode { Position = Vector3.Zero, Units = units, Target = target },
            If(new CompareTaskNode { Value1 = target, Value2 = new UnitSharedVariable(b) }, Tell("b"))));
    }

    private static bool IsHurt(IUnit unit) => unit.State.HealthNormalized < 1f;
}
