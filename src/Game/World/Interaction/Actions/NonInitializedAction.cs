/*
 * Ignores the container and hands only the unit, when there is one, to InitializeUnit, so a
 * derived step can take its target from the unit but has no hook for resolving services.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Tasks;
using Skyline.Units;

namespace Skyline.World.Interaction.Actions;

/// <summary>The base of steps that need no services.</summary>
public abstract class NonInitializedAction : IInteractionAction
{
    protected static TaskPump Tasks => Runtime.Current.Tasks;

    public void Initialize(Container container)
    {
    }

    public void Initialize(Container container, IUnit unit) => InitializeUnit(unit);

    public abstract Task Invoke(CancellationToken token);

    protected virtual void InitializeUnit(IUnit unit)
    {
    }
}
