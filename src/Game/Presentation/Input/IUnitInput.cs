/*
 * Offers the direction for reading on demand or for observing, with a switch for control.
 */
using System.Numerics;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Presentation.Input;

/// <summary>A unit's desired movement.</summary>
public interface IUnitInput
{
    Vector3 Direction { get; }

    IReadOnlyReactiveProperty<Vector3> ReactiveDirection { get; }

    void EnableInput(bool enable);
}
