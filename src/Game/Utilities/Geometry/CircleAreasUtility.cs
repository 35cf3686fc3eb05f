using System.Numerics;
using Skyline.Utilities.Randomness;

namespace Skyline.Utilities.Geometry;

/// <summary>Finds points in the intersection of two rings.</summary>
public static class CircleAreasUtility
{
    /// <summary>Samples random points of the second ring; consumes no random numbers if the rings can't intersect.</summary>
    public static bool TryFindRandomPointInIntersectionOfRings(Ring ring1, Ring ring2, out Vector3 point, int iterations)
    {
        if (CanMeet(ring1, ring2))
        {
            for (var i = 0; i < iterations; i++)
            {
                point = RandomPointOf(ring2);
                if (ring1.Contains(point))
                {
                    return true;
                }
            }
        }

        point = Vector3.Zero;
        return false;
    }

    /// <summary>The hole of the first ring takes no part: points that fall into it are refused one by one.</summary>
    private static bool CanMeet(Ring ring1, Ring ring2)
    {
        var distance = Vector3.Distance(ring1.Center, ring2.Center);
        var (inner, outer, reach) = (ring2.Radius.X, ring2.Radius.Y, ring1.Radius.Y);
        return distance <= inner ? distance + reach >= inner : distance <= outer || distance < outer + reach;
    }

    private static Vector3 RandomPointOf(Ring ring)
    {
        var direction = Vector2Utility.Vector2FromAngle(RandomServiceProvider.GetDefault().Range(0f, 360f));
        return ring.Center + (direction * RandomUtility.GetRandom(ring.Radius)).ToVector3();
    }
}
