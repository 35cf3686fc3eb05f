using System.Numerics;

namespace Skyline.Presentation.Animation;

/// <summary>The wings of a hero who glides, and the trails that their tips draw.</summary>
public interface IWingsSuit
{
    float LeftTrailPower { get; set; }

    float RightTrailPower { get; set; }

    /// <summary>Bends the wings by how steeply the hero flies.</summary>
    void SetTilt(Vector3 forward);
}
