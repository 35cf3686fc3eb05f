/*
 * Turns once towards where the target stands at that moment, then holds the chain for Duration; a
 * target that moves during the wait is not followed.
 */
using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Faces an object, then waits.</summary>
public sealed class LookAtTaskNode : UnitTaskNode
{
    public required TransformSharedVariable Target { get; init; }

    public FloatSharedVariable Duration { get; init; } = new();

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        Actor.Movement.LookAtTarget(Require(Target).Position, ignoreState: false);
        yield return Wait.Seconds(Duration.Value);
    }
}
