using Skyline.Engine.Cameras;

namespace Skyline.Presentation.Cameras;

/// <summary>The three orbits of a third-person camera.</summary>
public interface IThirdPersonCameraConfig
{
    Orbit TopOrbit { get; set; }

    Orbit MiddleOrbit { get; set; }

    Orbit BottomOrbit { get; set; }

    /// <summary>The same three, as one array that cameras read anew every frame.</summary>
    Orbit[] Orbits { get; }
}
