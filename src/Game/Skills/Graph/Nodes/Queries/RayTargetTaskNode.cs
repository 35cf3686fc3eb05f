/*
 * Casts a ray and returns the unit on the first hit that has one, going through the hits in the
 * order RaycastAll writes them.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Physics;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.Queries;

/// <summary>Looks for the nearest unit along a ray, through walls.</summary>
public abstract class RayTargetTaskNode : UnitTaskNode
{
    private const int MaxHits = 32;

    public LayerMask Layer { get; init; }

    public required UnitSharedVariable OutputTarget { get; init; }

    /// <summary>
    /// One buffer, made on first use and overwritten by each cast; the returned count keeps hits of
    /// an earlier cast out of the loop.
    /// </summary>
    private CastHit[] Hits => field ??= new CastHit[MaxHits];

    protected AbstractUnit? FindUnit(Vector3 origin, Vector3 direction, float length)
    {
        foreach (var hit in Hits.AsSpan(0, Runtime.Current.Physics.RaycastAll(origin, direction, length, Layer, Hits)))
        {
            if (hit.Object.Get<AbstractUnit>() is { } unit)
            {
                return unit;
            }
        }

        return null;
    }
}
