using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Enemies.Shared;

/// <summary>A street fighter, dressed as its style says.</summary>
internal sealed class FighterDesign(FighterStyle style) : CharacterDesign(style.Proportions, style.Build)
{
    private static readonly Color Steel = Color.Hex(0x8A9096);
    private static readonly Color Leather = Color.Hex(0x3A2E2A);

    private float Waist => Skeleton[Hips].Y / Anatomy.Scale;

    public override IEnumerable<(string Name, BodyPiece Piece)> Gear() =>
        style.HasShield ? [("Cocoon", Clothes.Cocoon()), ("Shield", Shield())] : [("Cocoon", Clothes.Cocoon())];

    public override IEnumerable<BodyPiece> Pieces()
    {
        yield return new HeadBuilder(Anatomy, Head, style.Face).Make();
        yield return HeadPiece();
        yield return Clothes.Top(
            style.Cut == TopCut.Vest ? 0.006f : 0.012f, style.Cut == TopCut.Vest ? 0f : 0.006f, 0.96f, Waist - 0.02f, Top);
        yield return Clothes.Trousers(0.005f, style.Looseness, 0.92f, Waist, Trousers);
        yield return Clothes.Hands(0.003f, _ => style.Cut == TopCut.Vest ? style.Face.Skin : Leather, areFingersApart: false);
        yield return Clothes.Shoes(0.15f, 0.03f, Shoes, 1.1f);
        if (style.Cut == TopCut.Padded)
        {
            yield return PaddedVest();
        }

        if (style.HidesMouth)
        {
            yield return Scarf();
        }

        if (style.HasPads)
        {
            yield return Pads();
        }

        if (style.HasQuiver)
        {
            yield return Quiver();
        }
    }

