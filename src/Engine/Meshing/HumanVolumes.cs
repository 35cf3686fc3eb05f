using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Engine.Meshing;

/// <summary>
/// The SDF volumes of a human body around a skeleton. Clothes are the same volumes inflated by an ease. Measures are for the reference
/// height and scale with the skeleton.
/// </summary>
public sealed class HumanVolumes
{
    private const float ReferenceHeight = 1.8f;

    private readonly Skeleton _skeleton;
    private readonly HumanBuild _build;

    public HumanVolumes(Skeleton skeleton, HumanBuild build)
    {
        _skeleton = skeleton;
        _build = build;
        Scale = skeleton.Proportions.Height / ReferenceHeight;
    }

    /// <summary>Size relative to the reference body.</summary>
    public float Scale { get; }

    public Vector3 this[HumanBone bone] => _skeleton[bone];

    /// <summary>A point offset from a joint, in reference metres.</summary>
    public Vector3 At(HumanBone bone, float x, float y, float z) => _skeleton[bone] + new Vector3(x, y, z) * Scale;

    /// <summary>A point between two joints, plus an offset.</summary>
    public Vector3 Between(HumanBone from, HumanBone to, float t, float x = 0f, float y = 0f, float z = 0f) =>
        Vector3.Lerp(_skeleton[from], _skeleton[to], t) + new Vector3(x, y, z) * Scale;

    /// <summary>From the hips to the base of the neck.</summary>
    public IEnumerable<SdfVolume> Torso(float ease)
    {
        var (from, to) = (At(Hips, 0f, -0.055f, 0f), At(Neck, 0f, -0.015f, 0f));
        var hips = this[RightUpperLeg].X / Scale / 0.095f * _build.Hips;
        var chest = this[RightUpperArm].X / Scale / 0.17f * _build.Chest;
        var (waist, shoulders) = (_build.Waist, _build.Shoulders);

        // Broad shoulders make a chest wider, but not as much deeper.
        var depth = 1f + (chest - 1f) * 0.45f;
        yield return new SdfVolume(Loft(from, to, ease,
            new(0.00f, 0.142f * hips, 0.088f * hips, -0.004f),
            new(0.11f, 0.158f * hips, 0.106f * hips, -0.006f),
            new(0.28f, 0.149f * MathF.Sqrt(hips * waist), 0.100f * waist + _build.Belly * 0.5f, _build.Belly * 0.5f),
            new(0.42f, 0.140f * waist, 0.097f * waist + _build.Belly * 0.5f, 0.004f + _build.Belly * 0.5f),
            new(
                0.58f,
                0.152f * MathF.Sqrt(chest * (chest + waist) * 0.5f),
                0.108f * depth + _build.Belly * 0.2f,
                0.006f + _build.Belly * 0.2f),
            new(0.74f, 0.172f * chest, 0.120f * depth, 0.004f),
            new(0.86f, 0.176f * chest, 0.112f * depth, -0.004f),
            new(0.95f, 0.140f * chest * shoulders, 0.080f * depth, -0.012f),
            new(1.00f, 0.080f * shoulders, 0.040f, -0.014f)), Hips, Spine, Chest)
        { Blend = 0.03f * Scale };
        yield return Mirrored(new SdfCapsule(
            At(Neck, 0.030f, 0.004f, -0.020f), Between(Neck, RightUpperArm, 0.85f, 0f, 0.012f, -0.012f),
            (0.024f * shoulders + ease) * Scale, (0.038f * shoulders + ease) * Scale), 0.045f, Chest, RightShoulder);
        yield return Mirrored(new SdfEllipsoid(
            Between(Chest, RightUpperArm, 0.53f, -0.012f, 0f, 0.068f * depth + _build.Bust * 0.5f),
            (new Vector3(0.082f * chest, 0.058f * depth, 0.046f * depth + _build.Bust * 0.6f) + new Vector3(ease)) * Scale,
            Maths.Euler(0f, 0f, 14f)), 0.04f, Chest);
        yield return Mirrored(new SdfEllipsoid(
            At(RightUpperLeg, -0.008f, -0.005f, -0.052f),
            (new Vector3(0.080f, 0.088f, 0.072f) * _build.Hips + new Vector3(ease)) * Scale), 0.05f, Hips, RightUpperLeg);
    }

