using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>Shapes hair as a cap with locks on it.</summary>
internal sealed class Hair(HeadSpace space)
{
    /// <summary>Covers the skull down to the nape and leaves the face and the ears free.</summary>
    public IEnumerable<SdfVolume> Cap(float thickness, float hairline = 0.150f, float nape = 0.030f)
    {
        yield return Add(new SdfEllipsoid(
            space.At(0f, 0.114f, -0.012f), (new Vector3(0.0765f, 0.088f, 0.094f) + new Vector3(thickness)) * space.Size), 0.02f);
        yield return Add(
            new SdfEllipsoid(space.At(0f, 0.074f, -0.040f), new Vector3(0.056f + thickness, 0.046f, 0.042f + thickness) * space.Size), 0.03f);
        yield return Cut(new SdfEllipsoid(space.At(0f, hairline - 0.092f, 0.098f), new Vector3(0.073f, 0.092f, 0.072f) * space.Size), 0.008f);
        yield return Cut(new SdfEllipsoid(space.At(0.088f, 0.055f, 0.010f), new Vector3(0.028f, 0.044f, 0.030f) * space.Size), 0.006f) with
        {
            IsMirrored = true,
        };
        yield return Cut(new SdfBox(space.At(0f, nape - 0.15f, 0f), new Vector3(0.15f) * space.Size), 0.006f);
    }

    /// <summary>A lock from its root to its tip over a middle that it passes by.</summary>
    public IEnumerable<SdfVolume> Lock(Vector3 root, Vector3 middle, Vector3 tip, float width, float depth)
    {
        var size = space.Size;
        var (a, b, c) = (space.At(root.X, root.Y, root.Z), space.At(middle.X, middle.Y, middle.Z), space.At(tip.X, tip.Y, tip.Z));
        var up = (b - (a + c) * 0.5f).Normalized();
        yield return Add(new SdfLoft(a, b,
            [new CrossSection(0f, width * 0.7f * size, depth * 0.7f * size), new CrossSection(1f, width * size, depth * size)], up), 0.006f);
        yield return Add(new SdfLoft(b, c,
            [
                new CrossSection(0f, width * size, depth * size),
                new CrossSection(0.6f, width * 0.75f * size, depth * 0.75f * size),
                new CrossSection(1f, 0.004f * size, 0.003f * size),
            ], up), 0.006f);
    }

    public BodyPiece Make(IEnumerable<SdfVolume> volumes, Color color, int triangles = 560) => new("Hair", [.. volumes])
    {
        Paint = p => Strands(p, color),
        VoxelSize = 0.0064f * space.Size,
        NormalSmoothing = 0.008f,
        Triangles = triangles,
    };

    /// <summary>Strands run down from the crown on all sides.</summary>
    private Color Strands(PaintPoint point, Color color)
    {
        var at = space.Local(point.Position) - new Vector3(0f, 0.17f, -0.03f);
        var around = MathF.Atan2(at.X, at.Z);
        var down = at.Length();
        var strand = Pattern.Noise(new Vector3(MathF.Cos(around) * 26f, MathF.Sin(around) * 26f, down * 22f));
        var shine = Maths.SmoothStep(0f, 1f, 1f - MathF.Abs(point.Normal.Y - 0.62f) * 3.4f);
        return color * (0.93f + 0.17f * strand + 0.26f * shine);
    }

    private SdfVolume Add(SdfShape shape, float blend) => new(shape, HumanBone.Head) { Blend = blend * space.Size };

    private SdfVolume Cut(SdfShape shape, float blend) => Add(shape, blend) with { Operation = CsgOperation.Subtract };
}
