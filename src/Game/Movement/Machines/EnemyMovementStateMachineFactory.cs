using Skyline.Movement.States;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>Enemies and passers-by walk, and fall when they lose the ground.</summary>
public sealed class EnemyMovementStateMachineFactory(IUnit unit) : BaseMovementStateMachineFactory(unit)
{
    public override IMovementStateMachine GetStateMachine(ThirdPersonMovementSettings settings)
    {
        var falling = new StartLandingMovementState(Unit);
        var grounded = new GroundedMovementState(Unit, settings.GroundedSettings, new MockCameraManager());
        var empty = new EmptyMovementState(Unit);

        var machine = new ThirdPersonMovementStateMachine();
        machine.AddAnyTransition(new Transition(empty, CanLaunchEmpty));
        Connect(machine, empty, (falling, CanStartReactionFalling), (grounded, CanRunOnGround));
        Connect(machine, grounded, (falling, CanStartReactionFalling), (empty, HasLostGroundWithoutWalking));
        Connect(machine, falling, (grounded, CanRunOnGround), (empty, SkillOrReactionRunning));
        machine.SetState(empty);
        return machine;
    }

    /// <summary>Whoever walks is put back onto the height he came from, which would hold up an attacker or a dead body.</summary>
    private bool HasLostGroundWithoutWalking() => (HasActiveSkills || IsDead()) && !State.IsOnGround;

    private bool CanStartReactionFalling() =>
        !SkillOrReactionRunning() && !State.IsOnGround && !State.Attributes.HasAny(UnitAttributesUtility.DeadAttributes);
}
