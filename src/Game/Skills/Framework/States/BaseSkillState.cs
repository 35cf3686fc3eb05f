/*
 * Keeps the unit for derived states and gives them an empty Exit, which Interrupt calls unless a
 * state overrides it.
 */
using System.Collections;
using Skyline.Units;

namespace Skyline.Skills.Framework.States;

/// <summary>A state that moves its unit's body.</summary>
public abstract class BaseSkillState(IUnit unit) : IExitableState
{
    protected IUnit Unit { get; } = unit;

    public virtual void Exit()
    {
    }

    public abstract IEnumerator Play();

    public virtual void Interrupt() => Exit();
}
