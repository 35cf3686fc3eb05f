using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Movement.States;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>States shared by all heroes: spawn landing, run, fall, landing, cutscene and death.</summary>
public abstract class HeroMovementStateMachineFactory(
    IUnit unit, ICameraManager cameraManager, IGameFeaturesConfiguration gameFeaturesConfiguration) : BaseMovementStateMachineFactory(unit)
{
    protected ICameraManager CameraManager { get; } = cameraManager;

    protected ThirdPersonMovementStateMachine Machine { get; } = new();

    protected EmptyMovementState Empty { get; } = new(unit);

    protected LandingOnInitializationMovementState Initialization { get; } = new(unit);

    protected GroundedMovementState Grounded { get; private set; } = null!;

    protected FreeFallMovementState FreeFall { get; private set; } = null!;

    protected FreeFallLandingMovementState FreeFallLanding { get; private set; } = null!;

    public sealed override IMovementStateMachine GetStateMachine(ThirdPersonMovementSettings settings)
    {
        Grounded = new GroundedMovementState(Unit, settings.GroundedSettings, CameraManager);
        FreeFall = new FreeFallMovementState(Unit, settings.FreeFallSettings, CameraManager, gameFeaturesConfiguration);
        FreeFallLanding = new FreeFallLandingMovementState(Unit, settings.FreeFallSettings, CameraManager);
        Machine.SetState(Build(settings));
        return Machine;
    }

    /// <summary>Adds the hero's own states and transitions, and returns the initial state.</summary>
    protected abstract IBaseState Build(ThirdPersonMovementSettings settings);

    /// <summary>Adds the any-state transitions; after the spawn landing the hero enters the given state.</summary>
    protected void ConnectLife(IBaseState arrival)
    {
        var dead = new DeadMovementState(Unit);
        var cinematic = new CinematicMovementState(Unit);
        Machine.AddAnyTransition(new Transition(Initialization, IsInitializing));
        Machine.AddAnyTransition(new Transition(Empty, CanLaunchEmpty));
        Machine.AddAnyTransition(new Transition(dead, IsDead));
        Machine.AddAnyTransition(new Transition(cinematic, IsCinematicPlaying));
        Connect(cinematic, (Empty, () => !IsCinematicPlaying()));
        Connect(Initialization, (arrival, () => !IsInitializing()));
        Connect(dead, (Grounded, CanRunOnGround));
    }

    /// <summary>For heroes who don't perch.</summary>
    protected void ConnectStandingUp()
    {
        var clear = new OnPillarClearMovementState(Unit);
        Machine.AddAnyTransition(new Transition(clear, CanSit));
        Connect(clear, (Grounded, CanRunOnGround), (FreeFall, CanStartFalling));
    }

    /// <summary>Adds wall running and its exits, the given ones first; each hero adds its own entries.</summary>
    protected (IBaseState Begin, IBaseState Run) ConnectWalls(
        ThirdPersonMovementSettings settings, IInputManager inputManager, params ReadOnlySpan<(IBaseState To, Func<bool> When)> exits)
    {
        var begin = new BeginWallRunningMovementState(Unit, settings.BeginWallRunSettings);
        var run = new WallRunningMovementState(Unit, settings.WallRunningSettings, inputManager, CameraManager);
        Connect(begin, (run, CanWallRunning), (FreeFall, () => !CanWallRunning() && !HasActiveSkills));

        // A jump off the wall that is cut at its foot leaves him on the ground.
        Connect(run, [.. exits, (FreeFall, CanStartFalling), (Grounded, () => CanRunOnGround() && !HasActiveSkills)]);
        return (begin, run);
    }

    /// <summary>Adds a state's transitions in order of priority.</summary>
    protected void Connect(IBaseState from, params ReadOnlySpan<(IBaseState To, Func<bool> When)> transitions) =>
        Connect(Machine, from, transitions);

    protected bool LandingFailed() => !SkillOrReactionRunning() && !IsLanding && !State.IsOnGround;

    private bool IsInitializing() => Has(UnitAttributesUtility.Initialization);

    private bool IsCinematicPlaying() => State.IsCinematicPlaying;
}
