using Skyline.Engine.Cameras;

namespace Skyline.Presentation.Cameras;

/// <summary>The three circles on which a camera goes around its hero.</summary>
public interface IThirdPersonCameraConfig
{
    Orbit TopOrbit { get; set; }

    Orbit MiddleOrbit { get; set; }

    Orbit BottomOrbit { get; set; }

    /// <summary>The same three, as one array that cameras read anew every frame.</summary>
    Orbit[] Orbits { get; }
}
