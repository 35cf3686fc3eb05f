using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Heroes.Velkar.Skills;
using Skyline.Movement;
using Skyline.Movement.Machines;
using Skyline.Movement.States;
using Skyline.Tests.Skills;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Utilities.StateMachines;

namespace Skyline.Tests.Movement;

/// <summary>A test of states that no hero's table enters, in a table of its own.</summary>
public abstract class TableMovementTest : MovementTest
{
    protected SkillHero Hero { get; private set; } = null!;

    /// <summary>Spawns the hero with a machine that goes to the first state whose condition holds.</summary>
    protected void Begin(Vector3 position, Func<IUnit, (IBaseState State, Func<bool> When)[]> table)
    {
        Hero = new SkillHero(position, new VelkarSkills().CreateDecoder(null!), Walker.BeamWalker);
        var machine = new ThirdPersonMovementStateMachine();
        foreach (var (state, when) in table(Hero.Unit))
        {
            machine.AddAnyTransition(new Transition(state, when));
        }

        machine.SetState(new EmptyMovementState(Hero.Unit));
        Hero.Unit.Object.Require<ThirdPersonMovement>().Construct(
            Dummy.Of<IAbstractMovementStateMachineFactory>((nameof(IAbstractMovementStateMachineFactory.GetStateMachine), machine)));
        Dummy.Raise(Hero.Unit.CombatManager, nameof(ICombatManager.OnBuildComplete));
    }

    /// <summary>Holds the stick for a time, or until something has happened.</summary>
    protected void Hold(Vector2 stick, float seconds, Func<bool>? until = null)
    {
        for (var time = 0f; time < seconds && until?.Invoke() != true; time += FrameTime)
        {
            Hero.Hold(stick);
            Hero.Unit.Movement.MoveAndLook(stick, stick, isRun: true);
            if (stick == Vector2.Zero)
            {
                Hero.Unit.Movement.StopMove();
            }

            Game.Frame(FrameTime);
        }
    }
}
