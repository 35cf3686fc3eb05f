using System.Numerics;

namespace Skyline.Units.Bodies;

/// <summary>A body's capsule for one movement state.</summary>
public sealed class CharacterControllerConfig
{
    public Vector3 Center { get; init; }

    public float Radius { get; set; }

    public float Height { get; init; }
}
