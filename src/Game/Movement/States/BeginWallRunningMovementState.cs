using System.Numerics;
using Skyline.Units;

namespace Skyline.Movement.States;

/// <summary>Lets a skill carry the hero onto the wall.</summary>
public sealed class BeginWallRunningMovementState : AbstractMovementState
{
    private readonly BeginWallRunningMovementStateSettings _settings;

    public BeginWallRunningMovementState(IUnit unit, BeginWallRunningMovementStateSettings settings) : base(unit)
    {
        _settings = settings;
        AddSkill(settings.BeginWallRunningSkill);
    }

    public override void Enter()
    {
        Skills.InterruptAll();
        if (_settings.BeginWallRunningSkill is { } skill)
        {
            Skills.Use(skill);
        }
    }

    public override void Exit()
    {
    }

    /// <summary>The hero doesn't stop for the moment in which the run becomes one up the wall.</summary>
    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed) => Body.ApplyVelocity(FrameTime);
}
