using Skyline.Engine.Animation;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters;

/// <summary>The budget of a generated model: the triangles and view distance of each LOD, and the texture's size.</summary>
public sealed record ModelDetail(int TextureSize, params (int Triangles, float Until)[] Levels)
{
    public static readonly ModelDetail Hero = new(1024, (6000, 14f), (1500, 40f), (300, 260f));
    public static readonly ModelDetail Boss = new(1024, (3000, 18f), (1200, 45f), (300, 260f));
    public static readonly ModelDetail Enemy = new(512, (1500, 18f), (700, 40f), (300, 220f));
    public static readonly ModelDetail Pedestrian = new(256, (1300, 14f), (600, 32f), (240, 180f));
    public static readonly ModelDetail Gear = new(256, (700, 25f), (120, 150f));

    public BodyDefinition Define(string name, Skeleton skeleton, IEnumerable<BodyPiece> pieces) =>
        new(name, skeleton, [.. pieces]) { Levels = Levels, TextureSize = TextureSize };
}
