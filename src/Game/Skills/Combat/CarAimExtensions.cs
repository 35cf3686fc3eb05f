using Skyline.Movement.Anchors;
using Skyline.World.Cars;

namespace Skyline.Skills.Combat;

/// <summary>Lets ranged skills aim at a car through the zip marker.</summary>
internal static class CarAimExtensions
{
    /// <summary>Whether the zip marker is on the car's handle.</summary>
    public static bool IsAimingAt(this IWebPositionProvider zipPoints, ICar? car) =>
        car?.Handle is { } handle
        && zipPoints is { HasZipPoint: true, IsEnemyZipPoint: false }
        && zipPoints.CurrentZipPoint.Transform == handle.Object;
}
