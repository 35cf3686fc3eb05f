using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>
/// Builds a head with its neck. The features are painted in bold lines on a simple skull, so they read at a distance and at any LOD. In
/// head space the chin is near -0.03, the eyes at 0.08 and the crown at 0.20.
/// </summary>
internal sealed class HeadBuilder(HumanVolumes anatomy, BoneSpace head, Face face)
{
    private const float EyeX = 0.033f;
    private const float EyeY = 0.082f;

    private static readonly Color Ink = Color.Hex(0x1C1418);
    private static readonly Color White = Color.Hex(0xFFFDF6);

    public BodyPiece Build() => new("Head", [.. Skull(), .. NoseAndEars(), anatomy.Throat()])
    {
        Paint = point => Paint(head.Local(point)),
        VoxelSize = 0.0064f * head.Size,
        NormalProxy = [.. Skull(), anatomy.Throat()],
        NormalSmoothing = 0.02f * head.Size,
        Triangles = 760,
        TexelDensity = 1.7f,
        Importance = point => head.Local(point) is { Z: > 0.035f, Y: > -0.04f and < 0.135f } ? 6f : 1f,
    };

    /// <summary>The colour at a point in head space.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Color Paint(PaintPoint point)
    {
        var at = point.Position;
        var color = point.Over(Complexion(point), face.Scalp, Hairline(at));
        if (at.Z < 0.03f || at.Y is < -0.04f or > 0.135f)
        {
            return color;
        }

        var nose = Pattern.Stroke(new(MathF.Abs(at.X), at.Y), new(0f, 0.042f), new(0.011f * face.Nose, 0.047f), 0.0024f, 0.0012f);
        color = point.Over(color, face.Skin * 0.5f, nose);
        return Brows(point, Eyes(point, Mouth(point, color)));
    }

    private static float Hairline(Vector3 at)
    {
        var edge = (at.Z - (at.Y < 0.058f ? -0.026f : 0.026f) - MathF.Max(0f, at.Y - 0.122f) * 1.9f) * 0.5f;
        var ear = MathF.Abs(at.X) < 0.068f ? 1f : new Vector2((at.Z + 0.004f) / 0.022f, (at.Y - 0.073f) / 0.032f).Length() - 1f;
        return MathF.Max(MathF.Max(0.035f - at.Y, edge), -ear * 0.02f);
    }

    private IEnumerable<SdfVolume> Skull() =>
    [
        head.Ellipsoid(new(0f, 0.110f, -0.006f), new(0.079f, 0.090f, 0.092f)),
        head.Ellipsoid(new(0f, 0.058f, 0.022f), new(0.066f * MathF.Sqrt(face.Jaw), 0.058f, 0.060f)).Smooth(0.02f * head.Size),
        head.Capsule(new(0.040f * face.Jaw, 0.052f - 0.026f * face.Jaw, 0.006f), new(0.011f * face.Chin * face.Chin, -0.008f, 0.058f),
            0.020f * face.Jaw, 0.019f * face.Chin).BothSides().Smooth(0.026f * head.Size),
    ];

    private IEnumerable<SdfVolume> NoseAndEars() =>
    [
        head.Capsule(new(0f, 0.086f, 0.078f), new(0f, 0.054f, 0.080f + 0.012f * face.Nose), 0.005f, 0.0105f * face.Nose)
            .Smooth(0.008f * head.Size),
        head.Ellipsoid(new(0.081f, 0.073f, -0.004f), new(0.010f, 0.024f, 0.015f), new(-8f, -24f, -10f)).BothSides(),
    ];

