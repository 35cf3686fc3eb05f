using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Enemies.Bosses.Bastorn;

/// <summary>A boiler engineer with a furnace on his back, a glowing grate on his chest and iron fists.</summary>
internal sealed class BastornDesign() : CharacterDesign(
    new HumanProportions
    {
        Height = 2.2f, Head = 0.96f, Hands = 1.5f, Feet = 1.2f, Shoulders = 1.42f, Hips = 1.12f, Arms = 1.08f, Legs = 0.92f, Neck = 0.66f,
    },
    new HumanBuild
    {
        Waist = 1.3f, Belly = 0.03f, Neck = 1.25f, Shoulders = 1.14f, UpperArms = 1.36f, Forearms = 1.4f, Thighs = 1.14f, Calves = 1.16f,
    })
{
    private static readonly Color Iron = Color.Hex(0x565C62);
    private static readonly Color Soot = Color.Hex(0x2C2A2C);
    private static readonly Color Leather = Color.Hex(0x7A4E32);
    private static readonly Color Copper = Color.Hex(0xB8683A);
    private static readonly Color Ember = Color.Hex(0xFF9A30);
    private static readonly Color Skin = Color.Hex(0xD89A74);

    public override IEnumerable<BodyPiece> Pieces()
    {
        var waist = Skeleton[Hips].Y / Anatomy.Scale + 0.01f;
        return
        [
            new HeadBuilder(Anatomy, Head, new Face
            {
                Skin = Skin, Eyes = Color.Hex(0x6A7A80), Brows = Copper, Scalp = Color.Hex(0x9A5A34),
                Jaw = 1.2f, Nose = 1.4f, Frown = 1.3f, Smile = -0.2f, BrowWeight = 2f,
            }).Make(),
            Moustache(),
            Clothes.Top(
                0.006f,
                0.004f,
                0.95f,
                waist,
                p => p.Over(Soot, Skin, MathF.Abs(p.Position.X) > 0.3f ? Along(RightLowerArm, RightHand, p.Position) - 0.12f : 1f)),
            Clothes.Trousers(0.008f, 0.012f, 0.7f, waist + 0.03f, p => p.Cloth(Color.Hex(0x4A4640))),
            Clothes.Cuirass(0.030f, waist + 0.10f, Grate),
            Clothes.Belt(
                0.024f,
                waist - 0.02f,
                waist + 0.05f,
                p => p.Over(Leather, Copper, MathF.Max(MathF.Abs(p.Position.X) - 0.07f, 0.1f - p.Position.Z))),
            Clothes.Tube("Gauntlets", RightLowerArm, RightHand, 0.12f, 1.02f, new(0.092f, 0.098f), new(0.076f, 0.084f), Gauntlet,
                new SdfVolume(
                    new SdfBox(
                        Anatomy.Between(RightHand, RightFingers, 0.7f, 0.03f, 0.03f),
                        new Vector3(0.062f, 0.040f, 0.080f) * Anatomy.Scale,
                        0.012f,
                        Maths.Euler(0f, 0f, -45f)),
                    RightHand)) with { Triangles = 230 },
            Clothes.Hands(0.008f, _ => Iron, areFingersApart: false),
            Clothes.Shoes(0.25f, 0.042f, p => p.Over(Soot, Copper, 0.10f * Anatomy.Scale + Skeleton[RightFoot].Z - p.Position.Z), 1.35f),
            Furnace(),
        ];
    }

    private BodyPiece Moustache() => new("Moustache",
    [
        On(
            HumanBone.Head,
            new SdfCapsule(Head.At(0.006f, 0.038f, 0.094f), Head.At(0.052f, 0.022f, 0.080f), 0.0165f * Head.Size, 0.013f * Head.Size),
            0.008f) with { IsMirrored = true },
        On(
            HumanBone.Head,
            new SdfCapsule(Head.At(0.052f, 0.022f, 0.080f), Head.At(0.094f, 0.046f, 0.062f), 0.013f * Head.Size, 0.003f * Head.Size),
            0.008f) with { IsMirrored = true },
        On(HumanBone.Head, new SdfRing(
            Head.At(0f, 0.142f, -0.010f),
            new Vector2(0.080f, 0.097f) * Head.Size,
            new Vector2(0.005f, 0.012f) * Head.Size,
            Maths.Euler(-12f, 0f, 0f))),
        On(HumanBone.Head, new SdfCapsule(Head.At(0.032f, 0.154f, 0.074f), Head.At(0.034f, 0.162f, 0.100f), 0.025f * Head.Size))
            with { IsMirrored = true },
    ])
    {
        Paint = p =>
        {
            var at = Head.Local(p.Position);
            var lens = Vector3.Distance(at with { X = MathF.Abs(at.X) }, new Vector3(0.034f, 0.163f, 0.122f)) - 0.020f;
            return at.Y < 0.08f ? Copper * 0.9f : p.Over(Soot, Ember, lens);
        },
        VoxelSize = 0.0068f,
        Triangles = 330,
    };

    /// <summary>The fire shows behind the bars.</summary>
    private Color Grate(PaintPoint point)
    {
        var at = (point.Position - Skeleton[Chest]) / Anatomy.Scale;
        var color = point.Over(Iron, Copper, MathF.Abs(MathF.Abs(at.X) - 0.135f) - 0.006f);
        if (at.Z < 0f)
        {
            return color;
        }

        var window = MathF.Max(MathF.Abs(at.X) - 0.080f, MathF.Abs(at.Y - 0.055f) - 0.050f);
        var bars = MathF.Abs(at.X * 32f % 1f);
        var fire = bars is > 0.34f and < 0.66f ? Soot : Color.Lerp(Ember, Color.Hex(0xFFD870), (0.10f - at.Y) * 8f);
        return point.Over(point.Over(color, Copper, window - 0.014f), fire, window);
    }

    private Color Gauntlet(PaintPoint point)
    {
        var along = Along(RightLowerArm, RightHand, point.Position);
        return point.Over(
            point.Over(Iron, Copper, MathF.Abs(along - 0.22f) * 0.3f - 0.010f), Ember, MathF.Abs(along - 0.62f) * 0.3f - 0.009f);
    }

    private BodyPiece Furnace() => new("Furnace",
    [
        On(Chest, new SdfCapsule(Anatomy.At(Chest, 0f, -0.090f, -0.240f), Anatomy.At(Chest, 0f, 0.130f, -0.240f), 0.125f * Anatomy.Scale)),
        On(Chest, new SdfLoft(
            Anatomy.At(Chest, 0.070f, 0.16f, -0.255f),
            Anatomy.At(Chest, 0.125f, 0.420f, -0.285f),
            Anatomy.Inflated(0f, new(0f, 0.032f, 0.032f), new(0.8f, 0.030f, 0.030f), new(1f, 0.042f, 0.042f)))
            { HasFlatEnd = true }) with { IsMirrored = true },
    ])
    {
        Paint = p =>
        {
            var at = (p.Position - Skeleton[Chest]) / Anatomy.Scale;
            var color = p.Over(Iron, Copper, MathF.Min(MathF.Abs(at.Y - 0.13f), MathF.Abs(at.Y + 0.09f)) - 0.014f);
            return p.Over(color, Ember, MathF.Max(new Vector2(at.X, at.Y - 0.02f).Length() - 0.055f, at.Z + 0.30f));
        },
        VoxelSize = 0.0125f,
        Triangles = 420,
    };
}
