using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>
/// Builds clothes that fit a body. Measures are reference metres; heights count from the hips, with the knees near -0.46.
/// </summary>
internal sealed class ClothingBuilder(HumanVolumes anatomy)
{
    private const float Voxel = 0.0135f;
    private const float CoatThickness = 0.044f;

    private readonly BoneSpace _hips = new(Hips, anatomy[Hips], anatomy.Scale);
    private readonly BoneSpace _ground = new(RightFoot, anatomy[RightFoot] with { Y = 0f }, anatomy.Scale);

    /// <summary>From the waist to a point on the shin (1 is the ankle).</summary>
    public BodyPiece Trousers(float looseness, float until, Func<PaintPoint, Color> paint, float waist = 0.08f) =>
        Garment("Trousers", 800, paint, [.. anatomy.Torso(0.003f), _hips.Below(waist), .. anatomy.Legs(0.003f, until, looseness)]);

    /// <summary>A jacket or shirt, from its hem to a point on the forearm (1 is the wrist).</summary>
    public BodyPiece Top(float ease, float hem, Func<PaintPoint, Color> paint, float sleeves = 0.96f, float looseness = 0f) =>
        Garment("Top", 1100, paint,
        [
            .. anatomy.Torso(ease), .. hem < 0.04f ? anatomy.Legs(ease) : [], _hips.Above(hem),
            .. anatomy.Arms(MathF.Min(ease, 0.010f), sleeves, looseness),
        ]);

    /// <summary>A sleeveless layer over the top.</summary>
    public BodyPiece Vest(float ease, float hem, Func<PaintPoint, Color> paint, params SdfVolume[] more)
    {
        var shoulder = _hips.Local(anatomy[RightUpperArm]);
        var reach = 0.085f * anatomy.Build.UpperArms;
        var armhole = _hips.Ellipsoid(shoulder + new Vector3(reach * 0.5f, -0.02f, 0f), new(reach * 1.1f, reach * 1.9f, 0.4f));
        return Garment("Vest", 520, paint, [.. anatomy.Torso(ease), _hips.Above(hem), armhole.Carving().BothSides(), .. more]);
    }

    /// <summary>
    /// The hollow, flared skirt of a coat, parted in front by a gap that widens toward the hem; each half follows its leg.
    /// </summary>
    public BodyPiece CoatSkirt(float hem, float flare, float gap, Func<PaintPoint, Color> paint, Color lining)
    {
        const float top = 0.16f;
        var (waist, seat, scale) = (anatomy.Waist, anatomy.Seat, anatomy.Scale);
        var hips = new CrossSection(
            0.2f / (top - hem), MathF.Max(seat.Width + 0.028f, waist.Width), MathF.Max(seat.Depth + 0.026f, waist.Depth),
                waist.Shift * 0.7f - 0.008f);
        CrossSection[] sections = [waist with { At = 0f }, hips,
            new(1f, hips.Width + flare, hips.Depth + flare * 0.8f, hips.Shift - flare * 0.3f)];
        var parting = new SdfLoft(_hips.At(new(0f, 0.08f, 0.3f)), _hips.At(new(0f, hem - 0.02f, 0.3f)),
            [new(0f, gap * 0.2f * scale, 0.3f * scale), new(1f, gap * scale, 0.36f * scale)]);
        return Garment("Coat", 1100, Paint,
        [
            anatomy.Mirrored(Shell(0.014f, 0f), 0.004f, Hips, RightUpperLeg),
            new SdfVolume(Shell(0.014f - CoatThickness, 0.02f)) { Blend = 0.004f }.Carving(),
            .. gap > 0f ? [new SdfVolume(parting).Carving()] : Array.Empty<SdfVolume>(),
        ]) with
        { VoxelSize = 0.0115f * scale };

        Color Paint(PaintPoint point) =>
            Vector3.Dot(point.Normal, point.Position.Flat().Normalized()) < -0.15f ? lining : paint(point);

        SdfLoft Shell(float ease, float overhang) =>
            new(_hips.At(new(0f, top, 0f)), _hips.At(new(0f, hem - overhang, 0f)), anatomy.Inflated(ease, sections))
            { HasFlatStart = true, HasFlatEnd = true };
    }

