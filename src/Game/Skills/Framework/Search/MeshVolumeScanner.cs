/*
 * Tests targets against a prebuilt volume turned to each configured side of the searcher.
 * GetTargets runs Collect once per side, and all sides add to one cached list that is cleared at
 * the start of each call.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>Picks the targets inside a volume in one or more directions from the searcher, grouped by direction.</summary>
public sealed class MeshVolumeScanner(MeshScanVolumeConfig config) : IVolumeScanner
{
    /// <summary>
    /// This order sets the order of the groups in the result.
    /// </summary>
    private static readonly SearchDirection[] Sides =
        [SearchDirection.Forward, SearchDirection.Left, SearchDirection.Right, SearchDirection.Backward];

    private readonly (Vector3 Point, Vector3 Normal)[] _mesh = config.GetSearchVolumeMesh();
    private readonly List<IUnit> _cachedUnits = [];

    public IReadOnlyList<IUnit> GetTargets(IUnit searcher, IReadOnlyList<IUnit> targets)
    {
        _cachedUnits.Clear();
        foreach (var side in Sides)
        {
            // Direction may combine several flags; without a transform no side is scanned and the
            // result is empty.
            if ((config.Direction & side) != 0 && searcher.Body.Transform is { } body)
            {
                Collect(
                    searcher.Body.ColliderCenter, Maths.LookRotation(MeshScanVolumeExtensions.DetDirection(body, side), body.Up), targets);
            }
        }

        return _cachedUnits;
    }

    /// <summary>Transforming the targets avoids a rotated copy of the volume.</summary>
    private void Collect(Vector3 origin, Quaternion rotation, IReadOnlyList<IUnit> targets)
    {
        for (var i = 0; i < targets.Count; i++)
        {
            // The Contains check lists a target once, under the first side that holds it, where
            // volumes overlap. The conjugate of a unit quaternion is its inverse, so it turns the
            // offset into the volume's own space.
            if (targets[i] is { IsExist: true } target
                && !_cachedUnits.Contains(target)
                && _mesh.IsPointInVolume(Vector3.Transform(target.Body.ColliderCenter - origin, Quaternion.Conjugate(rotation))))
            {
                _cachedUnits.Add(target);
            }
        }
    }
}
