/*
 * Holds the condition and the flag value that its handlers read on each hit.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Conditions;

namespace Skyline.Combat.Handlers;

/// <summary>Settings of an <see cref="InterruptModificatorHandler"/>.</summary>
public sealed class InterruptModificatorHandlerBuilder : AbstractDamageHandlerBuilder
{
    public required IUnitCondition Condition { get; init; }

    /// <summary>
    /// Overwrites the flag in either direction; left at false, it stops the hit from interrupting.
    /// </summary>
    public bool NewInterruptState { get; init; }

    public override IDamageHandler Build(IUnit unit, Container container) => new InterruptModificatorHandler(unit, this);
}