    private BodyPiece HeadPiece()
    {
        var size = Head.Size;
        var hair = new Hair(Head);
        return style.Headgear switch
        {
            Headgear.Hair => hair.Make(
            [
                .. hair.Cap(0.008f),
                .. hair.Lock(new(-0.010f, 0.180f, 0.050f), new(-0.014f, 0.212f, 0.046f), new(-0.010f, 0.196f, -0.040f), 0.040f, 0.015f),
            ], style.Hair, 380),
            Headgear.Mohawk => hair.Make(
            [
                .. Enumerable.Range(0, 6).Select(i =>
                {
                    var angle = -0.55f + i * 0.42f;
                    var way = new Vector3(0f, MathF.Cos(angle), -MathF.Sin(angle));
                    var (from, to) = (
                        new Vector3(0f, 0.108f, -0.010f) + way * 0.080f,
                        new Vector3(0f, 0.112f, -0.016f) + way * (0.152f - MathF.Abs(i - 2f) * 0.008f));
                    return On(HumanBone.Head, new SdfLoft(Head.At(0f, from.Y, from.Z), Head.At(0f, to.Y, to.Z),
                        [new CrossSection(0f, 0.017f * size, 0.030f * size), new CrossSection(1f, 0.006f * size, 0.008f * size)]), 0.01f);
                }),
            ], style.Hair, 300),
            Headgear.Cap => Cloth("Cap", 380,
            [
                On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.128f, -0.012f), new Vector3(0.086f, 0.086f, 0.102f) * size)),
                Keep(new SdfBox(Head.At(0f, 0.324f, -0.02f), new Vector3(0.3f, 0.2f, 0.3f) * size, 0.004f, Maths.Euler(-8f, 0f, 0f))),
                On(HumanBone.Head, new SdfEllipsoid(
                    Head.At(0f, 0.131f, 0.088f), new Vector3(0.064f, 0.009f, 0.060f) * size, Maths.Euler(9f, 0f, 0f))),
            ],
            p => p.Over(
                style.Main,
                style.Trim,
                MathF.Max(
                    new Vector2(Head.Local(p.Position).X, Head.Local(p.Position).Y - 0.165f).Length() - 0.020f,
                    -Head.Local(p.Position).Z))),
            Headgear.Beanie => Cloth("Beanie", 340,
            [
                On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.130f, -0.014f), new Vector3(0.087f, 0.090f, 0.103f) * size)),
                Keep(new SdfBox(Head.At(0f, 0.322f, -0.02f), new Vector3(0.3f, 0.2f, 0.3f) * size, 0.004f, Maths.Euler(-12f, 0f, 0f))),
                On(HumanBone.Head, new SdfRing(
                    Head.At(0f, 0.134f, -0.014f),
                    new Vector2(0.084f, 0.101f) * size,
                    new Vector2(0.009f, 0.017f) * size,
                    Maths.Euler(-12f, 0f, 0f))),
            ], _ => style.Second),
            Headgear.Headband => hair.Make(
            [
                .. hair.Cap(0.007f),
                On(HumanBone.Head, new SdfRing(
                    Head.At(0f, 0.132f, -0.010f),
                    new Vector2(0.080f, 0.098f) * size,
                    new Vector2(0.007f, 0.013f) * size,
                    Maths.Euler(-9f, 0f, 0f))),
            ], style.Hair, 400) with
            {
                Paint = p => MathF.Abs(Head.Local(p.Position).Y - 0.132f - Head.Local(p.Position).Z * 0.16f) < 0.014f
                    ? style.Trim
                    : style.Hair,
            },
            _ => Helmet(),
        };
    }

    /// <summary>A hard shell with its clear visor pushed up.</summary>
    private BodyPiece Helmet()
    {
        var size = Head.Size;
        return Cloth("Helmet", 480,
        [
            On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.112f, -0.014f), new Vector3(0.104f, 0.112f, 0.118f) * size)),
            Cut(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.050f, 0.115f), new Vector3(0.078f, 0.088f, 0.095f) * size), 0.01f),
            Keep(new SdfBox(Head.At(0f, 0.222f, -0.02f), new Vector3(0.3f, 0.2f, 0.3f) * size, 0.006f, Maths.Euler(-8f, 0f, 0f))),
            On(HumanBone.Head, new SdfPlate(
                Head.At(0f, 0.196f, 0.112f),
                [new(-0.078f, -0.034f), new(0.078f, -0.034f), new(0.066f, 0.042f), new(-0.066f, 0.042f)],
                0.016f,
                new Vector2(5.5f, 1.5f),
                Maths.Euler(-38f, 0f, 0f))),
        ], p =>
        {
            var at = Head.Local(p.Position);
            var visor = 0.098f - at.Z + MathF.Max(0f, 0.165f - at.Y) * 3f;
            var color = p.Over(style.Main, style.Trim, MathF.Abs(at.Y - 0.105f - at.Z * 0.12f) - 0.006f);
            return p.Over(color, Color.Hex(0xA9C4CC), visor);
        });
    }

    private BodyPiece Cloth(string name, int triangles, IReadOnlyList<SdfVolume> volumes, Func<PaintPoint, Color> paint) => new(name, volumes)
    {
        Paint = p => p.Cloth(paint(p)),
        VoxelSize = 0.0075f * Head.Size,
        Triangles = triangles,
    };

    private Color Top(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var side = MathF.Abs(at.X);
        var shoulder = side - 0.185f * style.Proportions.Shoulders + (at.Y - Skeleton[RightUpperArm].Y / Anatomy.Scale) * 0.35f;
        var fore = Along(RightLowerArm, RightHand, point.Position);
        var color = style.Cut switch
        {
            TopCut.Vest => point.Over(point.Over(style.Main, Chest(point, at, side), shoulder), style.Face.Skin, -shoulder),
            TopCut.Varsity => point.Over(
                point.Over(Chest(point, at, side), style.Second, -shoulder), style.Trim, MathF.Abs(fore - 0.82f) * 0.3f - 0.008f),
            TopCut.Track => point.Over(
                point.Over(Chest(point, at, side), style.Main, -shoulder),
                style.Second,
                MathF.Max(-shoulder + 0.01f, SleeveStripe(point.Position))),
            _ => style.Second,
        };
        return point.Cloth(color, 0.09f);
    }

    private float SleeveStripe(Vector3 at)
    {
        var off = at.Y > Skeleton[RightLowerArm].Y ? Around(RightUpperArm, RightLowerArm, at) : Around(RightLowerArm, RightHand, at);
        return MathF.Max(MathF.Abs(MathF.Abs(off.Y) - 0.009f) - 0.0055f, -off.X);
    }

    private Color Chest(PaintPoint point, Vector3 at, float side)
    {
        var color = point.Over(style.Main, style.Trim, at.Y - Waist - 0.012f);
        if (at.Z < 0f)
        {
            // The crew's sign: a broken ring.
            var off = new Vector2(at.X, at.Y - Waist - 0.30f);
            return point.Over(color, style.Trim, MathF.Max(MathF.Abs(off.Length() - 0.062f) - 0.010f, 0.016f - MathF.Abs(off.X + off.Y)));
        }

        var opening = side - 0.018f - MathF.Max(0f, at.Y - Waist - 0.22f) * (style.Cut == TopCut.Track ? 0.10f : 0.22f);
        color = point.Over(color, style.Cut == TopCut.Vest ? style.Second : style.Second * 0.8f, opening);
        return point.Over(color, style.Trim, MathF.Abs(opening) - 0.0035f);
    }

    private Color Trousers(PaintPoint point)
    {
        var color = style.Cut == TopCut.Track
            ? point.Over(style.Trousers, style.Second, MathF.Abs(SideStripe(point.Position, 0f, 0.018f)) - 0.004f)
            : style.Trousers;
        return point.Cloth(point.Over(color, Leather, Waist * Anatomy.Scale - 0.030f - point.Position.Y), 0.12f);
    }

    private Color Shoes(PaintPoint point)
    {
        var height = point.Position.Y;
        var sole = style.Shoes.R > 0.5f ? Leather : Color.Hex(0xB8B0A2);
        var laces = MathF.Max(MathF.Abs(height % 0.024f - 0.012f) - 0.004f, MathF.Max(0.06f - point.Position.Z, 0.075f - height));
        return point.Over(point.Over(style.Shoes, sole, laces), sole, height - 0.032f);
    }

    private BodyPiece PaddedVest() => new("Vest",
    [
        .. Anatomy.Torso(0.036f),
        Clothes.Above(Waist + 0.085f),
        Keep(new SdfBox(
            Anatomy.At(HumanBone.Chest, 0f, 0f, 0f), new Vector3(0.150f * style.Proportions.Shoulders, 0.185f, 0.4f) * Anatomy.Scale, 0.03f)),
        On(Spine, new SdfBox(
            Anatomy.At(Spine, 0.062f, 0.060f, 0.138f + style.Build.Belly),
            new Vector3(0.038f, 0.042f, 0.026f) * Anatomy.Scale,
            0.008f)) with { IsMirrored = true },
    ])
    {
        Paint = p =>
        {
            var y = p.Position.Y / Anatomy.Scale - Waist;
            var color = p.Over(style.Main, style.Main * 0.72f, MathF.Abs(y % 0.062f - 0.031f) - 0.0035f);
            return p.Cloth(p.Over(color, style.Trim, MathF.Max(MathF.Abs(y - 0.335f) - 0.014f, MathF.Abs(p.Position.X) - 0.08f)));
        },
        VoxelSize = 0.0125f * Anatomy.Scale,
        Triangles = 420,
    };

    private BodyPiece Scarf() => new("Scarf",
    [
        On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.018f, 0.026f), new Vector3(0.072f, 0.046f, 0.082f) * Head.Size), 0.02f),
        On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.046f, 0.070f), new Vector3(0.044f, 0.026f, 0.042f) * Head.Size), 0.02f),
        new SdfVolume(
            new SdfRing(
                Anatomy.At(Neck, 0f, 0.020f, 0.004f),
                new Vector2(0.072f, 0.076f) * Anatomy.Scale,
                new Vector2(0.020f, 0.028f) * Anatomy.Scale,
                Maths.Euler(12f, 0f, 0f)),
            HumanBone.Chest,
            Neck) { Blend = 0.03f },
    ])
    {
        Paint = p => p.Cloth(
            p.Over(style.Trim, style.Trim * 0.66f, MathF.Abs((p.Position.Y + p.Position.X * 0.3f) * 30f % 1f - 0.5f) / 30f - 0.004f)),
        VoxelSize = 0.0085f,
        Triangles = 330,
    };

    private BodyPiece Pads()
    {
        var scale = Anatomy.Scale;
        return new BodyPiece("Pads",
        [
            new SdfVolume(
                new SdfEllipsoid(
                    Anatomy.At(RightUpperArm, 0.012f, 0.004f, 0f),
                    new Vector3(0.088f, 0.080f, 0.090f) * style.Build.UpperArms * scale,
                    Maths.Euler(0f, 0f, -40f)),
                RightShoulder,
                RightUpperArm),
            Keep(new SdfBox(
                Anatomy.At(RightUpperArm, 0.06f, 0.045f, 0f), new Vector3(0.14f, 0.075f, 0.2f) * scale, 0.008f, Maths.Euler(0f, 0f, -40f))),
            new SdfVolume(
                new SdfBox(Anatomy.At(RightLowerLeg, 0f, -0.01f, 0.058f), new Vector3(0.050f, 0.066f, 0.026f) * scale, 0.014f),
                RightUpperLeg,
                RightLowerLeg),
        ])
        {
            Paint = p => p.Over(Steel * 0.6f, style.Trim, MathF.Abs(p.Position.Y - Skeleton[RightLowerLeg].Y) - 0.010f),
            VoxelSize = 0.0105f,
            Triangles = 150,
            IsMirrored = true,
        };
    }

    private BodyPiece Quiver() => new("Quiver",
    [
        On(HumanBone.Chest, new SdfCapsule(
            Anatomy.At(HumanBone.Chest, 0.090f, -0.10f, -0.190f), Anatomy.At(HumanBone.Chest, -0.085f, 0.17f, -0.190f), 0.052f)),
        On(HumanBone.Chest, new SdfCapsule(
            Anatomy.At(HumanBone.Chest, -0.085f, 0.17f, -0.190f), Anatomy.At(HumanBone.Chest, -0.130f, 0.245f, -0.190f), 0.034f, 0.010f)),
    ])
    {
        Paint = p =>
        {
            var y = (p.Position.Y - Skeleton[HumanBone.Chest].Y) / Anatomy.Scale;
            return p.Over(p.Over(Leather, Steel, 0.200f - y), style.Trim, MathF.Min(MathF.Abs(y - 0.135f), MathF.Abs(y + 0.060f)) - 0.010f);
        },
        VoxelSize = 0.0105f,
        Triangles = 170,
    };

    /// <summary>A tall curved shield with a window.</summary>
    private BodyPiece Shield()
    {
        var (center, turn) = ShieldMount(0.70f, 0.085f);
        var back = Quaternion.Conjugate(turn);
        Vector2[] outline =
            [
                new(-0.24f, -0.46f), new(0.24f, -0.46f), new(0.28f, -0.38f), new(0.28f, 0.40f),
                new(0.20f, 0.48f), new(-0.20f, 0.48f), new(-0.28f, 0.40f), new(-0.28f, -0.38f),
            ];
        return new BodyPiece("Shield",
        [
            On(LeftLowerArm, new SdfPlate(center, outline, 0.034f, new Vector2(0.9f, 0.1f), turn)),
            On(LeftLowerArm, new SdfBox(
                center + Vector3.Transform(new Vector3(0f, -0.05f, -0.045f), turn), new Vector3(0.03f, 0.12f, 0.03f), 0.008f, turn)),
        ])
        {
            Paint = p =>
            {
                var at = Vector3.Transform(p.Position - center, back);
                var window = MathF.Max(MathF.Abs(at.X) - 0.17f, MathF.Abs(at.Y - 0.26f) - 0.085f);
                var color = p.Over(style.Main, style.Trim, MathF.Abs(at.Y + 0.12f) - 0.045f);
                return p.Over(p.Over(color, style.Second, window - 0.018f), Color.Hex(0x9FC0CC), window);
            },
            VoxelSize = 0.0135f,
            Triangles = 500,
        };
    }
}
