/*
 * Holds the camera and hero pose for one level of a progression.
 */
using System.Numerics;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <inheritdoc cref="IProgressionUnitStandVisualInfo"/>
public sealed class ProgressionUnitStandVisualConfig : IProgressionUnitStandVisualInfo
{
    public int Level { get; set; }

    public Vector3 CameraOffset { get; set; }

    /// <summary>
    /// If left out, it is all zeros, which is not Quaternion.Identity, so even an unrotated hero
    /// needs a value.
    /// </summary>
    public Quaternion PlayerRotation { get; set; }

    public float CameraFOV { get; set; }
}
