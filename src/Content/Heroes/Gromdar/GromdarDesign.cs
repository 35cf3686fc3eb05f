using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Heroes.Gromdar;

/// <summary>A three-metre docker: brown skin with chalk-white tattoos, a braided beard, a rope harness.</summary>
internal sealed class GromdarDesign : CharacterDesign
{
    private static readonly Color Skin = Color.Hex(0x8A5637);
    private static readonly Color Chalk = Color.Hex(0xF1EBDD);
    private static readonly Color Rope = Color.Hex(0xCDAA6B);
    private static readonly Color Canvas = Color.Hex(0x44587A);
    private static readonly Color Wool = Color.Hex(0xC8502E);
    private static readonly Color Leather = Color.Hex(0x4A3226);
    private static readonly Color Brass = Color.Hex(0xD9A13B);
    private static readonly Color Hair = Color.Hex(0x2E1F1A);

    private readonly HeadBuilder _face;
    private readonly Folds _folds;
    private readonly bool _isInJersey;

    /// <param name="isInJersey">Whether he wears the shirt of his football club instead of his tattoos.</param>
    public GromdarDesign(bool isInJersey = false) : base(
        new HumanProportions
        {
            Height = 3f, Head = 0.86f, Hands = 1.42f, Feet = 1.2f, Shoulders = 1.46f,
            Hips = 1.12f, Arms = 1.16f, Legs = 0.88f, Torso = 1.04f, Neck = 0.62f,
        },
        new HumanBuild
        {
            Chest = 1.0f, Waist = 1.34f, Hips = 1.02f, Neck = 1.4f, Shoulders = 1.16f,
            UpperArms = 1.5f, Forearms = 1.6f, Thighs = 1.16f, Calves = 1.25f,
        })
    {
        _isInJersey = isInJersey;
        _face = new HeadBuilder(Anatomy, Head, new Face
        {
            Skin = Skin,
            Lips = Color.Hex(0x8C5040),
            Eyes = Color.Hex(0x6E4A22),
            Brows = Hair,
            Scalp = Hair,
            Jaw = 1.2f,
            Chin = 1.2f,
            Nose = 1.35f,
            Cheeks = 1.1f,
            Smile = 0.7f,
            Frown = 0.35f,
            BrowWeight = 1.8f,
            EyeSize = 0.92f,
        });
        _folds = new Folds(Anatomy)
            .Gather(RightLowerLeg, RightFoot, 0.00f, 0.15f, 0.005f, 0.06f)
            .Gather(RightUpperLeg, RightLowerLeg, 0.08f, 0.14f, 0.004f, 0.06f, new Vector3(0f, 0f, 0.4f))
            .Band(RightLowerLeg, RightFoot, 0.50f, 2f, -0.008f);
    }

