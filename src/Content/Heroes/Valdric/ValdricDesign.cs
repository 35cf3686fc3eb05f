using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Heroes.Valdric;

/// <summary>A mountain rescuer: six-sided brass shield, wings of ribbed sailcloth, goggles.</summary>
internal sealed class ValdricDesign : CharacterDesign
{
    private static readonly Color Pine = Color.Hex(0x2F5D4A);
    private static readonly Color DarkPine = Color.Hex(0x1F4038);
    private static readonly Color Fleece = Color.Hex(0xEADFC8);
    private static readonly Color Brass = Color.Hex(0xD6A040);
    private static readonly Color DarkBrass = Color.Hex(0x8F6224);
    private static readonly Color Leather = Color.Hex(0x6B4430);
    private static readonly Color Sail = Color.Hex(0xF0E2BE);
    private static readonly Color Signal = Color.Hex(0xE8622C);
    private static readonly Color Slate = Color.Hex(0x4B4F57);
    private static readonly Color Sand = Color.Hex(0xB58A4A);
    private static readonly Color Skin = Color.Hex(0xE2AD88);

    private readonly HeadBuilder _face;
    private readonly Folds _coatFolds;
    private readonly Folds _trouserFolds;

    public ValdricDesign() : base(
        new HumanProportions { Height = 1.92f, Head = 1.08f, Hands = 1.16f, Feet = 1.16f, Shoulders = 1.16f },
        new HumanBuild { Chest = 1.02f, Waist = 1f, Neck = 1.06f, UpperArms = 1.12f, Forearms = 1.1f, Thighs = 1.04f })
    {
        _face = new HeadBuilder(Anatomy, Head, new Face
        {
            Skin = Skin,
            Eyes = Color.Hex(0x4A7FA8),
            Brows = Sand * 0.75f,
            Scalp = Sand * 0.8f,
            Stubble = Color.Hex(0xB08A5C, 0.9f),
            Jaw = 1.12f,
            Chin = 1.15f,
            Nose = 1.1f,
            Smile = 0.6f,
            Frown = 0.3f,
            BrowWeight = 1.3f,
        });
        _coatFolds = new Folds(Anatomy)
            .Gather(RightLowerArm, RightHand, 0.02f, 0.13f, 0.006f, 0.055f, new Vector3(0f, 0f, 0.5f))
            .Gather(RightLowerArm, RightHand, 0.62f, 0.08f, 0.004f, 0.04f)
            .Gather(Spine, Chest, -0.15f, 0.14f, 0.004f, 0.06f)
            .Band(RightLowerArm, RightHand, 0.84f, 2f, -0.010f);
        _trouserFolds = new Folds(Anatomy)
            .Gather(RightLowerLeg, RightFoot, 0.02f, 0.13f, 0.005f, 0.055f)
            .Gather(RightUpperLeg, RightLowerLeg, 0.08f, 0.13f, 0.004f, 0.06f, new Vector3(0f, 0f, 0.4f));
    }

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        _face.Make(),
        Hair(),
        Goggles(),
        Collar(),
        Clothes.Top(0.016f, 0.006f, 0.92f, 0.945f, Coat, _coatFolds),
        Clothes.Trousers(0.006f, 0.010f, 0.70f, 0.960f, Trousers, _trouserFolds) with { Triangles = 700 },
        Clothes.Belt(
            0.027f,
            1.045f,
            1.085f,
            Belt,
            On(Spine, new SdfRing(Anatomy.At(Spine, 0f, -0.035f, 0.134f), new Vector2(0.020f), new Vector2(0.006f), Maths.Euler(90f, 0f, 0f)))),
        Clothes.Hands(0.004f, Gloves),
        Clothes.Shoes(0.240f, 0.034f, Boots, 1.16f),
        Coil(),
    ];

    public override IEnumerable<(string Name, BodyPiece Piece)> Gear() => [("Shield", Shield()), ("Glider", Wings())];

    private BodyPiece Hair()
    {
        var hair = new Hair(Head);
        var shaped = hair.Make(
        [
            .. hair.Cap(0.006f, 0.156f, 0.024f),
            .. hair.Lock(new(-0.030f, 0.176f, 0.050f), new(-0.036f, 0.204f, 0.030f), new(-0.052f, 0.176f, -0.046f), 0.022f, 0.014f),
            .. hair.Lock(new(-0.006f, 0.180f, 0.056f), new(-0.006f, 0.212f, 0.028f), new(-0.012f, 0.192f, -0.060f), 0.022f, 0.014f),
            .. hair.Lock(new(0.020f, 0.180f, 0.054f), new(0.026f, 0.208f, 0.026f), new(0.030f, 0.186f, -0.058f), 0.022f, 0.014f),
            .. hair.Lock(new(0.044f, 0.172f, 0.046f), new(0.056f, 0.192f, 0.020f), new(0.064f, 0.162f, -0.050f), 0.020f, 0.013f),
            .. hair.Lock(new(0.000f, 0.150f, -0.090f), new(0.000f, 0.090f, -0.122f), new(0.000f, 0.020f, -0.104f), 0.046f, 0.014f),
        ], Sand, 430);
        return shaped with
        {
            Volumes =
            [
                .. shaped.Volumes,
                On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, -0.002f, 0.042f), new Vector3(0.062f, 0.040f, 0.052f) * Head.Size), 0.02f),
                On(
                    HumanBone.Head,
                    new SdfCapsule(Head.At(0.004f, 0.038f, 0.090f), Head.At(0.036f, 0.016f, 0.074f), 0.0085f * Head.Size, 0.006f * Head.Size),
                    0.006f) with { IsMirrored = true },
                Cut(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.0205f, 0.100f), new Vector3(0.024f, 0.0105f, 0.030f) * Head.Size), 0.004f),
            ],
        };
    }

    private BodyPiece Goggles() => new("Goggles",
    [
        On(HumanBone.Head, new SdfRing(
            Head.At(0f, 0.138f, -0.010f),
            new Vector2(0.083f, 0.101f) * Head.Size,
            new Vector2(0.004f, 0.013f) * Head.Size,
            Maths.Euler(-12f, 0f, 0f))),
        On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.138f, 0.026f), new Vector3(0.078f, 0.062f, 0.092f) * Head.Size)),
        Keep(new SdfBox(Head.At(0f, 0.148f, 0.010f), new Vector3(0.11f, 0.024f, 0.13f) * Head.Size, 0.012f, Maths.Euler(-12f, 0f, 0f))),
    ])
    {
        Paint = p =>
        {
            var at = Head.Local(p.Position);
            var level = at.Y - 0.148f - (at.Z - 0.010f) * 0.21f;
            var lens = MathF.Max(MathF.Max(MathF.Abs(level) - 0.0165f, MathF.Abs(at.X) - 0.057f), 0.060f - at.Z);
            var glass = Color.Lerp(Color.Hex(0xC8451E), Color.Hex(0xFFC65A), (level + 0.018f) / 0.036f);
            var glare = MathF.Abs(at.X - 0.02f + level * 0.6f) - 0.005f;
            return p.Over(p.Over(Leather, Brass, lens - 0.0045f), p.Over(glass, Color.Hex(0xFFF0D0, 0.8f), glare), lens);
        },
        VoxelSize = 0.0062f * Head.Size,
        Triangles = 300,
        TexelDensity = 1.4f,
    };

    private BodyPiece Collar() => new("Collar",
    [
        On(
            Chest,
            new SdfRing(
                Anatomy.At(Neck, 0f, 0.008f, 0.000f),
                new Vector2(0.104f, 0.098f) * Anatomy.Scale,
                new Vector2(0.026f, 0.034f) * Anatomy.Scale,
                Maths.Euler(14f, 0f, 0f)),
            0.02f),
        On(
            Chest,
            new SdfCapsule(
                Anatomy.At(Neck, 0.030f, -0.020f, 0.112f),
                Anatomy.At(Neck, 0.052f, -0.110f, 0.116f),
                0.030f * Anatomy.Scale,
                0.020f * Anatomy.Scale),
            0.02f) with { IsMirrored = true },
    ])
    {
        Paint = p => Fleece * (0.94f + 0.12f * Pattern.Noise(p.Position * 75f)),
        Displacement = p => 0.0035f * Pattern.Noise(p * 48f),
        VoxelSize = 0.0088f,
        Triangles = 430,
    };

    private Color Coat(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var side = MathF.Abs(at.X);
        var fore = Along(RightLowerArm, RightHand, point.Position);
        if (side > 0.27f)
        {
            var cross = new Vector2(
                Along(RightUpperArm, RightLowerArm, point.Position) - 0.42f, Around(RightUpperArm, RightLowerArm, point.Position).Y / 0.3f);
            var color = point.Over(Pine, Signal, MathF.Abs(fore - 0.14f) * 0.3f - 0.012f);
            color = point.Over(
                color, Brass, (MathF.Max(MathF.Abs(cross.X) + MathF.Abs(cross.Y) * 0.6f, MathF.Abs(cross.Y)) - 0.11f) * 0.3f);
            return point.Over(_coatFolds.Shaded(point, point.Cloth(color)), Fleece, (0.845f - fore) * 0.3f);
        }

        var top = Skeleton[Neck].Y / Anatomy.Scale;
        var yoke = top - 0.13f - at.Y - side * 0.25f;
        var body = point.Over(Pine, DarkPine, yoke);
        body = point.Over(body, Signal, MathF.Abs(yoke + 0.012f) - 0.008f);
        if (at.Z > 0f)
        {
            body = point.Over(body, DarkPine, MathF.Abs(side - 0.022f) - 0.0025f);
            var toggle = MathF.Abs((at.Y - 0.96f) * 14f % 1f - 0.5f) / 14f;
            body = point.Over(body, Brass, MathF.Max(MathF.Abs(at.X) - 0.026f, toggle - 0.0055f));
            var pocket = MathF.Max(MathF.Abs(side - 0.105f) - 0.038f, MathF.Abs(at.Y - 1.235f) - 0.034f);
            body = point.Over(body, DarkPine, MathF.Abs(pocket) - 0.0028f);
            body = point.Over(body, DarkPine, MathF.Max(pocket, 1.250f - at.Y));
        }

        return point.Over(_coatFolds.Shaded(point, point.Cloth(body)), Fleece, at.Y - 0.968f);
    }

    private Color Trousers(PaintPoint point)
    {
        var at = point.Position;
        var knee = MathF.Max(MathF.Abs(at.Y - Skeleton[RightLowerLeg].Y) - 0.075f, -Around(RightUpperLeg, RightLowerLeg, at).Y + 0.01f);
        return _trouserFolds.Shaded(point, point.Cloth(point.Over(Slate, Leather, knee), 0.1f));
    }

    private Color Belt(PaintPoint point)
    {
        var at = point.Position;
        var ring = new Vector2(at.X, at.Y - Skeleton[Spine].Y + 0.035f * Anatomy.Scale).Length() - 0.030f;
        return point.Over(
            point.Over(Leather, Leather * 0.7f, MathF.Abs(MathF.Abs(at.X) - 0.09f) - 0.004f), Brass, MathF.Max(ring, 0.12f - at.Z));
    }

    private Color Gloves(PaintPoint point)
    {
        var along = Vector3.Dot(
            point.Position - Skeleton[RightFingers], Vector3.Normalize(Skeleton[RightFingersTip] - Skeleton[RightFingers]));
        return point.Over(Leather, Leather * 0.72f, MathF.Abs(along + 0.012f) - 0.006f);
    }

    private Color Boots(PaintPoint point)
    {
        var at = (point.Position - Skeleton[RightFoot]) / Anatomy.Scale;
        var height = point.Position.Y / Anatomy.Scale;
        var color = point.Over(Leather, Fleece, 0.214f - height);
        var laces = MathF.Max(
            MathF.Abs(height % 0.024f - 0.012f) - 0.0038f,
            MathF.Max(0.012f - at.Z + (height - 0.1f) * 0.25f, MathF.Max(0.08f - height, height - 0.2f)));
        color = point.Over(color, Signal, laces);
        return point.Over(color, Color.Hex(0x2B2522), height - 0.038f);
    }

    /// <summary>A rescue rope over the shoulder.</summary>
    private BodyPiece Coil()
    {
        var slab = new SdfBox(
            Anatomy.At(Chest, 0f, 0.010f, 0f), new Vector3(0.6f, 0.020f, 0.6f) * Anatomy.Scale, 0.004f, Maths.Euler(0f, 0f, -48f));
        return new BodyPiece(
            "Coil",
            [
                .. Anatomy.Torso(0.036f),
                .. Anatomy.Arms(0.030f, 0f),
                Keep(slab, 0.014f),
                Keep(new SdfBox(Anatomy.At(Chest, 0f, 0f, 0f), new Vector3(0.23f, 0.30f, 0.4f) * Anatomy.Scale)),
            ])
        {
            Paint = p =>
            {
                var at = p.Position / Anatomy.Scale;
                var strand = MathF.Abs((at.Y - at.X + at.Z) * 26f % 1f - 0.5f);
                return Signal * (strand < 0.1f ? 0.6f : 0.92f + strand * 0.2f);
            },
            VoxelSize = 0.0115f,
            Triangles = 260,
        };
    }

    /// <summary>Worn on the left forearm, its face to the outside.</summary>
    private BodyPiece Shield()
    {
        var (center, turn) = ShieldMount(0.55f, 0.085f);
        var outward = Vector3.Transform(Vector3.UnitZ, turn);
        var way = Vector3.Transform(Vector3.UnitY, turn);
        Vector2[] Hexagon(float radius) =>
            [.. Enumerable.Range(0, 6).Select(i => radius * new Vector2(MathF.Sin(i * MathF.PI / 3f), MathF.Cos(i * MathF.PI / 3f)))];
        return new BodyPiece("Shield",
        [
            On(LeftLowerArm, new SdfPlate(center, Hexagon(0.335f), 0.030f, new Vector2(0.34f, 0.34f), turn)),
            On(LeftLowerArm, new SdfPlate(center + outward * 0.010f, Hexagon(0.215f), 0.034f, new Vector2(0.34f, 0.34f), turn)),
            On(LeftLowerArm, new SdfEllipsoid(center + outward * 0.012f, new Vector3(0.070f, 0.070f, 0.040f), turn)),
            On(LeftLowerArm, new SdfCapsule(center - outward * 0.045f - way * 0.10f, center - outward * 0.045f + way * 0.10f, 0.022f)),
        ])
        {
            Paint = p =>
            {
                var local = Vector3.Transform(p.Position - center, Quaternion.Conjugate(turn));
                var flat = new Vector2(local.X, local.Y);
                var edge = Enumerable.Range(0, 3).Max(
                    i => MathF.Abs(Vector2.Dot(flat, new Vector2(MathF.Cos(i * MathF.PI / 3f), MathF.Sin(i * MathF.PI / 3f)))));
                if (Vector3.Dot(p.Normal, outward) < -0.2f)
                {
                    return p.Over(Leather, DarkBrass, 0.262f - edge);
                }

                var color = p.Over(Brass * (0.97f + 0.05f * MathF.Sin(edge * 240f)), DarkBrass, MathF.Abs(edge - 0.262f) - 0.0055f);
                color = p.Over(color, Pine, MathF.Abs(edge - 0.222f) - 0.022f);
                color = p.Over(color, DarkBrass, MathF.Abs(edge - 0.186f) - 0.004f);

                // Three peaks stand for the mountains.
                var peaks = flat.Y - 0.045f + MathF.Min(MathF.Abs(flat.X), MathF.Abs(MathF.Abs(flat.X) - 0.085f) + 0.035f) * 1.15f;
                color = p.Over(color, Sail, MathF.Max(MathF.Max(peaks, -0.085f - flat.Y), edge - 0.155f));
                return p.Over(color, Brass, flat.Length() - 0.069f);
            },
            VoxelSize = 0.0105f,
            Triangles = 600,
        };
    }

    /// <summary>Sailcloth between the arms and the hips; it spreads with the arms.</summary>
    private BodyPiece Wings()
    {
        var scale = Anatomy.Scale;
        var root = Anatomy.At(RightUpperArm, -0.02f, 0.01f, -0.075f);
        var tip = Skeleton[RightHand] + Vector3.Normalize(Skeleton[RightHand] - Skeleton[RightLowerArm]) * 0.42f * scale;
        HumanBone[][] carriers =
        [
            [RightUpperArm, RightLowerArm],
            [RightUpperArm, RightUpperArm, RightUpperArm, Chest],
            [RightUpperArm, RightUpperArm, Chest, Chest],
            [RightUpperArm, Chest, Chest, Chest],
            [Chest, Chest, Chest, Hips],
            [Chest, Hips],
        ];
        var arm = MathF.Atan2(tip.Y - root.Y, tip.X - root.X);
        var length = new Vector2(tip.X - root.X, tip.Y - root.Y).Length();
        Vector2 Spoke(float i) => new Vector2(MathF.Cos(arm - i * 0.165f), MathF.Sin(arm - i * 0.165f)) * length * (1f - i * 0.075f);
        IEnumerable<SdfVolume> Panel(int i)
        {
            var (a, b) = (Spoke(i), Spoke(i + 1));
            var scallop = (a + b) * 0.5f * 0.90f;
            yield return Carried(new SdfPlate(root, [Vector2.Zero, a, scallop, b], 0.022f), carriers[i]);
            yield return Carried(new SdfCapsule(root, root + new Vector3(a, 0f), 0.016f, 0.008f), carriers[i]);
        }

        return new BodyPiece(
            "Glider",
            [
                .. Enumerable.Range(0, 5).SelectMany(Panel),
                Carried(new SdfCapsule(root, root + new Vector3(Spoke(5), 0f), 0.016f, 0.008f), carriers[5]),
            ])
        {
            Paint = p =>
            {
                var off = new Vector2(p.Position.X - root.X, p.Position.Y - root.Y);
                var spoke = (arm - MathF.Atan2(off.Y, off.X)) / 0.165f;
                var toRib = MathF.Abs(spoke - MathF.Round(spoke)) * 0.165f * off.Length();
                var color = Sail * (0.96f + 0.05f * Pattern.Noise(p.Position * 9f));
                color = p.Over(color, Signal, MathF.Abs(off.Length() / length - 0.66f) * length - 0.045f);
                color = p.Over(color, Sail * 0.74f, MathF.Abs(off.Length() % 0.13f - 0.065f) - 0.0025f);
                return p.Over(color, Leather, toRib - 0.013f);
            },
            VoxelSize = 0.0105f,
            Triangles = 350,
            IsMirrored = true,
        };
    }

    private static SdfVolume Carried(SdfShape shape, HumanBone[] bones) => new(shape, bones) { Blend = 0.004f, IsShared = true };
}
