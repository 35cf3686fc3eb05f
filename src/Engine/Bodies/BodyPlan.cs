using Skyline.Engine.Animation;

namespace Skyline.Engine.Bodies;

/// <summary>All that a body grows from.</summary>
public sealed record BodyPlan(string Name, Skeleton Skeleton, IReadOnlyList<BodyPiece> Pieces)
{
    /// <summary>The levels of detail: at most how many triangles, and up to which distance in metres.</summary>
    public IReadOnlyList<(int Triangles, float Until)> Levels { get; init; } = [(1500, 18f), (700, 45f), (300, 260f)];

    /// <summary>A thing that no bones bend, such as a tool.</summary>
    public bool IsRigid { get; init; }

    /// <summary>Breadth and height of the picture that it is painted on.</summary>
    public int PictureSize { get; init; } = 512;
}
