using Skyline.Engine.Animation;

namespace Skyline.Engine.Meshing;

/// <summary>Everything needed to generate a body.</summary>
public sealed record BodyDefinition(string Name, Skeleton Skeleton, IReadOnlyList<BodyPiece> Pieces)
{
    /// <summary>Triangle budget and maximum distance in metres of each LOD.</summary>
    public IReadOnlyList<(int Triangles, float Until)> Levels { get; init; } = [(1500, 18f), (700, 45f), (300, 260f)];

    /// <summary>Not skinned, such as a prop.</summary>
    public bool IsRigid { get; init; }

    /// <summary>Width and height of its texture.</summary>
    public int TextureSize { get; init; } = 512;
}