    /// <summary>From the shoulder to a point on the forearm (1 is the wrist).</summary>
    public IEnumerable<SdfVolume> Arms(float ease, float until = 1f, float looseness = 0f)
    {
        var (upper, lower) = (_build.UpperArms, _build.Forearms);
        var loose = ease + looseness;
        yield return Mirrored(new SdfEllipsoid(
            At(RightUpperArm, 0.004f, -0.006f, 0f),
            (new Vector3(0.064f, 0.070f, 0.066f) * upper * _build.Shoulders + new Vector3(ease)) * Scale,
            Maths.Euler(0f, 0f, 40f)), 0.045f, Chest, RightShoulder, RightUpperArm);
        yield return Mirrored(Loft(this[RightUpperArm], this[RightLowerArm], ease,
            new(0.00f, 0.054f * upper, 0.060f * upper),
            new(0.30f, 0.050f * upper, 0.058f * upper, 0.002f),
            new(0.62f, 0.045f * upper + looseness * 0.5f, 0.051f * upper + looseness * 0.5f, 0.004f),
            new(1.00f, 0.040f * MathF.Sqrt(upper * lower) + looseness, 0.041f * MathF.Sqrt(upper * lower) + looseness)),
            0.022f, RightShoulder, RightUpperArm, RightLowerArm);
        if (until <= 0f)
        {
            yield break;
        }

        yield return Mirrored(new SdfLoft(this[RightLowerArm], Between(RightLowerArm, RightHand, until), Inflated(loose,
            new(0.00f, 0.040f * MathF.Sqrt(upper * lower), 0.041f * MathF.Sqrt(upper * lower)),
            new(0.28f / until, 0.043f * lower, 0.046f * lower, 0.002f),
            new(0.65f / until, 0.034f * lower, 0.038f * lower),
            new(1.00f / until, 0.024f * lower, 0.030f * lower)))
        { HasFlatEnd = until < 1f },
            0.022f, RightUpperArm, RightLowerArm, RightHand);
    }

    /// <summary>From the hips to a point on the shin (1 is the ankle).</summary>
    public IEnumerable<SdfVolume> Legs(float ease, float until = 1f, float looseness = 0f)
    {
        var (thigh, calf) = (_build.Thighs, _build.Calves);
        var knee = MathF.Sqrt(thigh * calf);
        yield return Mirrored(Loft(At(RightUpperLeg, 0f, 0f, -0.004f), this[RightLowerLeg], ease,
            new(0.00f, 0.085f * thigh, 0.094f * thigh),
            new(0.22f, 0.086f * thigh, 0.094f * thigh, 0.004f),
            new(0.55f, 0.071f * thigh + looseness * 0.4f, 0.080f * thigh + looseness * 0.4f, 0.006f),
            new(0.86f, 0.055f * knee + looseness * 0.8f, 0.060f * knee + looseness * 0.8f, 0.004f),
            new(1.00f, 0.052f * knee + looseness, 0.056f * knee + looseness, 0.002f)),
            0.045f, Hips, RightUpperLeg, RightLowerLeg);
        yield return Mirrored(new SdfLoft(this[RightLowerLeg], Between(RightLowerLeg, RightFoot, until), Inflated(ease + looseness,
            new(0.00f, 0.052f * knee, 0.056f * knee, 0.002f),
            new(0.30f / until, 0.053f * calf, 0.058f * calf, -0.012f),
            new(0.70f / until, 0.038f * calf, 0.042f * calf, -0.008f),
            new(1.00f / until, 0.032f * calf, 0.036f * calf, -0.004f)))
        { HasFlatEnd = until < 1f },
            0.025f, RightUpperLeg, RightLowerLeg, RightFoot);
    }

    /// <summary>Neck and throat, from inside the chest to inside the head.</summary>
    public SdfVolume Throat(float ease = 0f) => new(Loft(At(Neck, 0f, -0.04f, -0.010f), At(Head, 0f, 0.03f, -0.004f), ease,
        new(0f, 0.092f * _build.Neck, 0.058f * _build.Neck),
        new(0.20f, 0.066f * _build.Neck, 0.057f * _build.Neck),
        new(0.45f, 0.054f * _build.Neck, 0.056f * _build.Neck),
        new(1f, 0.050f * _build.Neck, 0.054f * _build.Neck)), Chest, Neck, Head);

