using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Physics;
using Skyline.Units;

namespace Skyline.World.Districts;

/// <summary>Finds the barriers of closed districts for whatever moves a hero through everything.</summary>
internal static class DistrictBarriers
{
    /// <summary>Looks back from the target: a crowd may press him into the barrier's surface, which no ray from inside it would meet.</summary>
    public static bool AreBetween(Vector3 position, Vector3 target)
    {
        var way = position - target;
        return Runtime.Current.Physics.Raycast(target, way, way.Length(), LayerMask.Of(UnitUtils.DistrictLockerDamageSurfaceLayer), out _);
    }
}
