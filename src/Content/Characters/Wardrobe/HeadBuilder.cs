using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>Shapes and paints a head with its neck.</summary>
internal sealed class HeadBuilder(HumanVolumes flesh, HeadSpace space, Face face)
{
    private const float EyeX = 0.0315f;
    private const float EyeY = 0.080f;

    public BodyPiece Make() => new("Head", [.. Skull(), .. Features(), flesh.Throat()])
    {
        Paint = Paint,
        VoxelSize = 0.0052f * space.Size,
        NormalProxy = [.. Skull().Take(5), flesh.Throat()],
        NormalSmoothing = 0.014f * space.Size,
        Triangles = 1250,
        TexelDensity = 1.35f,
        Importance = point => space.Local(point) is { Z: > 0.04f, Y: > -0.04f and < 0.125f } ? 5f : 1f,
    };

    private IEnumerable<SdfVolume> Skull()
    {
        yield return Middle(new SdfEllipsoid(space.At(0f, 0.112f, -0.010f), new Vector3(0.076f, 0.088f, 0.094f) * space.Size), 0.02f);
        yield return Middle(new SdfLoft(space.At(0f, -0.010f, 0.050f), space.At(0f, 0.115f, 0.018f),
        [
            Section(0.00f, 0.025f * face.Chin, 0.022f * face.Chin),
            Section(0.22f, 0.045f * face.Jaw, 0.036f),
            Section(0.50f, 0.060f * MathF.Sqrt(face.Jaw), 0.051f),
            Section(0.75f, 0.066f, 0.056f),
            Section(1.00f, 0.070f, 0.062f),
        ]), 0.03f);
        yield return Sides(new SdfEllipsoid(space.At(0.040f * face.Jaw, 0.020f, 0.012f), new Vector3(0.016f, 0.028f, 0.034f) * space.Size), 0.04f);
        yield return Sides(new SdfEllipsoid(space.At(0.026f, 0.028f, 0.054f), new Vector3(0.022f, 0.024f, 0.021f) * space.Size), 0.03f);
        yield return Sides(
            new SdfEllipsoid(space.At(0.043f, 0.056f, 0.058f), new Vector3(0.019f, 0.015f, 0.019f) * face.Cheeks * space.Size), 0.028f);
        yield return Sides(
            new SdfEllipsoid(space.At(0.079f, 0.073f, -0.006f), new Vector3(0.0075f, 0.028f, 0.017f) * space.Size, Maths.Euler(-8f, 24f, 0f)),
            0.006f);
        yield return Sides(
            new SdfEllipsoid(space.At(0.0885f, 0.077f, 0.001f), new Vector3(0.006f, 0.017f, 0.009f) * space.Size, Maths.Euler(-8f, 24f, 0f)),
            0.004f)
            with
        { Operation = CsgOperation.Subtract };
    }

