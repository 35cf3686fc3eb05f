using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Presentation.Webs;

/// <summary>A strand that a clip shoots.</summary>
public sealed class WebSpawnConfig
{
    /// <summary>Seconds; 0 keeps it until the unit hides it.</summary>
    public float Lifetime { get; init; }

    public HumanBone From { get; init; }

    public Vector3 To { get; init; }
}
