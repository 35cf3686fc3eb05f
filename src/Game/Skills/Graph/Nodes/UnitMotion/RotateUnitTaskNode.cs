using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Steers a hero with the stick, in degrees a second, until the walk or its chain is stopped.</summary>
public sealed class RotateUnitTaskNode : UnitTaskNode
{
    public required Vector2SharedVariable Stick { get; init; }

    public required FloatSharedVariable Speed { get; init; }

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        var (root, speed) = (Actor.Object, Speed.Value);
        while (root.IsAlive && Unit.Value?.Team == UnitType.Player)
        {
            if (Stick.Value.X == 0f)
            {
                yield return null;
            }

            root.Rotation *= Maths.Euler(0f, speed * Stick.Value.X * Runtime.Current.Clock.FrameTime, 0f);
            yield return null;
        }
    }
}