    private IEnumerable<SdfVolume> Features()
    {
        yield return Sides(new SdfEllipsoid(space.At(0.030f, EyeY + 0.001f, 0.108f), new Vector3(0.021f, 0.013f, 0.022f) * space.Size), 0.016f)
            with
        { Operation = CsgOperation.Subtract };
        yield return Sides(
            new SdfEllipsoid(space.At(0.027f, 0.1015f, 0.070f), new Vector3(0.026f, 0.008f, 0.014f) * space.Size, Maths.Euler(0f, 18f, 0f)),
            0.016f);
        yield return Sides(new SdfEllipsoid(space.At(EyeX, EyeY, 0.066f), new Vector3(0.0175f) * space.Size), 0.003f);
        yield return Middle(new SdfCapsule(space.At(0f, 0.094f, 0.079f), space.At(0f, 0.056f, 0.099f * MathF.Sqrt(face.Nose)),
            0.0075f * space.Size, 0.0100f * face.Nose * space.Size), 0.016f);
        yield return Sides(
            new SdfEllipsoid(space.At(0.0105f * face.Nose, 0.0505f, 0.090f), new Vector3(0.0080f, 0.0070f, 0.0100f) * face.Nose * space.Size),
            0.008f);
        yield return Middle(
            new SdfEllipsoid(space.At(0f, 0.0255f, 0.0775f), new Vector3(0.019f, 0.0045f * face.LipFullness, 0.0095f) * space.Size), 0.007f);
        yield return Middle(
            new SdfEllipsoid(space.At(0f, 0.0165f, 0.0765f), new Vector3(0.016f, 0.0055f * face.LipFullness, 0.0095f) * space.Size), 0.006f);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Color Paint(PaintPoint point)
    {
        var at = space.Local(point.Position);
        var texel = new PaintPoint(at, point.Normal, point.Texel / space.Size);
        var color = texel.Over(Complexion(at), face.Scalp, Hairline(at));
        if (at.Z < 0.03f || at.Y is < -0.04f or > 0.13f)
        {
            return color;
        }

        color = Nose(texel, color);
        color = Mouth(texel, color);
        color = Brows(texel, color);
        return Eyes(texel, color);
    }

    /// <summary>Behind this line the skull is covered with short hair.</summary>
    private static float Hairline(Vector3 at)
    {
        var edge = (at.Z - (at.Y < 0.058f ? -0.026f : 0.022f) - MathF.Max(0f, at.Y - 0.122f) * 1.9f) * 0.5f;
        var ear = MathF.Abs(at.X) < 0.064f ? 1f : new Vector2((at.Z + 0.006f) / 0.024f, (at.Y - 0.073f) / 0.036f).Length() - 1f;
        return MathF.Max(MathF.Max(0.035f - at.Y, edge), -ear * 0.02f);
    }

    /// <summary>Blood shows at the nose, the cheeks and the ears.</summary>
    private Color Complexion(Vector3 at)
    {
        var side = at with { X = MathF.Abs(at.X) };
        var warmth = MathF.Exp(-Vector3.DistanceSquared(side, new Vector3(0.040f, 0.052f, 0.070f)) / 0.00032f) * 0.55f
            + MathF.Exp(-Vector3.DistanceSquared(side, new Vector3(0f, 0.054f, 0.108f)) / 0.00016f) * 0.6f
            + (side is { X: > 0.074f, Y: > 0.035f and < 0.105f } ? 0.5f : 0f);
        var warm = new Color(face.Skin.R * 0.98f, face.Skin.G * 0.78f, face.Skin.B * 0.74f);
        var color = Color.Lerp(face.Skin, warm, warmth);
        var beard = Maths.SmoothStep(0f, 1f, (0.046f - at.Y - MathF.Max(0f, 0.03f - side.X) * 0.35f) / 0.016f)
            * Maths.SmoothStep(0f, 1f, (at.Z + 0.01f) / 0.03f) * Maths.SmoothStep(0f, 1f, (at.Y + 0.045f) / 0.02f);
        return Color.Lerp(color, face.Stubble, beard * face.Stubble.A).WithAlpha(1f);
    }

    /// <summary>Drawn rather than lit: nostrils, the shadow under the tip and a soft one along the bridge.</summary>
    private Color Nose(PaintPoint point, Color color)
    {
        var (x, y) = (MathF.Abs(point.Position.X) / face.Nose, point.Position.Y);
        var under = new Vector2(x / 0.0150f, (y - 0.0425f) / 0.0050f).Length();
        var bridge = MathF.Exp(-MathF.Pow((x - 0.0125f) / 0.0042f, 2f))
            * Maths.SmoothStep(0f, 1f, (y - 0.048f) / 0.012f)
            * Maths.SmoothStep(0f, 1f, (0.088f - y) / 0.016f);
        color *= 1f - 0.20f * Math.Clamp(1.6f - under * 1.3f, 0f, 1f) - 0.09f * bridge;
        var nostril = new Vector2((x - 0.0062f) / 0.0034f, (y - 0.0468f) / 0.0016f).Length() - 1f;
        return point.Over(color, face.Skin * 0.42f, nostril * 0.002f);
    }

    private Color Mouth(PaintPoint point, Color color)
    {
        var (x, y) = (MathF.Abs(point.Position.X), point.Position.Y);
        const float HalfWidth = 0.0215f;
        var t = MathF.Min(x / HalfWidth, 1f);
        var line = 0.0208f + face.Smile * 0.006f * t * t - 0.0010f * MathF.Cos(x * 330f) * (1f - t);
        var upper = line + 0.0062f * face.LipFullness * (1f - t * t) - 0.0012f * MathF.Max(0f, 1f - x / 0.005f);
        var lower = line - 0.0078f * face.LipFullness * (1f - t * t);
        var lips = MathF.Max(MathF.Max(y - upper, lower - y), x - HalfWidth);
        color = point.Over(color, face.Lips * (y > line ? 0.88f : 1.04f), lips);
        var gap = MathF.Max(MathF.Abs(y - line) - 0.0011f * (1f - t * t * 0.7f), x - HalfWidth - 0.002f);
        return point.Over(color, face.Lips * 0.38f, gap);
    }

    private Color Brows(PaintPoint point, Color color)
    {
        const float Inner = 0.0115f;
        const float Length = 0.0420f;
        var t = (MathF.Abs(point.Position.X) - Inner) / Length;
        var along = Math.Clamp(t, 0f, 1f);
        var start = 0.1010f - face.Frown * 0.0060f;
        var line = Maths.Lerp(start, 0.0985f, along) + (0.0055f + face.Frown * 0.0030f) * MathF.Sin(MathF.PI * MathF.Pow(along, 1.25f));
        var weight = face.BrowWeight * 0.0034f * (1f - 0.75f * along * along);
        var off = new Vector2((t - along) * Length, point.Position.Y - line);
        return point.Over(color, face.Brows, off.Length() - weight);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private Color Eyes(PaintPoint point, Color color)
    {
        var mirror = MathF.Sign(point.Position.X);
        var x = (MathF.Abs(point.Position.X) - EyeX) / face.EyeSize;
        var y = (point.Position.Y - EyeY) / face.EyeSize - x * 0.10f;
        const float HalfWidth = 0.0172f;
        var t = Math.Clamp(x / HalfWidth, -1f, 1f);
        var upper = 0.0092f * (1f - MathF.Pow(MathF.Abs(t + 0.12f) / 1.12f, 2.4f));
        var lower = -0.0068f * (1f - MathF.Pow(MathF.Abs(t - 0.15f) / 1.15f, 2.2f));
        var opening = MathF.Max(MathF.Max(y - upper, lower - y), MathF.Abs(x) - HalfWidth);
        color = point.Over(color, color * 0.72f, MathF.Max(MathF.Abs(y - upper - 0.0036f) - 0.0006f, MathF.Abs(x) - HalfWidth * 0.9f));
        var white = Color.Hex(0xF3F1EC) * (y > upper - 0.0030f ? 0.74f : 1f);
        var eye = point.Over(white, Iris(point, new Vector2(x, y - 0.0008f), mirror), new Vector2(x, y - 0.0008f).Length() - 0.0076f);
        color = point.Over(color, eye, opening);
        var lash = MathF.Max(
            MathF.Abs(y - upper - 0.0004f) - 0.0012f * face.Lashes * (0.8f + 0.6f * t), MathF.Abs(x) - HalfWidth - 0.0015f * face.Lashes);
        color = point.Over(color, Color.Hex(0x1E1618), lash);
        return point.Over(color, face.Skin * 0.55f, MathF.Max(MathF.Abs(y - lower) - 0.0005f, MathF.Abs(x) - HalfWidth * 0.8f));
    }

    private Color Iris(PaintPoint point, Vector2 at, int mirror)
    {
        var distance = at.Length();
        var color = Color.Lerp(face.Eyes * 1.45f, face.Eyes * 0.7f, (at.Y + 0.006f) / 0.012f);
        color = point.Over(face.Eyes * 0.35f, color, distance - 0.0064f);
        color = point.Over(color, Color.Hex(0x120E12), distance - 0.0034f);
        return point.Over(color, Color.White, Vector2.Distance(at, new Vector2(0.0026f * mirror, 0.0030f)) - 0.0019f);
    }

    private CrossSection Section(float at, float width, float depth) => new(at, width * space.Size, depth * space.Size);

    private SdfVolume Middle(SdfShape shape, float blend) => new(shape, HumanBone.Head) { Blend = blend * space.Size };

    private SdfVolume Sides(SdfShape shape, float blend) => Middle(shape, blend) with { IsMirrored = true };
}
