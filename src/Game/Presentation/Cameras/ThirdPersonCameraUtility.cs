using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Presentation.Cameras;

/// <summary>Changes a camera's orbits in place, so that the camera that shares them follows.</summary>
public static class ThirdPersonCameraUtility
{
    /// <summary>Puts the orbits between two others.</summary>
    public static void Lerp(IThirdPersonCameraConfig current, IThirdPersonCameraConfig start, IThirdPersonCameraConfig target, float speed)
    {
        // The cached arrays, because the properties may read the preferences.
        var (from, to) = (start.Orbits, target.Orbits);
        current.TopOrbit = Lerp(from[0], to[0], speed);
        current.MiddleOrbit = Lerp(from[1], to[1], speed);
        current.BottomOrbit = Lerp(from[2], to[2], speed);
    }

    /// <summary>Brings each height and radius nearer to another by at most so many metres.</summary>
    public static void MoveTowards(IThirdPersonCameraConfig current, IThirdPersonCameraConfig target, float speed)
    {
        current.TopOrbit = MoveTowards(current.TopOrbit, target.TopOrbit, speed);
        current.MiddleOrbit = MoveTowards(current.MiddleOrbit, target.MiddleOrbit, speed);
        current.BottomOrbit = MoveTowards(current.BottomOrbit, target.BottomOrbit, speed);
    }

    private static Orbit Lerp(Orbit from, Orbit to, float t) =>
        new(Maths.Lerp(from.Height, to.Height, t), Maths.Lerp(from.Radius, to.Radius, t));

    private static Orbit MoveTowards(Orbit orbit, Orbit target, float speed) =>
        new(Maths.MoveTowards(orbit.Height, target.Height, speed), Maths.MoveTowards(orbit.Radius, target.Radius, speed));
}
