/*
 * Turns a skeleton and a set of girths into rounded volumes for torso, arms, legs, throat and
 * hands. Sizes are written for a body 1.8 m tall, while joints come from the skeleton at their
 * real size, so offsets and radii are multiplied by Scale before they meet. Inflated and Single
 * scale cross-sections and blends; capsules and ellipsoids get their radii scaled where they are
 * made. Limbs are given on the right side and flagged as mirrored. The iterators build volumes
 * only as they are enumerated.
 */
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

    public HumanVolumes(Skeleton skeleton, HumanBuild build)
    {
        _skeleton = skeleton;
        Build = build;
        Scale = skeleton.Proportions.Height / ReferenceHeight;
        // Divides the hip joint's x by Scale to get reference metres, then by 0.095 to get a
        // ratio: 0.1045 gives 1.1, so wide-set joints widen the seat. This reads the indexer and
        // Scale, so _skeleton and Scale must be set first.
        var hips = this[RightUpperLeg].X / Scale / 0.095f * build.Hips;
        Seat = new CrossSection(0.11f, 0.152f * hips, 0.102f * hips, -0.006f);
        // Half the belly goes into the half depth and half into the forward shift, so the front
        // moves out by the full belly and the back stays put: with 0.1 the front goes from 0.096
        // to 0.196 and the back remains at -0.088.
        Waist = new CrossSection(0.36f, 0.122f * build.Waist, 0.092f * build.Waist + build.Belly * 0.5f, 0.004f + build.Belly * 0.5f);
    }

    public HumanBuild Build { get; }

    /// <summary>The torso's cross-section at the hip joints, in reference metres.</summary>
    public CrossSection Seat { get; }

    /// <summary>The torso's cross-section at the navel, in reference metres.</summary>
    public CrossSection Waist { get; }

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
        var chest = this[RightUpperArm].X / Scale / 0.17f * Build.Chest;
        // Broad shoulders make a chest wider, but not as much deeper.
        var depth = 1f + (chest - 1f) * 0.55f;
        var ribs = new CrossSection(0.72f, 0.160f * chest, 0.118f * depth + Build.Belly * 0.15f, 0.006f + Build.Belly * 0.1f);
        // Seat and Waist are kept without ease or scale because Loft applies both; applying them
        // earlier would count them twice.
        yield return Single(Loft(At(Hips, 0f, -0.055f, 0f), At(Neck, 0f, -0.015f, 0f), ease,
            new(0f, Seat.Width * 0.9f, Seat.Depth * 0.84f, -0.004f), Seat, Waist, ribs,
            new(0.84f, 0.146f * chest, 0.110f * depth, -0.002f),
            new(0.94f, 0.100f * chest, 0.080f * depth, -0.012f),
            new(1f, 0.060f * Build.Neck, 0.036f, -0.014f)), 0.03f, Hips, Spine, Chest);

        // The trapezius climbs the neck, the higher the heavier the build, so that the shoulders slope.
        var hunch = MathF.Max(0f, Build.Shoulders - 1f);
        // Shoulders at or below 1 give no hunch. At 1.2 it is 0.2, which lifts the inner end by
        // 0.01, moves it back by 0.02 and thickens it from 0.030 to 0.062.
        yield return Mirrored(new SdfCapsule(
            At(Neck, 0.020f, -0.004f + hunch * 0.05f, -0.030f - hunch * 0.10f), At(RightUpperArm, -0.012f, -0.004f, -0.010f),
            (0.030f + hunch * 0.16f + ease) * Scale, (0.040f * Build.UpperArms + ease) * Scale), 0.035f, Chest, RightShoulder);
        if (Build.Bust > 0f)
        {
            // The centre moves forward by 0.5 and the radius grows by 0.6 of the bust, so the
            // front advances by 1.1 times its value.
            yield return Mirrored(new SdfEllipsoid(
                At(Chest, 0.058f, 0.055f, 0.062f + Build.Bust * 0.5f),
                (new Vector3(0.058f, 0.054f, 0.040f + Build.Bust * 0.6f) + new Vector3(ease)) * Scale), 0.035f, Chest);
        }

        yield return Mirrored(new SdfEllipsoid(
            At(RightUpperLeg, -0.016f, 0f, -0.044f),
            (new Vector3(0.072f, 0.082f, 0.068f) * Build.Hips + new Vector3(ease)) * Scale), 0.04f, Hips, RightUpperLeg);
    }

    /// <summary>From the shoulder to a point on the forearm (1 is the wrist).</summary>
    public IEnumerable<SdfVolume> Arms(float ease, float until = 1f, float looseness = 0f)
    {
        var (upper, lower) = (Build.UpperArms, Build.Forearms);
        // The geometric mean of both girths, used where the upper arm ends and the forearm starts
        // so that the two lofts meet at one width: girths 1.21 and 1 give 0.037 * 1.1 = 0.0407.
        var elbow = 0.037f * MathF.Sqrt(upper * lower);
        var down = (this[RightLowerArm] - this[RightUpperArm]).Normalized();

        // The deltoid sits down the arm: centred on the joint it would square the shoulder off.
        yield return Mirrored(new SdfEllipsoid(
            this[RightUpperArm] + down * 0.040f * upper * Scale,
            (new Vector3(0.057f, 0.080f, 0.060f) * upper + new Vector3(ease)) * Scale,
            Maths.Euler(0f, 0f, 49f)), 0.025f, Chest, RightShoulder, RightUpperArm);
        yield return Mirrored(Loft(this[RightUpperArm], this[RightLowerArm], ease,
            new(0.00f, 0.040f * upper, 0.044f * upper),
            new(0.55f, 0.045f * upper + looseness * 0.5f, 0.052f * upper + looseness * 0.5f, 0.004f),
            new(1.00f, elbow + looseness, elbow + looseness)),
            0.015f, RightShoulder, RightUpperArm, RightLowerArm);
        // A sleeve that ends at the elbow needs no forearm, and leaving here also keeps the
        // divisions by until away from zero.
        if (until <= 0f)
        {
            yield break;
        }

        // Positions are divided by until so that they stay at the same place on the forearm when
        // the loft is shortened: at 0.5, position 0.32 becomes 0.64 of half the length. Looseness
        // is added to the ease, which matches the loose elbow above.
        yield return Mirrored(new SdfLoft(this[RightLowerArm], Between(RightLowerArm, RightHand, until), Inflated(ease + looseness,
            new(0.00f, elbow, elbow),
            new(0.32f / until, 0.046f * lower, 0.049f * lower, 0.002f),
            new(1.00f / until, 0.027f * lower, 0.031f * lower)))
        { HasFlatEnd = until < 1f },
            0.015f, RightUpperArm, RightLowerArm, RightHand);
    }

    /// <summary>From the hips to a point on the shin (1 is the ankle).</summary>
    public IEnumerable<SdfVolume> Legs(float ease, float until = 1f, float looseness = 0f)
    {
        var (thigh, calf) = (Build.Thighs, Build.Calves);
        var knee = 0.050f * MathF.Sqrt(thigh * calf);
        // Looseness comes in gradually, by 0, 0.3, 0.7 and 1 down the thigh, so a wide trouser leg
        // still fits at the hip and meets the shin loft at equal size.
        yield return Mirrored(Loft(At(RightUpperLeg, -0.008f, 0f, -0.004f), this[RightLowerLeg], ease,
            new(0.00f, 0.072f * thigh, 0.086f * thigh),
            new(0.32f, 0.081f * thigh + looseness * 0.3f, 0.094f * thigh + looseness * 0.3f, 0.006f),
            new(0.68f, 0.066f * thigh + looseness * 0.7f, 0.075f * thigh + looseness * 0.7f, 0.006f),
            new(1.00f, knee + looseness, knee + 0.004f + looseness, 0.002f)),
            0.025f, Hips, RightUpperLeg, RightLowerLeg);
        // Positions are rescaled by until as on the forearm, but there is no early exit here, so
        // until must be above zero.
        yield return Mirrored(new SdfLoft(this[RightLowerLeg], Between(RightLowerLeg, RightFoot, until), Inflated(ease + looseness,
            new(0.00f, knee, knee + 0.004f, 0.002f),
            new(0.28f / until, 0.057f * calf, 0.062f * calf, -0.012f),
            new(0.72f / until, 0.037f * calf, 0.041f * calf, -0.006f),
            new(1.00f / until, 0.032f * calf, 0.036f * calf, -0.004f)))
        { HasFlatEnd = until < 1f },
            0.015f, RightUpperLeg, RightLowerLeg, RightFoot);
    }

    /// <summary>Neck and throat, from inside the chest to inside the head.</summary>
    public SdfVolume Throat(float ease = 0f) => new(Loft(At(Neck, 0f, -0.04f, -0.010f), At(Head, 0f, 0.03f, -0.004f), ease,
        new(0f, 0.066f * Build.Neck, 0.056f * Build.Neck),
        new(0.45f, 0.054f * Build.Neck, 0.056f * Build.Neck),
        new(1f, 0.050f * Build.Neck, 0.054f * Build.Neck)), Chest, Neck, Head);

    /// <summary>A mirrored hand, with separate fingers or, for low triangle budgets, merged ones.</summary>
    public IEnumerable<SdfVolume> Hands(float ease, bool areFingersApart = true)
    {
        // Hands have a proportion of their own on top of Scale, so they use size and the local
        // Across instead of Loft and Inflated, which apply only Scale.
        var size = Scale * _skeleton.Proportions.Hands;
        var (wrist, thumb, index, fingers) = (this[RightHand], this[RightThumb], this[RightIndex], this[RightFingers]);
        var ahead = (this[RightFingersTip] - fingers).Normalized();
        var palm = Vector3.Cross(ahead, Vector3.UnitZ).Normalized();
        // The cross product can point either way, so it is turned towards -x, the inner side of a
        // right hand. The fingers must not run along z, or the product vanishes.
        palm *= palm.X > 0f ? -1f : 1f;
        var middle = (index + fingers * 2f) / 3f;
        // The hand's volumes come from Single and aren't flagged as mirrored, so the left hand
        // depends on IsMirrored of the piece that uses them.
        yield return Single(new SdfLoft(wrist - ahead * 0.03f * size, middle + ahead * 0.004f * size,
            [Across(0f, 0.019f, 0.023f), Across(0.3f, 0.021f, 0.030f), Across(0.7f, 0.022f, 0.043f), Across(1f, 0.018f, 0.044f)]),
            0.012f, RightLowerArm, RightHand);
        yield return Single(new SdfEllipsoid(
            Vector3.Lerp(thumb, wrist, 0.15f) + (palm * 0.012f + ahead * 0.012f) * size,
            new Vector3(0.017f + ease, 0.026f + ease, 0.017f + ease) * size, Maths.Euler(0f, 0f, 45f)), 0.014f, RightHand);
        var thumbDirection = (ahead * 0.72f + Vector3.UnitZ * 0.62f + palm * 0.30f).Normalized();
        yield return Finger(thumb, thumbDirection * 0.036f, 0.017f, 0.015f, 0.010f, RightThumb);
        yield return Finger(thumb + thumbDirection * 0.036f * size, thumbDirection * 0.016f + ahead * 0.010f, 0.015f, 0.013f, 0.006f,
            RightThumb);
        if (!areFingersApart)
        {
            var bent = (ahead + palm * 0.30f).Normalized();
            yield return Single(new SdfLoft(middle - ahead * 0.01f * size, middle + ahead * 0.042f * size,
                [Across(0f, 0.017f, 0.044f), Across(1f, 0.016f, 0.043f)]), 0.006f, RightHand, RightFingers, RightFingersTip);
            yield return Single(new SdfLoft(middle + ahead * 0.042f * size, middle + (ahead * 0.042f + bent * 0.026f) * size,
                [Across(0f, 0.016f, 0.042f), Across(1f, 0.013f, 0.036f)]), 0.004f, RightFingersTip);
            yield break;
        }

        // The index finger has a joint of its own; the other three share RightFingers, so their
        // roots are set apart along z.
        foreach (var (root, spread, length, bone, tip) in new[]
        {
            (index, 0.10f, 0.98f, RightIndex, RightIndexTip),
            (fingers + Vector3.UnitZ * 0.0195f * size, 0.02f, 1.08f, RightFingers, RightFingersTip),
            (fingers - Vector3.UnitZ * 0.0025f * size, -0.06f, 1.00f, RightFingers, RightFingersTip),
            (fingers - Vector3.UnitZ * 0.0235f * size, -0.16f, 0.82f, RightFingers, RightFingersTip),
        })
        {
            var direction = (ahead + Vector3.UnitZ * spread + palm * 0.06f).Normalized();
            var bend = (ahead + Vector3.UnitZ * spread * 0.6f + palm * 0.34f).Normalized();
            // The root is sunk 0.012 into the palm and the reach is longer by the same amount, so
            // the segment ends 0.042 * length beyond the root, just where the next one starts:
            // 0.04536 for length 1.08.
            yield return Finger(
                root - direction * 0.012f * size, direction * (0.012f + 0.042f * length), 0.0130f, 0.0120f, 0.005f, RightHand, bone, tip);
            yield return Finger(root + direction * 0.042f * size * length, bend * 0.030f * length, 0.0120f, 0.0100f, 0.003f, tip);
        }

        CrossSection Across(float at, float thickness, float width) => new(at, (thickness + ease) * size, (width + ease) * size);

        // root is a finished position, whereas reach is unscaled and multiplied by size here.
        SdfVolume Finger(Vector3 root, Vector3 reach, float from, float to, float blend, params HumanBone[] bones) =>
            Single(new SdfCapsule(root, root + reach * size, (from + ease) * size, (to + ease) * size), blend, bones);
    }

    /// <summary>A loft from reference cross-sections, inflated by the ease.</summary>
    public SdfLoft Loft(Vector3 from, Vector3 to, float ease, params ReadOnlySpan<CrossSection> sections) =>
        new(from, to, Inflated(ease, sections));

    /// <summary>Reference cross-sections, inflated by the ease and scaled to this body.</summary>
    public CrossSection[] Inflated(float ease, params ReadOnlySpan<CrossSection> sections)
    {
        // Ease is added before scaling, so it grows with the body: a width of 0.10 with ease 0.01
        // at Scale 0.9 gives 0.099. The position along the axis and the shift get no ease.
        var eased = new CrossSection[sections.Length];
        for (var i = 0; i < eased.Length; i++)
        {
            var section = sections[i];
            eased[i] = new CrossSection(
                section.At, (section.Width + ease) * Scale, (section.Depth + ease) * Scale, section.Shift * Scale);
        }

        return eased;
    }

    public SdfVolume Mirrored(SdfShape shape, float blend, params HumanBone[] bones) =>
        Single(shape, blend, bones) with { IsMirrored = true };

    /// <summary>
    /// Blend is in reference metres, so it is scaled to keep the joins in proportion.
    /// </summary>
    public SdfVolume Single(SdfShape shape, float blend, params HumanBone[] bones) => new(shape, bones) { Blend = blend * Scale };
}
