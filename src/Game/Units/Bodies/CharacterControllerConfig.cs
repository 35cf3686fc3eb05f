using System.Numerics;

namespace Skyline.Units.Bodies;

/// <summary>The capsule of a body in one way of moving.</summary>
public sealed class CharacterControllerConfig
{
    public Vector3 Center { get; init; }

    public float Radius { get; set; }

    public float Height { get; init; }
}
