using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.World.Interaction;

/// <summary>What a unit does when the player talks to it, and while it waits.</summary>
public sealed record UnitInteractionConfiguration
{
    public IReadOnlyList<IInteractionAction> StartActions { get; init; } = [];

    public IReadOnlyList<IInteractionAction> IdleActions { get; init; } = [];

    public void Initialize(Container container, IUnit unitOwner)
    {
        foreach (var action in IdleActions.Concat(StartActions))
        {
            action.Initialize(container, unitOwner);
        }
    }
}
