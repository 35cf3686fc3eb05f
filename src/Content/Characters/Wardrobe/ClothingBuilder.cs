using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>Builds clothes that fit a body. Measures are metres at the reference height.</summary>
internal sealed class ClothingBuilder(HumanVolumes flesh)
{
    private const float Far = 3f;

    /// <summary>Leaves only what is above a height.</summary>
    public SdfVolume Above(float y) => Slab(y + Far);

    /// <summary>Leaves only what is below a height.</summary>
    public SdfVolume Below(float y) => Slab(y - Far);

    /// <summary>Trousers or tights: from the waist to a place on the shin (1 is the ankle).</summary>
    public BodyPiece Trousers(float ease, float looseness, float until, float waist, Func<PaintPoint, Color> paint, Folds? folds = null) =>
        new("Trousers", [.. flesh.Torso(ease), Below(waist), .. flesh.Legs(ease, until, looseness)])
        {
            Paint = paint,
            Displacement = folds is null ? null : folds.Depth,
            VoxelSize = 0.0135f * flesh.Scale,
            Triangles = 900,
        };

    /// <summary>A jacket or shirt: from its hem to a place on the forearm (1 is the wrist).</summary>
    public BodyPiece Top(float ease, float looseness, float sleeves, float hem, Func<PaintPoint, Color> paint, Folds? folds = null) =>
        new(
            "Top",
            [
                .. flesh.Torso(ease),
                .. hem * flesh.Scale < flesh[Hips].Y ? flesh.Legs(ease) : [],
                Above(hem),
                .. flesh.Arms(ease, sleeves, looseness),
            ])
        {
            Paint = paint,
            Displacement = folds is null ? null : folds.Depth,
            VoxelSize = 0.0135f * flesh.Scale,
            Triangles = 1100,
        };

    /// <summary>The skirt of a coat from the waist down to a height; each half goes with its leg.</summary>
    public BodyPiece Skirt(float ease, float flare, float from, float to, Func<PaintPoint, Color> paint, params SdfVolume[] cuts)
    {
        var hips = flesh[RightUpperLeg].X / flesh.Scale;
        return new BodyPiece("Skirt",
        [
            flesh.Mirrored(new SdfLoft(Place(0f, from, 0f), Place(0f, to, -0.02f), flesh.Inflated(ease,
                new(0f, hips + 0.052f, 0.104f),
                new(0.25f, hips + 0.088f, 0.124f, -0.004f),
                new(1f, hips + 0.088f + flare, 0.124f + flare, -0.010f)))
            { HasFlatStart = true, HasFlatEnd = true }, 0.004f, Hips, RightUpperLeg),
            .. flesh.Torso(ease + 0.010f).Select(v => v with { Blend = 0.02f * flesh.Scale }),
            .. flesh.Legs(ease + 0.012f),
            Below(from),
            Above(to),
            .. cuts,
        ])
        {
            Paint = paint,
            VoxelSize = 0.0135f * flesh.Scale,
            Triangles = 380,
        };
    }

    /// <summary>A band around the trunk that follows its shape.</summary>
    public BodyPiece Belt(float ease, float from, float to, Func<PaintPoint, Color> paint, params SdfVolume[] gear) =>
        new("Belt", [.. flesh.Torso(ease), .. flesh.Legs(ease), Above(from), Below(to), .. gear])
        {
            Paint = paint,
            VoxelSize = 0.008f * flesh.Scale,
            Triangles = 160,
            LodCount = 2,
        };

