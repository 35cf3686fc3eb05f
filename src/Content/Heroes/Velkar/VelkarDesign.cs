using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Heroes.Velkar;

/// <summary>A wiry courier: open face, amber visor, short teal jacket, scarf, thread reels on both wrists.</summary>
internal sealed class VelkarDesign : CharacterDesign
{
    private static readonly Color Skin = Color.Hex(0xDDA27A);

    private readonly VelkarSkin _skin;
    private readonly HeadBuilder _face;
    private readonly Folds _jacketFolds;
    private readonly Folds _trouserFolds;

    public VelkarDesign(VelkarSkin? skin = null) : base(
        new HumanProportions { Height = 1.8f, Head = 1.16f, Hands = 1.12f, Feet = 1.12f, Shoulders = 1.06f },
        new HumanBuild { Waist = 0.93f, Hips = 0.95f, Neck = 0.88f, UpperArms = 0.96f },
        ScarfTails)
    {
        _skin = skin ?? new VelkarSkin();
        _face = new HeadBuilder(
            Anatomy, Head, new Face { Skin = Skin, Eyes = Color.Hex(0x5A7F46), Scalp = _skin.Hair * 0.8f, Smile = 0.6f, Frown = 0.1f });
        _jacketFolds = new Folds(Anatomy)
            .Gather(RightLowerArm, RightHand, 0.02f, 0.12f, 0.005f, 0.05f, new Vector3(0f, 0f, 0.5f))
            .Gather(RightLowerArm, RightHand, 0.54f, 0.09f, 0.005f, 0.04f)
            .Gather(Spine, Chest, -0.1f, 0.15f, 0.004f, 0.055f)
            .Band(RightLowerArm, RightHand, 0.66f, 2f, 0.014f)
            .Band(Spine, Chest, -2f, -0.16f, 0.010f);
        _trouserFolds = new Folds(Anatomy)
            .Gather(RightLowerLeg, RightFoot, -0.02f, 0.13f, 0.005f, 0.055f, new Vector3(0f, 0f, -0.5f))
            .Gather(RightLowerLeg, RightFoot, 0.74f, 0.11f, 0.006f, 0.045f)
            .Gather(RightUpperLeg, RightLowerLeg, 0.08f, 0.13f, 0.004f, 0.06f, new Vector3(0f, 0f, 0.4f))
            .Band(RightLowerLeg, RightFoot, 0.84f, 2f, 0.012f);
    }

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        _face.Make(),
        .. Headwear(),
        Clothes.Top(0.014f, 0.008f, 0.76f, 1.035f, Jacket, _jacketFolds),
        Clothes.Trousers(0.005f, 0.012f, 0.95f, 1.07f, Trousers, _trouserFolds),
        Clothes.Hands(0f, Gloves),
        Clothes.Shoes(0.150f, 0.028f, Shoes, 1.06f),
        Clothes.Belt(0.016f, 0.985f, 1.020f, Belt,
            On(Hips, new SdfBox(Anatomy.At(Hips, 0f, 0.022f, 0.116f), new Vector3(0.026f, 0.021f, 0.012f))),
            On(Hips, new SdfBox(
                Anatomy.At(Hips, 0.150f, 0.010f, 0.035f), new Vector3(0.022f, 0.040f, 0.036f), 0.008f, Maths.Euler(0f, 20f, 0f))),
            On(Hips, new SdfLoft(
                Anatomy.At(Hips, -0.150f, 0.000f, -0.166f),
                Anatomy.At(Hips, 0.150f, 0.026f, -0.166f),
                Anatomy.Inflated(0f, new(0f, 0.043f, 0.043f), new(1f, 0.043f, 0.043f)))
            { HasFlatStart = true, HasFlatEnd = true })) with
        { Triangles = 330 },
        Reels(),
        Scarf(),
    ];

    private IEnumerable<BodyPiece> Headwear() => _skin.Headwear switch
    {
        VelkarHeadwear.Box => [Box()],
        VelkarHeadwear.FoxHood => [FoxHood(), Visor()],
        VelkarHeadwear.Mohawk => [Mohawk(), Visor()],
        _ => [Hair(), Visor()],
    };

    private BodyPiece Mohawk()
    {
        var size = Head.Size;
        return new Hair(Head).Make(Enumerable.Range(0, 8).Select(i =>
        {
            var angle = -0.70f + i * 0.36f;
            var way = new Vector3(0f, MathF.Cos(angle), -MathF.Sin(angle));
            var (root, tip) = (
                new Vector3(0f, 0.108f, -0.010f) + way * 0.078f,
                new Vector3(0f, 0.114f, -0.014f) + way * (0.172f - MathF.Abs(i - 3f) * 0.009f));
            return On(HumanBone.Head, new SdfLoft(Head.At(0f, root.Y, root.Z), Head.At(0f, tip.Y, tip.Z),
                [new CrossSection(0f, 0.018f * size, 0.026f * size), new CrossSection(1f, 0.005f * size, 0.007f * size)]), 0.008f);
        }), _skin.Hair, 420);
    }

    private BodyPiece FoxHood()
    {
        var size = Head.Size;
        return new BodyPiece("Hood",
        [
            On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.108f, -0.020f), new Vector3(0.102f, 0.112f, 0.116f) * size)),
            new SdfVolume(
                Anatomy.Loft(Head.At(0f, 0.050f, -0.020f), Anatomy.At(Neck, 0f, -0.030f, -0.012f), 0f,
                    new(0f, 0.088f, 0.094f), new(0.5f, 0.080f, 0.084f), new(1f, 0.090f, 0.088f)),
                HumanBone.Head, Neck, Chest) { Blend = 0.03f },
            Cut(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.070f, 0.105f), new Vector3(0.073f, 0.088f, 0.110f) * size), 0.010f),
            On(HumanBone.Head, new SdfLoft(Head.At(0.052f, 0.185f, -0.010f), Head.At(0.088f, 0.285f, -0.020f),
                [new CrossSection(0f, 0.036f * size, 0.018f * size), new CrossSection(1f, 0.005f * size, 0.005f * size)]), 0.012f)
                with { IsMirrored = true },
        ])
        {
            Paint = p =>
            {
                var at = Head.Local(p.Position);
                var ear = MathF.Max(0.205f - at.Y, -at.Z - 0.006f);
                var color = p.Over(
                    _skin.Accent,
                    _skin.Light,
                    MathF.Max(ear + 0.012f, MathF.Abs(MathF.Abs(at.X) - 0.064f - (at.Y - 0.2f) * 0.36f) - 0.014f));
                color = p.Over(color, _skin.Dark, 0.262f - at.Y);
                return p.Cloth(p.Over(color, _skin.Light, at.Y - 0.040f + MathF.Abs(at.X) * 0.4f));
            },
            VoxelSize = 0.0078f,
            Triangles = 620,
        };
    }

    private BodyPiece Box()
    {
        var half = new Vector3(0.122f, 0.125f, 0.118f) * Head.Size;
        return new BodyPiece("Box", [On(HumanBone.Head, new SdfBox(Head.At(0f, 0.098f, 0.006f), half, 0.004f))])
        {
            Paint = p =>
            {
                var at = Head.Local(p.Position) - new Vector3(0f, 0.098f, 0.006f);
                var card = Color.Hex(0xC69A66) * (0.97f + 0.05f * MathF.Sin(at.Y * 700f));
                var color = p.Over(card, Color.Hex(0xE2CFA4), MathF.Abs(at.X) - (at.Y > 0.11f || at.Z < 0f ? 0.018f : -1f));
                if (at.Z < 0.10f)
                {
                    return color;
                }

                var eye = MathF.Max(MathF.Abs(MathF.Abs(at.X) - 0.040f) - 0.024f, MathF.Abs(at.Y + 0.012f) - 0.012f);
                color = p.Over(p.Over(color, card * 0.7f, eye - 0.004f), _skin.Dark, eye);
                return p.Over(
                    color,
                    _skin.Accent,
                    Pattern.Stroke(
                        new Vector2(MathF.Abs(at.X), at.Y), new Vector2(0f, -0.066f), new Vector2(0.036f, -0.054f), 0.005f, 0.005f));
            },
            VoxelSize = 0.0125f,
            Triangles = 90,
            TexelDensity = 1.6f,
        };
    }

    private BodyPiece Hair()
    {
        var hair = new Hair(Head);
        return hair.Make(
        [
            .. hair.Cap(0.006f),
            .. hair.Lock(new(0.020f, 0.190f, 0.030f), new(-0.028f, 0.200f, 0.070f), new(-0.064f, 0.150f, 0.078f), 0.019f, 0.013f),
            .. hair.Lock(new(0.030f, 0.188f, 0.034f), new(-0.002f, 0.202f, 0.076f), new(-0.036f, 0.144f, 0.092f), 0.019f, 0.013f),
            .. hair.Lock(new(0.040f, 0.186f, 0.030f), new(0.024f, 0.199f, 0.075f), new(-0.004f, 0.148f, 0.095f), 0.018f, 0.012f),
            .. hair.Lock(new(0.050f, 0.182f, 0.026f), new(0.050f, 0.188f, 0.064f), new(0.034f, 0.146f, 0.086f), 0.017f, 0.012f),
            .. hair.Lock(new(0.040f, 0.186f, 0.020f), new(0.076f, 0.178f, 0.040f), new(0.084f, 0.128f, 0.050f), 0.019f, 0.012f),
            .. hair.Lock(new(-0.020f, 0.190f, 0.020f), new(-0.066f, 0.184f, 0.036f), new(-0.086f, 0.128f, 0.052f), 0.019f, 0.012f),
            .. hair.Lock(new(0.010f, 0.192f, 0.030f), new(0.004f, 0.216f, 0.002f), new(0.020f, 0.206f, -0.050f), 0.026f, 0.014f),
            .. hair.Lock(new(0.030f, 0.190f, 0.010f), new(0.058f, 0.200f, -0.020f), new(0.070f, 0.168f, -0.070f), 0.024f, 0.013f),
            .. hair.Lock(new(-0.020f, 0.190f, 0.010f), new(-0.052f, 0.200f, -0.018f), new(-0.062f, 0.166f, -0.072f), 0.024f, 0.013f),
            .. hair.Lock(new(0.000f, 0.190f, -0.030f), new(0.002f, 0.196f, -0.080f), new(0.010f, 0.140f, -0.118f), 0.028f, 0.013f),
        ], _skin.Hair);
    }

    private BodyPiece Visor() => new("Visor",
    [
        On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.080f, 0.012f), new Vector3(0.083f, 0.075f, 0.096f) * Head.Size)),
        On(HumanBone.Head, new SdfBox(Head.At(0f, 0.083f, 0.075f), new Vector3(0.12f, 0.0195f, 0.060f) * Head.Size, 0.010f))
            with { Operation = CsgOperation.Intersect },
        On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.054f, 0.105f), new Vector3(0.016f, 0.020f, 0.03f) * Head.Size))
            with { Operation = CsgOperation.Subtract },
        On(HumanBone.Head, new SdfCapsule(Head.At(0.078f, 0.088f, 0.030f), Head.At(0.083f, 0.088f, -0.012f), 0.0045f * Head.Size))
            with { IsMirrored = true },
    ])
    {
        Paint = Glass,
        VoxelSize = 0.005f * Head.Size,
        Triangles = 150,
        TexelDensity = 2f,
    };

    private Color Glass(PaintPoint point)
    {
        var at = Head.Local(point.Position);
        if (at.Z < 0.028f)
        {
            return _skin.Dark;
        }

        var behind = _face.Paint(point);
        var tinted = new Color(behind.R * 1.05f, behind.G * 0.72f, behind.B * 0.22f);
        var glass = Color.Lerp(Color.Hex(0xF08A12), Color.Hex(0xFFC545), (at.Y - 0.066f) / 0.034f);
        var color = Color.Lerp(tinted, glass, 0.42f);
        var glare = Pattern.Band(at.X + (at.Y - 0.08f) * 0.7f, -0.040f, 0.012f);
        return point.Over(point.Over(color, Color.Hex(0xFFE9B0, 0.7f), glare), _skin.Dark, at.Y - 0.0665f);
    }

    private Color Jacket(PaintPoint point)
    {
        var at = point.Position;
        var side = MathF.Abs(at.X);
        var sleeve = Along(RightLowerArm, RightHand, at);
        var color = _skin.Pattern?.Invoke(point, _skin.Main) ?? _skin.Main;
        if (sleeve > 0f && side > 0.3f)
        {
            color = point.Over(color, _skin.Deep, (0.665f - sleeve) * 0.3f);
            return _jacketFolds.Shaded(point, point.Cloth(color));
        }

        var yoke = 1.395f - at.Y - side * 0.18f;
        color = point.Over(color, _skin.Deep, yoke);
        color = point.Over(color, _skin.Light, MathF.Abs(yoke) - 0.003f);
        color = point.Over(color, _skin.Deep, at.Y - 1.068f);
        if (at.Z > 0f)
        {
            color = point.Over(
                color,
                _skin.Deep,
                MathF.Abs(side - 0.085f + (at.Y - 1.20f) * 0.25f) + MathF.Max(0f, MathF.Abs(at.Y - 1.19f) - 0.045f) - 0.0035f);
            color = point.Over(color, _skin.Light, side - 0.0085f);
            color = point.Over(color, _skin.Accent, side - 0.0045f);
        }

        return _jacketFolds.Shaded(point, point.Cloth(color));
    }

    private Color Trousers(PaintPoint point)
    {
        var at = point.Position;
        var shin = Along(RightLowerLeg, RightFoot, at);
        var color = point.Over(_skin.Trousers, _skin.Dark, (0.845f - shin) * 0.4f);
        color = point.Over(color, _skin.Accent, MathF.Max(SideStripe(at, 0f, 0.010f), (shin - 0.83f) * 0.4f));
        if (at.Z > 0.02f)
        {
            var knee = MathF.Abs(at.Y - Skeleton[RightLowerLeg].Y - 0.01f) - 0.075f;
            color = point.Over(color, _skin.Dark, MathF.Max(knee, MathF.Abs(MathF.Abs(at.X) - Skeleton[RightLowerLeg].X) - 0.040f));
        }

        return _trouserFolds.Shaded(point, point.Cloth(color));
    }

    private Color Gloves(PaintPoint point)
    {
        var along = Vector3.Dot(
            point.Position - Skeleton[RightFingers], Vector3.Normalize(Skeleton[RightFingersTip] - Skeleton[RightFingers]));
        return point.Over(Skin, _skin.Dark, along - 0.012f);
    }

    private Color Shoes(PaintPoint point)
    {
        var at = point.Position - Skeleton[RightFoot];
        var height = point.Position.Y;
        var middle = at.X - at.Z * 0.08f;
        var color = point.Over(_skin.Light, _skin.Main, MathF.Max(at.Z + 0.012f - (height - 0.06f) * 0.4f, height - 0.115f));
        color = point.Over(color, _skin.Dark, 0.118f - height);
        if (at.Z > 0.01f && point.Normal.Y > 0.25f)
        {
            var tongue = MathF.Max(MathF.Abs(middle) - 0.020f, at.Z - 0.098f);
            color = point.Over(color, _skin.Deep, tongue);
            color = point.Over(color, _skin.Light, MathF.Max(tongue - 0.003f, MathF.Abs(at.Z % 0.018f - 0.009f) - 0.0030f));
        }

        color = point.Over(color, _skin.Light * 0.94f, height - 0.031f);
        return point.Over(color, _skin.Accent, height - 0.012f);
    }

    private Color Belt(PaintPoint point)
    {
        var at = point.Position;
        if (at.Z < -0.112f * Anatomy.Scale)
        {
            // The tube for letters on the small of the back.
            var side = MathF.Abs(at.X);
            var tube = point.Over(_skin.Light, _skin.Deep, MathF.Abs(side - 0.075f) - 0.010f);
            return point.Over(tube, _skin.Accent, 0.128f - side);
        }

        var color = point.Over(_skin.Dark, _skin.Accent, MathF.Max(MathF.Abs(at.X) - 0.027f, 0.1f - at.Z));
        return point.Over(color, _skin.Deep, MathF.Max(0.125f - at.X, at.Y - 1.012f));
    }

    private BodyPiece Reels()
    {
        var (elbow, wrist) = (Skeleton[RightLowerArm], Skeleton[RightHand]);
        return new BodyPiece("Reels",
        [
            Reel(0.70f, 0.96f, 0.049f), Reel(0.68f, 0.725f, 0.062f), Reel(0.935f, 0.98f, 0.058f),
        ])
        {
            Paint = point =>
            {
                var along = Vector3.Dot(point.Position - elbow, wrist - elbow) / (wrist - elbow).LengthSquared();
                var thread = _skin.Accent * (0.9f + 0.12f * MathF.Sin(along * 420f));
                return point.Over(_skin.Dark, thread, (MathF.Abs(along - 0.83f) - 0.103f) * 0.28f);
            },
            VoxelSize = 0.0055f,
            Triangles = 170,
            IsMirrored = true,
        };

        SdfVolume Reel(float from, float to, float radius) => new(
            new SdfLoft(
                Vector3.Lerp(elbow, wrist, from),
                Vector3.Lerp(elbow, wrist, to),
                [new CrossSection(0f, radius, radius), new CrossSection(1f, radius, radius)])
            { HasFlatStart = true, HasFlatEnd = true }, RightLowerArm)
        { Blend = 0.002f };
    }

    private BodyPiece Scarf() => new("Scarf",
    [
        On(Chest, new SdfRing(
            Anatomy.At(Neck, 0f, 0.012f, 0.000f), new Vector2(0.078f, 0.078f), new Vector2(0.021f, 0.030f), Maths.Euler(14f, 0f, 5f))),
        On(Chest, new SdfRing(
            Anatomy.At(Neck, 0f, -0.014f, 0.006f), new Vector2(0.092f, 0.088f), new Vector2(0.020f, 0.026f), Maths.Euler(20f, 0f, -6f))),
        Tail("LeftTail", 0.036f),
        Tail("RightTail", 0.032f),
    ])
    {
        Paint = p => p.Cloth(ScarfColor(p), 0.1f),
        VoxelSize = 0.009f,
        Triangles = 560,
    };

    private static Bone[] ScarfTails(Skeleton bare)
    {
        var first = bare.Count;
        return
        [
            .. BoneChain(bare, first, "LeftTail", Chest, new(-0.038f, 0.215f, -0.108f), new(-0.080f, -0.24f, -0.215f), 4),
            .. BoneChain(bare, first + 5, "RightTail", Chest, new(-0.008f, 0.215f, -0.112f), new(0.040f, -0.14f, -0.210f), 4),
        ];
    }

    private SdfVolume Tail(string name, float width)
    {
        var bones = Enumerable.Range(0, 4).Select(i => GearBone($"{name}{i}"));
        var (from, to) = (Skeleton[GearBone(name + "0")], Skeleton[GearBone(name + "4")]);
        return On(Chest, new SdfLoft(from, to, Anatomy.Inflated(0f,
            new(0f, 0.022f, 0.013f), new(0.25f, width * 0.85f, 0.0105f), new(1f, width * 1.3f, 0.0095f)))
        { HasFlatEnd = true }, 0.008f) with
        {
            Bones = [Chest, .. bones],
        };
    }

    /// <summary>Both tails end in two dark stripes.</summary>
    private Color ScarfColor(PaintPoint point)
    {
        var left = point.Position.X < -0.02f;
        var end = Skeleton[GearBone(left ? "LeftTail4" : "RightTail4")].Y;
        var off = point.Position.Y - end;
        return point.Over(_skin.Accent, Color.Hex(0xD8652A), MathF.Min(MathF.Abs(off - 0.035f), MathF.Abs(off - 0.065f)) - 0.008f);
    }
}
