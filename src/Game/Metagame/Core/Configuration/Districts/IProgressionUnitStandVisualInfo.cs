using System.Numerics;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <summary>How the stand is seen while a level's reward is highlighted.</summary>
public interface IProgressionUnitStandVisualInfo
{
    int Level { get; }

    Vector3 CameraOffset { get; }

    Quaternion PlayerRotation { get; }

    /// <summary>The camera's field of view in degrees.</summary>
    float CameraFOV { get; }
}
