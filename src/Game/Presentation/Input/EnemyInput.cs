using System.Numerics;
using Skyline.Engine.Reactive;

namespace Skyline.Presentation.Input;

/// <summary>An enemy is steered by other means: it wants to go where it looks.</summary>
public sealed class EnemyInput : AbstractUnitInput
{
    public override Vector3 Direction => Unit.Body.Forward;

    public override IReadOnlyReactiveProperty<Vector3> ReactiveDirection => new ReactiveProperty<Vector3>(Direction);
}
