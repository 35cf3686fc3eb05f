/*
 * Builds a unit that really moves and falls in the running game's physics, while its animator,
 * skills, reactions, cameras and input are fakes that a test can set and inspect. The constructor
 * wires everything in a fixed order: unit and state, animator values, body and detector, movement
 * with its state machine factory, stats, scene, and finally the build event. Afterwards a test
 * steers with Steer, runs frames and reads Position, Body or State. A game must already be
 * running, because layers, scenes and the output camera are taken from Runtime.Current.
 */
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Content.Heroes.Velkar;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement;
using Skyline.Movement.Machines;
using Skyline.Movement.States;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.Detection;
using Skyline.Units.Presets;
using Skyline.Units.States;
using Skyline.Units.Stats;
using Skyline.Utilities.Geometry;

namespace Skyline.Tests.Movement;

/// <summary>A unit with a real body, state, wall detector and movement; its animator and skills are fakes.</summary>
public sealed class Walker
{
    /// <summary>A hero who walks along what he perches on.</summary>
    public const string BeamWalker = "BeamWalker";

    /// <summary>
    /// Shared by all walkers and only read, so that the fake animator can report the lengths of the
    /// common clips.
    /// </summary>
    private static readonly TriggerTable Timings = new([new CommonAnimations(new ClipLibrary()).Set]);

    public static MovementStats HeroSpeeds => new VelkarDefinition().Speeds;

    public static MovementStats GiantSpeeds => new()
    {
        WalkSpeed = 6f, RunSpeed = 5f, RotateAcceleration = 360f, MovementSpeedAcceleration = 20f, MovementSpeedFading = 24f,
    };

    /// <summary>
    /// The id serves as object name, preset key and unit id. To get one of the machines added in
    /// Machines, it must equal that entry's Id, as BeamWalker does.
    /// </summary>
    public Walker(MovementStats stats, Vector3 position, UnitType team = UnitType.Player, string id = "Velkar")
    {
        var layers = Runtime.Current.Physics.Layers;
        // Only enemies get the enemy layer; a unit of any other team collides as a player.
        var thing = new SceneObject(id)
        {
            Position = position, Layer = layers[team == UnitType.Enemy ? WorldLayers.Enemy : WorldLayers.Player],
        };
        var settings = Dummy.Of<IUnitSettings>(
            (nameof(IUnitSettings.GravityAcceleration), MovementTuning.Gravity),
            (nameof(IUnitSettings.MaxFallSpeed), MovementTuning.MaxFallSpeed),
            (nameof(IUnitSettings.CalculatedConditions), Array.Empty<ICalculatedUnitAttributeCondition>()));
        // The fakes used here exist already, since property initializers run before the
        // constructor's body. The state and the unit share one settings object.
        Unit = thing.Add(new StubUnit
        {
            Team = team,
            Settings = settings,
            State = new UnitState(settings, Dummy.Of<IAttackPowerConfiguration>()),
            Animator = UnitAnimator,
            Input = Dummy.Of<IUnitInput>((nameof(IUnitInput.ReactiveDirection), new ReactiveProperty<Vector3>(Vector3.Zero))),
            CombatManager = Dummy.Of<ICombatManager>(
                (nameof(ICombatManager.ActiveSkills), Skills), (nameof(ICombatManager.ReactionManager), Reactions)),
            Stats = Dummy.Of<IUnitStats>(
                (nameof(IUnitStats.Preset), new UnitPreset { SecretUniqueKey = id, Id = new UnitId(id), Skin = null! })),
        });
        // Rewrites CanMove at each attribute change, so a value that a test sets by hand lasts
        // only until the next attribute is applied or removed.
        Unit.State.Attributes.OnAttributesChanged += () => Unit.CanMove = !Unit.State.Attributes.Has(UnitAttributesUtility.Landing);
        // The model must count as present, because a unit whose IsExist is false cuts the movement
        // pass short for the units behind it.
        Dummy.Set(UnitAnimator, nameof(IUnitAnimator.IsExist), true);
        Dummy.Set(UnitAnimator, nameof(IUnitAnimator.RootRotation), Quaternion.Identity);
        Dummy.Set(UnitAnimator, nameof(IUnitAnimator.SkinTransform), new SceneObject("Figure", thing));
        // Movement code that times itself by the return value of SetTrigger gets a clip's length
        // here instead of a fixed number.
        Dummy.Set(UnitAnimator, nameof(IUnitAnimator.SetTrigger), (Func<AnimatorTriggerInfo, float>)Measure);
        // The body and the detector are set on the unit before the movement is added, so the
        // movement finds them there.
        AddBody(thing, layers);
        Movement = thing.Add<ThirdPersonMovement>();
        Unit.Movement = Movement;
        // The two Construct overloads hand over different things: this one the layers and a speed
        // scale of 0.25, the next one the source of the state machine. Both come before the build
        // event at the end.
        Movement.Construct(MovementLayers.Create(layers), Dummy.Of<IDevelopmentSettings>((nameof(IDevelopmentSettings.UnitsSpeed), 0.25f)));
        Movement.Construct(new AbstractMovementStateMachineFactory(
            Machines(), Cameras, Input, Dummy.Of<IRotationInput>(), Dummy.Of<IGameFeaturesConfiguration>()));
        Movement.SetSettings(stats);
        Runtime.Current.Scenes.Add(thing);
        // Comes last, when factory, stats and scene are in place. TableMovementTest raises it
        // again after it has handed over a factory of its own.
        Dummy.Raise(Unit.CombatManager, nameof(ICombatManager.OnBuildComplete));
    }

    public StubUnit Unit { get; }

    public ThirdPersonMovement Movement { get; }

