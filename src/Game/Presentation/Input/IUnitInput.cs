using System.Numerics;
using Skyline.Engine.Reactive;

namespace Skyline.Presentation.Input;

/// <summary>Where a unit wants to go.</summary>
public interface IUnitInput
{
    Vector3 Direction { get; }

    IReadOnlyReactiveProperty<Vector3> ReactiveDirection { get; }

    /// <summary>Hands the unit over to its input, or takes it away.</summary>
    void EnableInput(bool enable);
}