    /// <summary>A band around the torso that follows its shape.</summary>
    public IEnumerable<SdfVolume> Belt(float ease, float from, float to) =>
        [.. anatomy.Torso(ease).Take(1), _hips.Above(from), _hips.Below(to)];

    /// <summary>A chunky shoe or boot, with a shaft up to the given height above the ground and the given radius there.</summary>
    public BodyPiece Boots(float shaft, float radius, Color upper, Color sole, Color? cuff = null, Color? toe = null)
    {
        var size = (anatomy[RightToes].Z - anatomy[RightFoot].Z) / anatomy.Scale / 0.15f;
        var rim = _ground.Local(Vector3.Lerp(anatomy[RightFoot], anatomy[RightLowerLeg],
            (shaft * anatomy.Scale - anatomy[RightFoot].Y) / (anatomy[RightLowerLeg].Y - anatomy[RightFoot].Y))) - new Vector3(0f, 0f,
                0.008f);
        var ankle = MathF.Max(0.040f * size, 0.032f * anatomy.Build.Calves + 0.012f);
        return Garment("Boots", 230, Paint,
        [
            _ground.Capsule(new(0f, 0.040f, -0.004f), new(0.008f, 0.030f, 0.105f * size), ankle, 0.040f * size)
                .SkinnedTo(RightFoot, RightToes),
            _ground.Ellipsoid(new(0.012f, 0.022f, 0.130f * size), new Vector3(0.048f, 0.042f, 0.062f) * size)
                .SkinnedTo(RightFoot, RightToes).Smooth(0.015f),
            _ground.Cone(new(0f, 0.06f, 0f), rim, ankle, radius, 1.08f).SkinnedTo(RightLowerLeg, RightFoot).Smooth(0.03f),
            _ground.Above(0f),
        ]) with
        { VoxelSize = 0.009f * anatomy.Scale, IsMirrored = true };

        Color Paint(PaintPoint point)
        {
            var p = _ground.Local(point);
            var color = toe is { } cap ? p.Inked(upper, cap, 0.112f * size - p.Position.Z) : upper;
            color = cuff is { } band ? p.Inked(color, band, shaft - 0.045f - p.Position.Y) : color;
            return p.Inked(color, sole, p.Position.Y - 0.026f);
        }
    }

    /// <summary>Bare or gloved hands. Separate fingers need a hero's triangle budget.</summary>
    public BodyPiece Hands(Color color, Color? fingers = null, bool areFingersApart = false)
    {
        var (knuckles, ahead) = (anatomy[RightFingers], Vector3.Normalize(anatomy[RightFingersTip] - anatomy[RightFingers]));
        return Garment("Hands", areFingersApart ? 330 : 230, Paint, [.. anatomy.Hands(0f, areFingersApart)]) with
        {
            VoxelSize = (areFingersApart ? 0.0056f : 0.008f) * anatomy.Scale,
            IsMirrored = true,
        };

        Color Paint(PaintPoint point)
        {
            var along = Vector3.Dot(point.Position - knuckles, ahead);
            var skin = fingers is { } bare ? point.Inked(color, bare, 0.03f - along) : color;
            var spacing = (anatomy[RightIndex].Z - knuckles.Z) * 0.55f;
            var crease = MathF.Max(Pattern.Stripes(point.Position.Z - knuckles.Z - spacing * 0.5f, spacing, 0.004f), -along);
            return areFingersApart ? skin : point.Over(skin, skin * 0.55f, crease);
        }
    }

    private BodyPiece Garment(string name, int triangles, Func<PaintPoint, Color> paint, SdfVolume[] volumes) =>
        new(name, volumes)
        {
            Paint = paint, VoxelSize = Voxel * anatomy.Scale, NormalSmoothing = 0.02f * anatomy.Scale,
            Triangles = triangles,
        };
}
