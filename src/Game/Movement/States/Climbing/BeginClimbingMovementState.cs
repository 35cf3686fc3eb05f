using System.Numerics;
using Skyline.Units;

namespace Skyline.Movement.States.Climbing;

/// <summary>Starts the skill that takes the unit onto the wall ahead.</summary>
public sealed class BeginClimbingMovementState : AbstractMovementState
{
    private readonly BeginClimbMoveStateSettings _settings;

    public BeginClimbingMovementState(IUnit unit, BeginClimbMoveStateSettings settings) : base(unit)
    {
        _settings = settings;
        AddSkill(settings.BeginClimbSkill);
    }

    public bool IsAvailable() => !Unit.CombatManager.ReactionManager.HasActive && !State.IsClimbing && State.PrepareForClimbing;

    public override void Enter()
    {
        if (_settings.BeginClimbSkill is { } skill)
        {
            Skills.Use(skill);
        }
    }

    public override void Exit()
    {
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
    }
}
