using System.Numerics;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Presentation.Input;

/// <summary>Enemies are steered by their AI: the input direction is their facing.</summary>
public sealed class EnemyInput : AbstractUnitInput
{
    public override Vector3 Direction => Unit.Body.Forward;

    public override IReadOnlyReactiveProperty<Vector3> ReactiveDirection => new ReactiveProperty<Vector3>(Direction);
}
