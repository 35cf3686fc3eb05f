using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.World.Interaction;

/// <summary>One step of an interaction or of an idle loop. Steps keep state, so every holder needs its own.</summary>
public interface IInteractionAction
{
    void Initialize(Container container);

    /// <summary>For a holder that is a unit: the step then acts on that unit.</summary>
    void Initialize(Container container, IUnit unit);

    Task Invoke(CancellationToken token);
}