    /// <summary>A shoe with a sole; the shaft is how high it goes above the ground.</summary>
    public BodyPiece Shoes(float shaft, float sole, Func<PaintPoint, Color> paint, float bulk = 1f)
    {
        var ankle = flesh[RightFoot] / flesh.Scale;
        var toes = flesh[RightToes] / flesh.Scale;
        var reach = toes.Z - ankle.Z;
        var (x, outward) = (ankle.X, toes.X - ankle.X);
        var heel = ankle.Z - 0.048f;
        var calf = MathF.Max(0f, shaft - 0.17f) * 0.10f;
        var tip = toes.Z + reach * 0.36f;
        return new BodyPiece("Shoes",
        [
            Foot(new SdfLoft(Place(x, 0.046f, heel + 0.030f), Place(x + outward * 1.4f, 0.034f, tip - 0.030f), flesh.Inflated(0f,
                new(0.00f, 0.033f * bulk, 0.038f),
                new(0.30f, 0.036f * bulk, 0.050f, 0.004f),
                new(0.60f, 0.041f * bulk, 0.037f),
                new(0.85f, 0.042f * bulk, 0.029f),
                new(1.00f, 0.036f * bulk, 0.024f)), Vector3.UnitY), 0.01f, RightFoot, RightToes),
            Foot(new SdfLoft(Place(x, 0.05f, ankle.Z + 0.004f), Place(x, shaft, ankle.Z - 0.002f), flesh.Inflated(0f,
                new(0.0f, 0.036f * bulk, 0.048f),
                new(0.6f, 0.038f * bulk + calf * 0.6f, 0.045f + calf * 0.6f, -calf * 0.3f),
                new(1.0f, 0.042f * bulk + calf, 0.048f + calf, -calf * 0.3f))) { HasFlatEnd = true }, 0.025f, RightLowerLeg, RightFoot),
            Foot(new SdfPlate(Place(0f, sole * 0.5f, 0f), Sole(x, heel, tip, outward, bulk), sole * flesh.Scale, default,
                Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2f)), 0.002f, RightFoot, RightToes),
        ])
        {
            Paint = paint,
            VoxelSize = 0.0070f * flesh.Scale,
            Triangles = 260,
            IsMirrored = true,
        };
    }

    /// <summary>A stiff tube around a limb, from one place along it to another, as half width and half depth at both ends.</summary>
    public BodyPiece Tube(
        string name, HumanBone from, HumanBone to, float start, float end, Vector2 startSize, Vector2 endSize,
        Func<PaintPoint, Color> paint, params SdfVolume[] more) =>
        new(name,
        [
            new SdfVolume(new SdfLoft(flesh.Between(from, to, start), flesh.Between(from, to, end), flesh.Inflated(0f,
                new(0f, startSize.X, startSize.Y),
                new(0.5f, (startSize.X + endSize.X) * 0.51f, (startSize.Y + endSize.Y) * 0.51f),
                new(1f, endSize.X, endSize.Y)))
            { HasFlatStart = true, HasFlatEnd = true }, from) { Blend = 0.005f },
            .. more,
        ])
        {
            Paint = paint,
            VoxelSize = 0.0115f * flesh.Scale,
            Triangles = 170,
            IsMirrored = true,
        };

    /// <summary>Hard caps on both shoulders.</summary>
    public BodyPiece ShoulderCaps(float radius, Func<PaintPoint, Color> paint, params SdfVolume[] more) => new("Shoulders",
    [
        new SdfVolume(
            new SdfEllipsoid(
                flesh.At(RightUpperArm, 0.012f, 0.004f, 0f),
                new Vector3(radius, radius * 0.95f, radius * 1.02f) * flesh.Scale,
                Maths.Euler(0f, 0f, -40f)),
            RightShoulder,
            RightUpperArm)
        { Blend = 0.005f },
        new SdfVolume(
            new SdfBox(
                flesh.At(RightUpperArm, radius * 0.46f, radius * 0.62f, 0f),
                new Vector3(radius * 1.25f, radius, radius * 2f) * flesh.Scale,
                0.008f,
                Maths.Euler(0f, 0f, -42f)))
        { Operation = CsgOperation.Intersect, Blend = 0.004f },
        .. more,
    ])
    {
        Paint = paint,
        VoxelSize = 0.0115f * flesh.Scale,
        Triangles = 180,
        IsMirrored = true,
    };

    /// <summary>A stiff shell over chest and back, from a height up.</summary>
    public BodyPiece Cuirass(float ease, float from, Func<PaintPoint, Color> paint, params SdfVolume[] more)
    {
        var chest = flesh[RightUpperArm].X / flesh.Scale / 0.17f;
        return new BodyPiece("Cuirass",
        [
            .. flesh.Torso(ease),
            Above(from),
            new SdfVolume(new SdfEllipsoid(flesh.At(Chest, 0f, 0.075f, 0f), new Vector3(0.192f * chest, 0.215f, 0.25f) * flesh.Scale))
            { Operation = CsgOperation.Intersect, Blend = 0.01f },
            .. more,
        ])
        {
            Paint = paint,
            VoxelSize = 0.0125f * flesh.Scale,
            Triangles = 480,
        };
    }

    /// <summary>Thread wound around the trunk and each limb, so that it holds in any pose.</summary>
    public BodyPiece Cocoon()
    {
        var (thread, shadow) = (Color.Hex(0xF2DFB4), Color.Hex(0xA8803C));
        return new BodyPiece(
            "Cocoon",
            [
                .. flesh.Torso(0.030f),
                .. flesh.Legs(0.032f, 0.4f),
                Above(flesh[RightLowerLeg].Y / flesh.Scale + 0.07f),
                .. flesh.Arms(0.028f, 0.94f),
            ])
        {
            Paint = p =>
            {
                var at = p.Position / flesh.Scale;
                var first = MathF.Abs((at.Y + (at.X + at.Z) * 0.45f) * 34f % 1f - 0.5f);
                var second = MathF.Abs((at.Y - (at.X - at.Z) * 0.60f) * 21f % 1f - 0.5f);
                return Color.Lerp(shadow, thread, Math.Clamp(MathF.Max(first * 2.2f, second * 2.4f) - 0.15f, 0f, 1f));
            },
            Displacement = p => 0.004f * Pattern.Noise(p * 16f / flesh.Scale),
            VoxelSize = 0.0145f * flesh.Scale,
            Triangles = 700,
        };
    }

    /// <summary>Bare or gloved hands.</summary>
    public BodyPiece Hands(float ease, Func<PaintPoint, Color> paint, bool areFingersApart = true) =>
        new("Hands", [.. flesh.Hands(ease, areFingersApart)])
        {
            Paint = paint,
            VoxelSize = (areFingersApart ? 0.0046f : 0.0065f) * flesh.Scale,
            Triangles = 330,
            IsMirrored = true,
        };

    private SdfVolume Slab(float middle) =>
        new(new SdfBox(new Vector3(0f, middle, 0f) * flesh.Scale, new Vector3(Far * flesh.Scale)))
        { Operation = CsgOperation.Intersect, Blend = 0.006f * flesh.Scale };

    /// <summary>The outline of a sole, lying flat: to the right is outward, up is ahead.</summary>
    private Vector2[] Sole(float x, float heel, float tip, float outward, float bulk)
    {
        var length = tip - heel;
        (float At, float Inner, float Outer)[] widths =
        [
            (0.00f, 0.018f, 0.018f), (0.05f, 0.031f, 0.031f), (0.20f, 0.037f, 0.037f), (0.42f, 0.033f, 0.040f), (0.70f, 0.044f, 0.047f),
            (0.88f, 0.042f, 0.036f), (0.97f, 0.026f, 0.016f), (1.00f, 0.012f, 0.004f),
        ];
        return
        [
            .. widths.Select(w => Corner(w.At, w.Outer)),
            .. widths.Reverse().Select(w => Corner(w.At, -w.Inner)),
        ];

        Vector2 Corner(float at, float side) =>
            new Vector2(x + side * bulk + outward * 1.4f * at, heel + length * at) * flesh.Scale;
    }

    private Vector3 Place(float x, float y, float z) => new Vector3(x, y, z) * flesh.Scale;

    private SdfVolume Foot(SdfShape shape, float blend, params HumanBone[] bones) => flesh.Single(shape, blend, bones);
}