    public IUnitAnimator UnitAnimator { get; } = Dummy.Of<IUnitAnimator>();

    public IActiveSkillsManager Skills { get; } = Dummy.Of<IActiveSkillsManager>();

    public IUnitReactionManager Reactions { get; } = Dummy.Of<IUnitReactionManager>();

    public ICameraManager Cameras { get; } = Dummy.Of<ICameraManager>(
        (nameof(ICameraManager.PlayerCamera), Dummy.Of<IThirdPersonCamera>((nameof(IThirdPersonCamera.Forward), Vector2.UnitY))));

    /// <summary>
    /// The direction is a concrete ReactiveProperty because Steer casts it back to write to it;
    /// another implementation would break that cast.
    /// </summary>
    public IInputManager Input { get; } = Dummy.Of<IInputManager>(
        (nameof(IInputManager.States), new InputStates(0.2f)), (nameof(IInputManager.Input), new ReactiveProperty<Vector2>(Vector2.Zero)));

    public IUnitBody Body => Unit.Body;

    public Vector3 Position => Unit.Body.Position;

    /// <summary>The current movement state without its common suffix.</summary>
    public string State => Movement.CurrentMoveTactic?.Replace("MovementState", "") ?? "";

    /// <summary>Holds the stick in a direction of the world.</summary>
    public void Steer(float x, float z)
    {
        // Turns the world direction into the stick of a player who looks through the output
        // camera, not through the fake in Cameras. With a camera facing +z the stick is (x, z).
        // With one facing +x, the world direction (1, 0) becomes the stick (0, 1), which is
        // straight ahead.
        var camera = Runtime.Current.Cameras.Output.Forward.ToHorizontalVector2().Normalized();
        var stick = new Vector2(x * camera.Y - z * camera.X, x * camera.X + z * camera.Y);
        ((ReactiveProperty<Vector2>)Input.Input).Value = stick;
        ((ReactiveProperty<Vector3>)Unit.Input.ReactiveDirection).Value = new Vector3(x, 0f, z);
        // The state keeps both forms: the stick relative to the camera and the direction in the
        // world. Move gets the one in the world.
        Unit.State.PureStickDirection = stick;
        Unit.State.StickDirection = new Vector2(x, z);
        Movement.Move(new Vector2(x, z), isRun: true);
    }

    /// <summary>
    /// A trigger and value that the table doesn't know take 0 seconds.
    /// </summary>
    private static float Measure(AnimatorTriggerInfo trigger) => Timings.Find(trigger.ParameterName, trigger.ParameterValue)?.Length ?? 0f;

    private void AddBody(SceneObject thing, LayerTable layers)
    {
        // The capsule reaches from 0 to 1.8 m, so the unit's position is at its feet. This one
        // object serves as base, climb and glide collider, and changing it changes all three.
        var collider = new CharacterControllerConfig { Center = new Vector3(0f, 0.9f, 0f), Radius = 0.35f, Height = 1.8f };
        // Shorter and thinner than the other: it spans 0.2 to 1.6 m above the feet, which keeps it
        // off the ground on a wall.
        var wallCollider = new CharacterControllerConfig { Center = new Vector3(0f, 0.9f, 0f), Radius = 0.3f, Height = 1.4f };
        thing.Add<CharacterController>();
        var body = thing.Add(new UnitBody
        {
            BaseCollider = collider, ClimbCollider = collider, WallRunningCollider = wallCollider, GlideCollider = collider,
            EnableOverlapRecovery = true,
        });
        Unit.Body = body;
        Unit.Detector = thing.Add(new ObstaclesDetector
        {
            Settings = new ObstaclesDetectorSettings
            {
                WallsLayer = layers.MaskOf(WorldLayers.Environment, WorldLayers.Stage), WallMinimalHeight = 1f, WallRayLength = 3f,
                DetectEgdeDistance = 0.6f,
            },
        });
    }

    private static MovementStateMachineFactoryConfiguration Machines()
    {
        // Starts from the machines of the hero roster and adds two entries for tests. The set is
        // built anew for each walker, so additions don't leak from one to another.
        var machines = MovementMachines.Create(HeroRoster.Create().OfType<HeroDefinition>());
        machines.UnitMovementFactoryTypeSet.Add(new UnitMovementFactoryTypeContainer
        {
            Id = new UnitId("Gromdar"),
            FactoryType = MovementStateMachineFactoryType.Gromdar,
            Settings = new ThirdPersonMovementSettings
            {
                GroundedSettings = MovementTuning.Ground(secondsUntilAcceleration: 2.5f),
                GroundedAccelerationSettings = new GroundedAccelerationMovementSettings
                {
                    MaxSpeed = 9.6f,
                    AccelerationTime = 2f,
                    DeccelerationTime = 0.7f,
                    AngularSpeedSlowdown = 3f,
                    AngularSpeedSlowdownCurve = Curve.Linear((0f, 0f), (1f, 1f)),
                },
                FreeFallSettings = FallTuning.Create(),
            },
        });
        // Uses the Velkar machine under an id of its own, with perch settings in which only the
        // angle for jumping off an edge differs from the tuning.
        machines.UnitMovementFactoryTypeSet.Add(new UnitMovementFactoryTypeContainer
        {
            Id = new UnitId(BeamWalker),
            FactoryType = MovementStateMachineFactoryType.Velkar,
            Settings = new ThirdPersonMovementSettings
            {
                GroundedSettings = MovementTuning.Ground(secondsUntilAcceleration: -1f),
                FreeFallSettings = FallTuning.Create(),
                OnPillarSettings = PerchTuning.Create() with { ZipEdgeJumpOffMinAngle = 45f },
            },
        });
        return machines;
    }
}
