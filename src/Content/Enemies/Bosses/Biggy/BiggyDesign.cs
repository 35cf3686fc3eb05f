using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Enemies.Bosses.Biggy;

/// <summary>A mountain of a builder in dungarees with a hard hat and tyres around the fists.</summary>
internal sealed class BiggyDesign() : CharacterDesign(
    new HumanProportions
    {
        Height = 2.7f, Head = 0.84f, Hands = 1.5f, Feet = 1.3f, Shoulders = 1.5f,
        Hips = 1.36f, Arms = 1.18f, Legs = 0.78f, Torso = 1.12f, Neck = 0.5f,
    },
    new HumanBuild
    {
        Chest = 1.02f, Waist = 1.9f, Belly = 0.12f, Hips = 1.1f, Neck = 1.5f,
        Shoulders = 1.1f, UpperArms = 1.5f, Forearms = 1.5f, Thighs = 1.3f, Calves = 1.3f,
    })
{
    private static readonly Color Denim = Color.Hex(0x4E6A8C);
    private static readonly Color Hat = Color.Hex(0xE8B23A);
    private static readonly Color Rubber = Color.Hex(0x2E2E32);
    private static readonly Color Shirt = Color.Hex(0xC86A4A);
    private static readonly Color Skin = Color.Hex(0xE2A886);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        new HeadBuilder(Anatomy, Head, new Face
        {
            Skin = Skin, Eyes = Color.Hex(0x5A8AA0), Brows = Color.Hex(0x6A4630),
            Scalp = Color.Hex(0x6A4630), Stubble = Color.Hex(0xA8765A, 0.8f),
            Jaw = 1.35f, Chin = 1.3f, Cheeks = 1.3f, Nose = 1.3f, Frown = 0.7f, Smile = 1f, EyeSize = 0.86f, BrowWeight = 1.5f,
        }).Make(),
        HardHat(),
        Clothes.Top(0.004f, 0f, 0.98f, Skeleton[Hips].Y / Anatomy.Scale - 0.03f, Upper) with { Triangles = 1200 },
        Clothes.Trousers(
            0.010f,
            0.018f,
            0.86f,
            Skeleton[Hips].Y / Anatomy.Scale,
            p => p.Cloth(p.Over(Denim, Denim * 1.3f, (0.80f - Along(RightLowerLeg, RightFoot, p.Position)) * 0.4f), 0.14f)),
        Clothes.Hands(0.003f, _ => Skin, areFingersApart: false),
        Clothes.Shoes(0.17f, 0.042f, p => p.Over(Color.Hex(0x8A5A36), Rubber, p.Position.Y - 0.05f * Anatomy.Scale), 1.45f),
        Tyres(),
    ];

    private BodyPiece HardHat() => new("HardHat",
    [
        On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.138f, -0.010f), new Vector3(0.094f, 0.094f, 0.110f) * Head.Size)),
        Keep(new SdfBox(Head.At(0f, 0.340f, -0.01f), new Vector3(0.3f, 0.2f, 0.3f) * Head.Size)),
        On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.143f, 0.020f), new Vector3(0.106f, 0.011f, 0.142f) * Head.Size), 0.008f),
        On(
            HumanBone.Head,
            new SdfLoft(
                Head.At(0f, 0.215f, 0.070f),
                Head.At(0f, 0.215f, -0.080f),
                [
                    new CrossSection(0f, 0.011f * Head.Size, 0.010f * Head.Size),
                    new CrossSection(0.5f, 0.014f * Head.Size, 0.026f * Head.Size),
                    new CrossSection(1f, 0.011f * Head.Size, 0.010f * Head.Size),
                ],
                Vector3.UnitY),
            0.01f),
    ])
    {
        Paint = p => p.Over(Hat, Rubber, new Vector2(Head.Local(p.Position).X, Head.Local(p.Position).Y - 0.180f).Length() - 0.018f),
        VoxelSize = 0.009f,
        Triangles = 330,
    };

    /// <summary>A checked shirt with rolled sleeves under the bib of the dungarees.</summary>
    private Color Upper(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var side = MathF.Abs(at.X);
        var top = Skeleton[Neck].Y / Anatomy.Scale;
        var check = (MathF.Abs(at.Y * 15f % 1f - 0.5f) < 0.14f ? 0.78f : 1f)
            * (MathF.Abs(at.X * 15f % 1f) is > 0.36f and < 0.64f ? 0.82f : 1f);
        var color = point.Over(Shirt * check, Skin, (side > 0.3f ? 0.08f - Along(RightLowerArm, RightHand, point.Position) : 1f) * 0.3f);
        if (side > 0.28f)
        {
            return color;
        }

        var bib = MathF.Max(side - 0.125f, at.Y - top + 0.185f);
        var straps = MathF.Max(MathF.Abs(side - 0.100f) - 0.022f, -0.5f);
        color = point.Over(color, Denim, MathF.Min(MathF.Min(bib, straps), at.Y - Skeleton[Spine].Y / Anatomy.Scale - 0.02f));
        return point.Over(color, Hat, new Vector2(side - 0.100f, at.Y - top + 0.200f).Length() - (at.Z > 0f ? 0.016f : 0f));
    }

    private BodyPiece Tyres()
    {
        var turn = Maths.LookRotation(Skeleton[RightHand] - Skeleton[RightLowerArm]) * Maths.Euler(90f, 0f, 0f);
        return new BodyPiece("Tyres",
        [
            new SdfVolume(
                new SdfRing(
                    Anatomy.Between(RightLowerArm, RightHand, 0.86f),
                    new Vector2(0.088f) * Anatomy.Scale,
                    new Vector2(0.034f, 0.048f) * Anatomy.Scale,
                    turn),
                RightLowerArm),
        ])
        {
            Paint = p =>
            {
                var along = Along(RightLowerArm, RightHand, p.Position);
                var off = Around(RightLowerArm, RightHand, p.Position);
                var tread = MathF.Abs(MathF.Atan2(off.Y, off.X) * 5f % 1f) < 0.25f && MathF.Abs(along - 0.86f) < 0.1f;
                return tread
                    ? Rubber * 0.6f
                    : p.Over(Rubber, Color.Hex(0xD8D2C6), MathF.Abs(MathF.Abs(along - 0.86f) - 0.125f) * 0.3f - 0.004f);
            },
            VoxelSize = 0.0145f,
            Triangles = 190,
            IsMirrored = true,
        };
    }
}
