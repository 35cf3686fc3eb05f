using System.Numerics;

namespace Skyline.Presentation.Animation.Wings;

/// <summary>One bone's rotation in a pose.</summary>
public interface ITransformRotationState
{
    Quaternion LocalRotation { get; set; }

    /// <summary>Turns the bone to between two stored rotations.</summary>
    void Lerp(ITransformRotationState from, ITransformRotationState to, float t);

    /// <summary>Stores the bone's present rotation.</summary>
    void Save();
}