    private float Waist => Skeleton[Hips].Y / Anatomy.Scale + 0.035f;

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        _face.Make(),
        Beard(),
        Cap(),
        Clothes.Top(0f, 0f, 0.99f, Waist - 0.03f, Body) with { Triangles = 1350 },
        Clothes.Trousers(0.008f, 0.012f, 0.62f, Waist, Trousers, _folds),
        Clothes.Belt(0.020f, Waist - 0.035f, Waist + 0.012f, Belt),
        .. _isInJersey ? Array.Empty<BodyPiece>() : [Harness()],
        Clothes.Hands(0f, p => Skin) with { Triangles = 360 },
        Clothes.Shoes(0.235f, 0.036f, Boots, 1.3f),
    ];

    private BodyPiece Beard()
    {
        IEnumerable<SdfVolume> Braid(float x, float z, int length, float thickness)
        {
            for (var i = 0; i < length; i++)
            {
                // Each plait bulges to the other side than the one before.
                var side = i % 2 == 0 ? 1f : -1f;
                var radius = (thickness - i * 0.0016f) * Head.Size;
                yield return On(
                    HumanBone.Head,
                    new SdfEllipsoid(
                        Head.At(x + side * 0.007f, -0.062f - i * 0.025f, z - i * 0.003f),
                        new Vector3(radius, radius * 0.72f, radius),
                        Maths.Euler(0f, 0f, side * 32f)),
                    0.002f);
            }
        }

        return new BodyPiece("Beard",
        [
            On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.000f, 0.038f), new Vector3(0.075f, 0.056f, 0.060f) * Head.Size), 0.02f),
            On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, -0.026f, 0.068f), new Vector3(0.040f, 0.032f, 0.032f) * Head.Size), 0.02f),
            On(
                HumanBone.Head,
                new SdfCapsule(Head.At(0.006f, 0.038f, 0.093f), Head.At(0.044f, 0.018f, 0.076f), 0.0115f * Head.Size, 0.007f * Head.Size),
                0.006f) with { IsMirrored = true },
            Cut(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.019f, 0.105f), new Vector3(0.025f, 0.010f, 0.030f) * Head.Size), 0.004f),
            .. Braid(0f, 0.086f, 7, 0.026f),
            .. Braid(0.050f, 0.062f, 4, 0.018f).Select(v => v with { IsMirrored = true }),
        ])
        {
            Paint = p =>
            {
                var at = Head.Local(p.Position);
                var color = Hair * (1.15f + 0.3f * Pattern.Noise(at * new Vector3(240f, 40f, 160f)));
                var ring = MathF.Abs(at.X) < 0.032f ? MathF.Abs(at.Y + 0.190f) : MathF.Abs(at.Y + 0.124f);
                return p.Over(color, Brass, ring - 0.008f);
            },
            VoxelSize = 0.0066f * Head.Size,
            Triangles = 620,
        };
    }

    /// <summary>A rolled woollen cap.</summary>
    private BodyPiece Cap() => new("Cap",
    [
        On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.132f, -0.016f), new Vector3(0.088f, 0.092f, 0.104f) * Head.Size)),
        Keep(new SdfBox(Head.At(0f, 0.325f, -0.02f), new Vector3(0.3f, 0.2f, 0.3f) * Head.Size, 0.004f, Maths.Euler(-14f, 0f, 0f))),
        On(HumanBone.Head, new SdfRing(
            Head.At(0f, 0.134f, -0.016f),
            new Vector2(0.086f, 0.103f) * Head.Size,
            new Vector2(0.009f, 0.020f) * Head.Size,
            Maths.Euler(-14f, 0f, 0f))),
        On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.224f, -0.030f), new Vector3(0.012f, 0.008f, 0.012f) * Head.Size)),
    ])
    {
        Paint = p =>
        {
            var at = Head.Local(p.Position);
            var ribs = 0.90f + 0.10f * MathF.Sin(MathF.Atan2(at.X, at.Z + 0.016f) * 44f);
            return Wool * ribs;
        },
        VoxelSize = 0.0072f * Head.Size,
        Triangles = 330,
    };

    private Color Body(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        if (_isInJersey && (MathF.Abs(at.X) < 0.32f || Along(RightUpperArm, RightLowerArm, point.Position) < 0.62f))
        {
            return Jersey(point, at);
        }

        var color = Skin * (1f + 0.06f * Pattern.Noise(at * 10f));
        var texel = point with { Position = at, Texel = point.Texel / Anatomy.Scale };
        return texel.Over(
            color,
            Chalk * 0.97f,
            MathF.Abs(at.X) > Skeleton[RightUpperArm].X / Anatomy.Scale + 0.02f ? ArmMarks(point.Position) : TrunkMarks(at));
    }

    /// <summary>Broad hoops and a big 3 on the back.</summary>
    private static Color Jersey(PaintPoint point, Vector3 at)
    {
        var color = point.Over(Wool, Chalk, MathF.Abs(at.Y * 7f % 1f - 0.5f) / 7f - 0.034f);
        if (at.Z > 0f)
        {
            return point.Cloth(color);
        }

        var off = new Vector2(at.X, MathF.Abs(at.Y - 1.26f));
        var bow = MathF.Max(MathF.Abs(Vector2.Distance(off, new Vector2(0f, 0.042f)) - 0.040f) - 0.012f, -0.030f - off.X + off.Y * 0.2f);
        return point.Cloth(point.Over(color, Canvas * 0.6f, bow));
    }

    /// <summary>Draught marks, as on the bow of a ship, run down the arms between two rings.</summary>
    private float ArmMarks(Vector3 at)
    {
        var upper = Along(RightUpperArm, RightLowerArm, at);
        var fore = Along(RightLowerArm, RightHand, at);
        var off = at.Y > Skeleton[RightLowerArm].Y ? Around(RightUpperArm, RightLowerArm, at) : Around(RightLowerArm, RightHand, at);
        var ahead = off.Y / Anatomy.Scale;
        var rings = MathF.Min(
            MathF.Min(MathF.Abs(upper - 0.30f), MathF.Abs(upper - 0.37f)),
            MathF.Min(MathF.Abs(fore - 0.78f), MathF.Abs(fore - 0.86f))) * 0.3f - 0.0055f;
        var along = fore > 0f ? fore + 1f : upper;
        var isLong = (int)MathF.Floor(along * 8f) % 2 == 0;
        var ticks = MathF.Max(
            MathF.Abs(along * 8f % 1f - 0.5f) * 0.036f - 0.0060f, MathF.Abs(ahead + (isLong ? 0f : 0.011f)) - (isLong ? 0.036f : 0.020f));
        var isBetween = along is > 0.44f and < 1.72f && off.X > 0f;
        return isBetween ? MathF.Min(rings, MathF.Min(ticks, MathF.Abs(ahead + 0.040f) - 0.0045f)) : rings;
    }

    /// <summary>Waves over the collarbones and a rising sun on the back.</summary>
    private float TrunkMarks(Vector3 at)
    {
        var side = MathF.Abs(at.X);
        var top = Skeleton[Neck].Y / Anatomy.Scale;
        if (at.Z > 0f)
        {
            var wave = at.Y - top + 0.085f + 0.010f * MathF.Sin(side * 95f) + side * 0.12f;
            return MathF.Max(MathF.Min(MathF.Abs(wave), MathF.Abs(wave + 0.024f)) - 0.0045f, 0.035f - side);
        }

        var sun = new Vector2(at.X, at.Y - top + 0.22f);
        var ray = MathF.Abs(MathF.Atan2(sun.X, sun.Y) * 16f / MathF.Tau % 1f);
        var rays = MathF.Max(MathF.Abs(ray - 0.5f) - 0.16f, MathF.Max(0.078f - sun.Length(), sun.Length() - 0.118f) * 8f) * 0.04f;
        return MathF.Min(MathF.Abs(sun.Length() - 0.055f) - 0.006f, rays);
    }

    private Color Trousers(PaintPoint point)
    {
        var shin = Along(RightLowerLeg, RightFoot, point.Position);
        var color = point.Over(Canvas, Canvas * 1.35f, (0.50f - shin) * 0.4f);
        color = point.Over(color, Canvas * 0.7f, MathF.Abs(SideStripe(point.Position, 0f, 0f)) - 0.004f);
        return _folds.Shaded(point, point.Cloth(color, 0.14f));
    }

    private Color Belt(PaintPoint point)
    {
        var at = point.Position;
        var buckle = MathF.Max(MathF.Abs(at.X) - 0.085f, 0.1f - at.Z);
        return point.Over(
            point.Over(Leather, Brass, buckle),
            Leather,
            MathF.Max(buckle + 0.022f, MathF.Abs(at.Y / Anatomy.Scale - Waist + 0.011f) - 0.010f));
    }

    /// <summary>Two ropes from the shoulders that meet in a brass ring on the breastbone and run on around the back.</summary>
    private BodyPiece Harness()
    {
        var ring = new Vector3(0f, Skeleton[Chest].Y / Anatomy.Scale + 0.055f, 0f);
        var slab = new SdfBox(
            (ring + new Vector3(0.3f, 0.42f, 0f)) * Anatomy.Scale,
            new Vector3(0.9f, 0.0165f, 0.6f) * Anatomy.Scale,
            0.004f,
            Maths.Euler(0f, 0f, 54.5f));
        return new BodyPiece("Harness",
        [
            .. Anatomy.Torso(0.020f),
            .. Anatomy.Arms(0.020f, 0f),
            Keep(slab, 0.012f) with { IsMirrored = true },
            Keep(new SdfBox((ring + new Vector3(0f, 0.3f, 0f)) * Anatomy.Scale, new Vector3(0.31f, 0.32f, 0.5f) * Anatomy.Scale)),
            On(Chest, new SdfRing(
                (ring + new Vector3(0f, 0.004f, 0.142f)) * Anatomy.Scale,
                new Vector2(0.030f) * Anatomy.Scale,
                new Vector2(0.008f) * Anatomy.Scale,
                Maths.Euler(78f, 0f, 0f))),
        ])
        {
            Paint = p =>
            {
                var at = p.Position / Anatomy.Scale;
                var strand = MathF.Abs((at.Y + MathF.Abs(at.X) * 0.2f + at.Z * 0.5f) * 34f % 1f - 0.5f);
                var color = Rope * (strand < 0.12f ? 0.62f : 0.9f + strand * 0.25f);
                return p.Over(
                    color, Brass, MathF.Max((new Vector2(at.X, at.Y - ring.Y - 0.004f).Length() - 0.041f) * Anatomy.Scale, 0.1f - at.Z));
            },
            VoxelSize = 0.0105f * Anatomy.Scale,
            Triangles = 420,
        };
    }

    private Color Boots(PaintPoint point)
    {
        var at = (point.Position - Skeleton[RightFoot]) / Anatomy.Scale;
        var height = point.Position.Y / Anatomy.Scale;
        var color = point.Over(Leather * 1.25f, Brass * 0.9f, 0.118f - at.Z);
        color = point.Over(
            color,
            Leather * 0.7f,
            MathF.Max(MathF.Abs(height % 0.026f - 0.013f) - 0.004f, MathF.Max(0.03f - at.Z + (height - 0.1f) * 0.3f, 0.075f - height)));
        return point.Over(color, Color.Hex(0x241C1A), height - 0.038f);
    }
}
