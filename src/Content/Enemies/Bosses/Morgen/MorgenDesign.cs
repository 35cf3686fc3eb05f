using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Enemies.Bosses.Morgen;

/// <summary>A chemist in a long pale coat with glowing tubes on her back and one glass arm brace.</summary>
internal sealed class MorgenDesign() : CharacterDesign(
    new HumanProportions { Height = 1.82f, Head = 1.08f, Hands = 1.1f, Feet = 1f, Shoulders = 0.9f, Legs = 1.04f, Neck = 1.08f },
    new HumanBuild
    {
        Waist = 0.80f, Neck = 0.74f, Shoulders = 0.86f, UpperArms = 0.8f, Forearms = 0.84f, Thighs = 0.9f, Calves = 0.9f, Bust = 0.018f,
    })
{
    private static readonly Color Coat = Color.Hex(0xD6DCCB);
    private static readonly Color Moss = Color.Hex(0x5A6E4C);
    private static readonly Color Ink = Color.Hex(0x2A2E30);
    private static readonly Color Acid = Color.Hex(0xA8E85A);
    private static readonly Color Brass = Color.Hex(0xB8924E);
    private static readonly Color Silver = Color.Hex(0xA8A6A4);

    public override IEnumerable<BodyPiece> Pieces()
    {
        var hair = new Hair(Head);
        var waist = Skeleton[Hips].Y / Anatomy.Scale + 0.06f;
        return
        [
            new HeadBuilder(Anatomy, Head, new Face
            {
                Skin = Color.Hex(0xE8C8B0), Lips = Color.Hex(0x9A4A50), Eyes = Color.Hex(0x6E9A3E),
                Brows = Silver * 0.7f, Scalp = Silver * 0.85f, Jaw = 0.86f, Chin = 0.9f, Cheeks = 1.2f,
                Nose = 1.02f, Lashes = 1.3f, Frown = 0.8f, Smile = 0.9f, EyeSize = 1.04f,
            }).Make(),
            hair.Make(
            [
                .. hair.Cap(0.008f, 0.158f),
                On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.212f, -0.062f), new Vector3(0.046f, 0.040f, 0.044f) * Head.Size)),
                On(
                    HumanBone.Head,
                    new SdfCapsule(Head.At(-0.085f, 0.240f, -0.060f), Head.At(0.080f, 0.196f, -0.068f), 0.0045f * Head.Size),
                    0.001f),
            ], Silver, 400),
            Glasses(),
            Clothes.Top(0.012f, 0.008f, 0.94f, waist, CoatPaint),
            Clothes.Skirt(0.010f, 0.048f, waist + 0.015f, 0.36f, CoatPaint),
            Clothes.Trousers(0.002f, 0f, 0.6f, waist - 0.2f, _ => Ink),
            Clothes.Hands(0.004f, _ => Moss),
            Clothes.Shoes(0.30f, 0.024f, _ => Ink, 0.94f),
            Tubes(),
        ];
    }

    private BodyPiece Glasses() => new("Glasses",
    [
        On(HumanBone.Head, new SdfRing(
            Head.At(0.0315f, 0.080f, 0.094f),
            new Vector2(0.0205f) * Head.Size,
            new Vector2(0.0028f, 0.0035f) * Head.Size,
            Maths.Euler(90f, 14f, 0f))) with { IsMirrored = true },
        On(HumanBone.Head, new SdfCapsule(Head.At(0.052f, 0.084f, 0.086f), Head.At(0.080f, 0.086f, 0.000f), 0.0030f * Head.Size))
            with { IsMirrored = true },
        On(HumanBone.Head, new SdfCapsule(Head.At(-0.012f, 0.084f, 0.100f), Head.At(0.012f, 0.084f, 0.100f), 0.0030f * Head.Size)),
    ])
    {
        Paint = _ => Brass,
        VoxelSize = 0.0032f,
        Triangles = 300,
        LodCount = 2,
    };

    private Color CoatPaint(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var side = MathF.Abs(at.X);
        var color = point.Over(Coat, Moss, at.Y - 0.55f - side * 0.9f);
        if (at.Z > 0f && side < 0.22f)
        {
            var opening = side - 0.012f - MathF.Max(0f, at.Y - 1.20f) * 0.22f;
            color = point.Over(color, Moss, opening - 0.010f);
            color = point.Over(color, Ink, opening);
            var pocket = MathF.Max(MathF.Abs(at.X - 0.090f) - 0.030f, MathF.Abs(at.Y - 1.29f) - 0.030f);
            color = point.Over(color, Coat * 0.74f, MathF.Abs(pocket) - 0.003f);
            color = point.Over(color, Acid, MathF.Max(MathF.Abs(at.X - 0.085f) - 0.006f, MathF.Abs(at.Y - 1.325f) - 0.018f));
        }

        return point.Cloth(
            side < 0.22f ? color : point.Over(color, Moss, (0.84f - Along(RightLowerArm, RightHand, point.Position)) * 0.28f), 0.05f);
    }

    private BodyPiece Tubes() => new("Tubes",
    [
        On(Chest, new SdfBox(Anatomy.At(Chest, 0f, 0.00f, -0.140f), new Vector3(0.100f, 0.040f, 0.030f) * Anatomy.Scale, 0.01f)),
        .. new[] { -0.078f, 0f, 0.078f }.Select(
            (x, i) => On(Chest, new SdfCapsule(
                Anatomy.At(Chest, x, -0.13f, -0.185f),
                Anatomy.At(Chest, x * 1.35f, 0.20f + (i == 1 ? 0.07f : 0f), -0.195f),
                0.031f * Anatomy.Scale))),
    ])
    {
        Paint = p =>
        {
            var y = (p.Position.Y - Skeleton[Chest].Y) / Anatomy.Scale;
            var color = p.Over(Acid * (0.9f + 0.2f * Pattern.Noise(p.Position * 40f)), Brass, MathF.Abs(y) - 0.045f);
            return p.Over(color, Brass, MathF.Min(0.175f - y, y + 0.125f));
        },
        VoxelSize = 0.0095f,
        Triangles = 420,
    };
}