    /// <summary>A mirrored hand, with separate fingers or, for low triangle budgets, merged ones.</summary>
    public IEnumerable<SdfVolume> Hands(float ease, bool areFingersApart = true)
    {
        var size = Scale * _skeleton.Proportions.Hands;
        var (wrist, thumb, index, fingers) = (this[RightHand], this[RightThumb], this[RightIndex], this[RightFingers]);
        var ahead = (this[RightFingersTip] - fingers).Normalized();
        var palm = Vector3.Cross(ahead, Vector3.UnitZ).Normalized();
        palm *= palm.X > 0f ? -1f : 1f;
        var middle = (index + fingers * 2f) / 3f;
        yield return Single(new SdfLoft(wrist - ahead * 0.03f * size, middle + ahead * 0.004f * size, Inflated(ease,
            new(0.0f, 0.023f, 0.028f),
            new(0.3f, 0.021f, 0.030f),
            new(0.7f, 0.018f, 0.040f),
            new(1.0f, 0.014f, 0.040f))), 0.012f, RightLowerArm, RightHand);
        yield return Single(new SdfEllipsoid(
            Vector3.Lerp(thumb, wrist, 0.15f) + (palm * 0.012f + ahead * 0.012f) * size,
            new Vector3(0.017f + ease, 0.026f + ease, 0.017f + ease) * size, Maths.Euler(0f, 0f, 45f)), 0.014f, RightHand);
        var thumbWay = (ahead * 0.72f + Vector3.UnitZ * 0.62f + palm * 0.30f).Normalized();
        yield return Finger(thumb, thumbWay * 0.036f, 0.0135f, 0.0115f, 0.010f, RightThumb);
        yield return Finger(thumb + thumbWay * 0.036f * size, thumbWay * 0.024f + ahead * 0.008f, 0.0115f, 0.0095f, 0.006f, RightThumb);
        if (!areFingersApart)
        {
            var bent = (ahead + palm * 0.30f).Normalized();
            yield return Single(new SdfLoft(middle - ahead * 0.01f * size, middle + ahead * 0.042f * size, Inflated(ease,
                new(0f, 0.0130f, 0.041f), new(1f, 0.0120f, 0.039f))), 0.006f, RightHand, RightFingers, RightFingersTip);
            yield return Single(new SdfLoft(middle + ahead * 0.042f * size, middle + (ahead * 0.042f + bent * 0.034f) * size, Inflated(ease,
                new(0f, 0.0120f, 0.038f), new(1f, 0.0100f, 0.030f))), 0.004f, RightFingersTip);
            yield break;
        }

        foreach (var (root, spread, length, bone, tip) in new[]
        {
            (index, 0.10f, 0.98f, RightIndex, RightIndexTip),
            (fingers + Vector3.UnitZ * 0.0195f * size, 0.02f, 1.08f, RightFingers, RightFingersTip),
            (fingers - Vector3.UnitZ * 0.0025f * size, -0.06f, 1.00f, RightFingers, RightFingersTip),
            (fingers - Vector3.UnitZ * 0.0235f * size, -0.16f, 0.82f, RightFingers, RightFingersTip),
        })
        {
            var way = (ahead + Vector3.UnitZ * spread + palm * 0.06f).Normalized();
            var bend = (ahead + Vector3.UnitZ * spread * 0.6f + palm * 0.34f).Normalized();
            yield return Finger(
                root - way * 0.012f * size, way * (0.012f + 0.042f * length), 0.0112f, 0.0100f, 0.005f, RightHand, bone, tip);
            yield return Finger(root + way * 0.042f * size * length, bend * 0.036f * length, 0.0100f, 0.0082f, 0.003f, tip);
        }

        SdfVolume Finger(Vector3 root, Vector3 reach, float from, float to, float blend, params HumanBone[] bones) =>
            Single(new SdfCapsule(root, root + reach * size, (from + ease) * size, (to + ease) * size), blend, bones);
    }

    /// <summary>A loft from reference cross-sections, inflated by the ease.</summary>
    public SdfLoft Loft(Vector3 from, Vector3 to, float ease, params ReadOnlySpan<CrossSection> sections) => new(from, to, Inflated(ease, sections));

    /// <summary>Reference cross-sections, inflated by the ease and scaled to this body.</summary>
    public CrossSection[] Inflated(float ease, params ReadOnlySpan<CrossSection> sections)
    {
        var eased = new CrossSection[sections.Length];
        for (var i = 0; i < eased.Length; i++)
        {
            var section = sections[i];
            eased[i] = new CrossSection(
                section.At, (section.Width + ease) * Scale, (section.Depth + ease) * Scale, section.Shift * Scale);
        }

        return eased;
    }

    public SdfVolume Mirrored(SdfShape shape, float blend, params HumanBone[] bones) => Single(shape, blend, bones) with { IsMirrored = true };

    public SdfVolume Single(SdfShape shape, float blend, params HumanBone[] bones) => new(shape, bones) { Blend = blend * Scale };
}
