using Skyline.Engine.Core.Injection;
using Skyline.Movement.Machines;

namespace Skyline.Movement;

/// <summary>A unit's movement, driven by the state machine of its kind.</summary>
public sealed class ThirdPersonMovement : AbstractUniversalMovement
{
    private IAbstractMovementStateMachineFactory _abstractFactory = null!;

    public override string? CurrentMoveTactic => MovementStateMachine?.CurrentState?.GetType().Name;

    [Inject]
    public void Construct(IAbstractMovementStateMachineFactory abstractFactory)
    {
        _abstractFactory = abstractFactory;
        Unit.CombatManager.OnBuildComplete += OnSkillsInitialized;
    }

    /// <summary>Only now, because states bring skills of their own.</summary>
    private void OnSkillsInitialized()
    {
        MovementStateMachine?.CurrentState?.Exit();
        MovementStateMachine = _abstractFactory.GetStateMachine(Unit);
    }
}
