using Skyline.Engine.Core.Reactive;

namespace Skyline.Metagame.Features.Economy;

/// <summary>
/// The cash as currency counters show it: spending shows at once, a gain only when the screen that gave it says so.
/// </summary>
public interface IInventoryDecorator
{
    IReadOnlyReactiveProperty<int> Cash { get; }

    /// <summary>Shows a gain; the player's cash itself stays as it is.</summary>
    void AddCash(int amount);

    /// <summary>Shows what the player really has.</summary>
    void Reset();
}