    private Color Complexion(PaintPoint point)
    {
        var side = point.Position with { X = MathF.Abs(point.Position.X) };
        var warmth = MathF.Exp(-Vector3.DistanceSquared(side, new(0.046f, 0.052f, 0.066f)) / 0.0004f)
            + MathF.Exp(-Vector3.DistanceSquared(side, new(0f, 0.054f, 0.104f)) / 0.0002f);
        var color = Color.Lerp(face.Skin, new(face.Skin.R, face.Skin.G * 0.6f, face.Skin.B * 0.6f), warmth * face.Blush);
        var jawline = side.Y + 0.034f - MathF.Max(0f, 0.055f - side.Z) * 0.55f;
        var beard = MathF.Max(side.Y - 0.038f - MathF.Max(0f, side.X - 0.04f) * 0.8f, MathF.Max(-jawline, -side.Z));
        color = point.Over(color, face.Brows.WithAlpha(face.Stubble * 0.4f), beard);

        // The jaw's shadow on the throat is painted: the head is lit as one smooth shape.
        return point.Over(color, color * 0.78f, MathF.Max(MathF.Abs(jawline + 0.010f) - 0.012f, -0.01f - side.Z));
    }

    private Color Mouth(PaintPoint point, Color color)
    {
        var (x, y) = (point.Position.X - face.Smirk * 0.004f, point.Position.Y);
        var halfWidth = 0.021f + 0.009f * face.Teeth;
        var t = Math.Clamp(x / halfWidth, -1f, 1f);
        var line = 0.022f + face.Smile * 0.008f * (t * t - 0.3f) + face.Smirk * 0.005f * t;
        var (ends, bulge) = (MathF.Abs(x) - halfWidth, 1f - t * t);
        var gap = 0.014f * face.Teeth * (face.Smile > 0f ? bulge : MathF.Sqrt(MathF.Sqrt(bulge)));
        var opening = MathF.Max(MathF.Max(y - line, line - gap - y), ends);
        color = point.Over(color, face.Lipstick, MathF.Max(opening - 0.0075f * bulge, ends));
        color = point.Over(color, face.Skin * 0.74f, MathF.Max(MathF.Abs(y - line + gap + 0.011f) - 0.002f, MathF.Abs(x) - 0.009f));
        return point.Over(point.Over(color, Ink, opening - 0.0017f), White, opening + 0.0004f);
    }

    private Color Brows(PaintPoint point, Color color)
    {
        var at = new Vector2(MathF.Abs(point.Position.X), point.Position.Y - (point.Position.X > 0f ? face.Smirk * 0.006f : 0f));
        var (weight, arch) = (0.0042f * face.BrowWeight, new Vector2(0.046f, 0.110f + face.Frown * 0.001f));
        return point.Over(color, face.Brows, MathF.Min(
            Pattern.Stroke(at, new(0.012f, 0.108f - face.Frown * 0.014f), arch, weight, weight * 0.9f),
            Pattern.Stroke(at, arch, new(0.060f, 0.104f + face.Frown * 0.003f), weight * 0.9f, weight * 0.3f)));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private Color Eyes(PaintPoint point, Color color)
    {
        var at = new Vector2(MathF.Abs(point.Position.X) - EyeX, point.Position.Y - EyeY) / face.EyeSize;
        var oval = (new Vector2(at.X / 0.0195f, (at.Y - 0.002f - at.X * 0.1f) / 0.0135f).Length() - 1f) * 0.015f;
        var lid = at.Y - 0.0135f + face.Frown * (0.005f - at.X * 0.34f);
        var opening = MathF.Max(oval, MathF.Max(lid, -0.0085f - at.Y));
        var lash = 0.0008f + 0.0024f * face.Lashes * Math.Clamp((at.Y + at.X * 0.3f) / 0.006f + 0.6f, 0f, 1f);
        var iris = (at - new Vector2(-0.002f, 0.0015f)) * new Vector2(1.12f, 1f);
        var eye = point.Over(point.Over(White, face.Eyes, iris.Length() - 0.0096f), Ink, iris.Length() - 0.0054f);
        eye = point.Over(eye, White, Vector2.Distance(iris, new(0.0035f * MathF.Sign(point.Position.X), 0.003f)) - 0.0024f);
        return point.Over(point.Over(color, Ink, opening - lash), eye, opening);
    }
}
