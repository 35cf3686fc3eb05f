using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Enemies.Bosses.Gang;

/// <summary>The head of all three gangs: a long coat in their colours, a fur collar and a broad hat.</summary>
internal sealed class GangBossDesign() : CharacterDesign(
    new HumanProportions { Height = 2.02f, Head = 1.04f, Hands = 1.28f, Feet = 1.12f, Shoulders = 1.3f, Hips = 1.08f, Neck = 0.85f },
    new HumanBuild { Waist = 1.26f, Belly = 0.035f, Neck = 1.2f, Shoulders = 1.1f, UpperArms = 1.24f, Forearms = 1.2f, Thighs = 1.1f })
{
    private static readonly Color Charcoal = Color.Hex(0x2E2C30);
    private static readonly Color Gold = Color.Hex(0xDDAE48);
    private static readonly Color Fur = Color.Hex(0xB8A284);

    public override IEnumerable<BodyPiece> Pieces()
    {
        var waist = Skeleton[Hips].Y / Anatomy.Scale;
        return
        [
            new HeadBuilder(Anatomy, Head, new Face
            {
                Skin = Color.Hex(0x9A6444), Eyes = Color.Hex(0x5A4424),
                Brows = Charcoal, Scalp = Charcoal, Stubble = Color.Hex(0x4A342A, 0.9f),
                Jaw = 1.2f, Chin = 1.1f, Nose = 1.25f, Frown = 1f, Smile = 0.8f, BrowWeight = 1.6f,
            }).Make(),
            Hat(),
            Clothes.Top(0.016f, 0.008f, 0.95f, waist, Coat),
            Clothes.Skirt(0.012f, 0.020f, waist + 0.015f, 0.48f, Coat),
            Clothes.Trousers(0.004f, 0.010f, 0.92f, waist - 0.18f, p => p.Cloth(Charcoal)),
            Clothes.Hands(
                0.002f,
                p => p.Over(
                    Color.Hex(0x9A6444),
                    Gold,
                    MathF.Abs(Vector3.Distance(p.Position, Skeleton[RightHand]) - 0.118f * Anatomy.Scale * 1.28f) - 0.008f)),
            Clothes.Shoes(
                0.11f,
                0.022f,
                p => p.Over(Charcoal, Color.Hex(0xE6DECB), MathF.Abs(p.Position.Z - Skeleton[RightFoot].Z - 0.045f) - 0.030f)),
            Collar(),
        ];
    }

    private BodyPiece Hat() => new("Hat",
    [
        On(HumanBone.Head, new SdfLoft(Head.At(0f, 0.150f, -0.010f), Head.At(0f, 0.238f, -0.016f),
            [new CrossSection(0f, 0.090f * Head.Size, 0.108f * Head.Size), new CrossSection(1f, 0.074f * Head.Size, 0.092f * Head.Size)])
        { HasFlatStart = true }),
        On(
            HumanBone.Head,
            new SdfEllipsoid(Head.At(0f, 0.155f, -0.008f), new Vector3(0.168f, 0.013f, 0.186f) * Head.Size, Maths.Euler(-5f, 0f, 4f)),
            0.01f),
        Cut(HumanBone.Head, new SdfCapsule(Head.At(0f, 0.285f, 0.06f), Head.At(0f, 0.278f, -0.09f), 0.030f * Head.Size), 0.02f),
    ])
    {
        Paint = p => p.Over(Charcoal, Gold, MathF.Max(MathF.Abs(Head.Local(p.Position).Y - 0.176f) - 0.011f, -0.2f)),
        VoxelSize = 0.0075f,
        Triangles = 420,
    };

    /// <summary>Red, green and blue panels, parted by gold.</summary>
    private Color Coat(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var turn = MathF.Abs(MathF.Atan2(at.X, at.Z));
        var color = point.Over(ScrapperDesign.Red.Light, ScrapperDesign.Green.Light, (0.95f - turn) * 0.15f);
        color = point.Over(color, ScrapperDesign.Blue.Light, (2.15f - turn) * 0.15f);
        color = point.Over(color, Gold, MathF.Min(MathF.Abs(turn - 0.95f), MathF.Abs(turn - 2.15f)) * 0.15f - 0.004f);
        if (MathF.Abs(at.X) > 0.28f)
        {
            color = ScrapperDesign.Red.Dark;
        }
        else if (at.Z > 0f)
        {
            color = point.Over(color, Charcoal, MathF.Abs(at.X) - 0.030f - MathF.Max(0f, at.Y - 1.2f) * 0.25f);
            color = point.Over(color, Gold, new Vector2(at.X, MathF.Abs(at.Y * 16f % 1f - 0.5f) / 16f).Length() - 0.008f);
        }

        return point.Cloth(point.Over(color, Gold, at.Y - 0.50f));
    }

    private BodyPiece Collar() => new("Collar",
    [
        On(
            Chest,
            new SdfRing(
                Anatomy.At(Neck, 0f, 0.000f, -0.004f),
                new Vector2(0.122f, 0.112f) * Anatomy.Scale,
                new Vector2(0.036f, 0.042f) * Anatomy.Scale,
                Maths.Euler(16f, 0f, 0f)),
            0.02f),
        On(
            Chest,
            new SdfCapsule(
                Anatomy.At(Neck, 0.050f, -0.030f, 0.120f),
                Anatomy.At(Neck, 0.070f, -0.200f, 0.150f),
                0.042f * Anatomy.Scale,
                0.030f * Anatomy.Scale),
            0.03f) with { IsMirrored = true },
    ])
    {
        Paint = p => Fur * (0.86f + 0.24f * Pattern.Noise(p.Position * 60f)),
        Displacement = p => 0.006f * Pattern.Noise(p * 34f),
        VoxelSize = 0.0105f,
        Triangles = 420,
    };
}
