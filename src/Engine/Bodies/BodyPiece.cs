using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Bodies;

/// <summary>
/// A piece of a body with a closed surface of its own, such as a head, a jacket or a shoe.
/// Pieces overlap where they meet, so that real hems, cuffs and collars show.
/// </summary>
public sealed record BodyPiece(string Name, IReadOnlyList<Volume> Volumes)
{
    /// <summary>The colour of each point of the surface.</summary>
    public required Func<PaintPoint, Color> Paint { get; init; }

    /// <summary>How much the surface is pushed in at a place, for folds and seams, in metres.</summary>
    public Func<Vector3, float>? Relief { get; init; }

    /// <summary>The finest detail that the surface can hold, in metres.</summary>
    public float Grain { get; init; } = 0.01f;

    /// <summary>Over what breadth its light is smoothed, in metres, so that tones meet in calm lines.</summary>
    public float Calm { get; init; } = 0.012f;

    /// <summary>A simpler shape that the light falls on instead, so that a face keeps clear of the shadows of its own nose.</summary>
    public IReadOnlyList<Volume>? LitAs { get; init; }

    /// <summary>How many triangles show it from near; farther levels take the same share.</summary>
    public int Triangles { get; init; } = 300;

    /// <summary>How much the triangles of a place matter against those of others, 1 if not given.</summary>
    public Func<Vector3, float>? Worth { get; init; }

    /// <summary>How finely it is painted, against the other pieces.</summary>
    public float Sharpness { get; init; } = 1f;

    /// <summary>Given at the right side (+x) and there again, mirrored, on the left one.</summary>
    public bool IsPaired { get; init; }

    /// <summary>In how many levels of detail it is there; small things don't show from afar.</summary>
    public int Levels { get; init; } = 3;
}
