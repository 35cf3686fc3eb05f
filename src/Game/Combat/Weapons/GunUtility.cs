using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Utilities.Randomness;

namespace Skyline.Combat.Weapons;

/// <summary>Ballistics helpers.</summary>
public static class GunUtility
{
    /// <summary>A random unit direction that deviates by up to the radius on each axis, measured at the given distance.</summary>
    public static Vector3 GetSpread(Vector3 spawnDirection, float spreadRadius, float distance)
    {
        var random = RandomServiceProvider.GetDefault();
        var offset = new Vector3(random.Range(-spreadRadius, spreadRadius), random.Range(-spreadRadius, spreadRadius), 0f);
        var ahead = spawnDirection * (distance > 0f ? distance : 1f);
        return (ahead + Vector3.Transform(offset, Maths.LookRotation(ahead))).Normalized();
    }
}
