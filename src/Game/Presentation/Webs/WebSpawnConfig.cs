using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Physics;

namespace Skyline.Presentation.Webs;

/// <summary>A strand that a clip shoots.</summary>
public sealed class WebSpawnConfig
{
    /// <summary>Seconds; 0 keeps it until the unit hides it.</summary>
    public float Lifetime { get; init; }

    public HumanBone From { get; init; }

    public Vector3 To { get; init; }

    /// <summary>Whether <see cref="To"/> is seen from the unit at the moment of the shot, and not a point in the world.</summary>
    public bool IsRelative { get; init; }

    /// <summary>The layers of what it sticks to on its way; by default it flies through everything.</summary>
    public LayerMask StopLayers { get; init; }
}
