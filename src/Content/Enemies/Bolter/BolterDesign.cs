using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Enemies.Bolter;

/// <summary>A shooter from afar: long coat, goggles on the brow, a canister on the back and a bolt thrower on the right arm.</summary>
internal sealed class BolterDesign : CharacterDesign
{
    private static readonly Color Plum = Color.Hex(0x5A4668);
    private static readonly Color DarkPlum = Color.Hex(0x3A2E48);
    private static readonly Color Mustard = Color.Hex(0xC9973A);
    private static readonly Color Iron = Color.Hex(0x4A5058);
    private static readonly Color Glow = Color.Hex(0x8FE0D0);
    private static readonly Color Boot = Color.Hex(0x2E2A30);
    private static readonly Color Skin = Color.Hex(0xE2B494);

    private readonly HeadBuilder _face;

    public BolterDesign() : base(
        new HumanProportions { Height = 1.88f, Head = 1.04f, Hands = 1.08f, Feet = 1.08f, Legs = 1.06f, Shoulders = 0.98f },
        new HumanBuild { Chest = 0.92f, Waist = 0.9f, Hips = 0.92f, Neck = 0.9f, UpperArms = 0.92f, Thighs = 0.9f, Calves = 0.92f })
    {
        _face = new HeadBuilder(Anatomy, Head, new Face
        {
            Skin = Skin,
            Eyes = Color.Hex(0x4E7B86),
            Brows = Color.Hex(0x8A8078),
            Scalp = Color.Hex(0xA79C90),
            Jaw = 0.92f,
            Cheeks = 1.15f,
            Smile = -0.3f,
            Frown = 0.9f,
        });
    }

    public override IEnumerable<(string Name, BodyPiece Piece)> Gear() => [("Cocoon", Clothes.Cocoon())];

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        _face.Make(),
        Goggles(),
        Clothes.Top(0.014f, 0.006f, 0.95f, 0.99f, Coat),
        Clothes.Skirt(0.012f, 0.035f, 1.005f, 0.52f, Hem),
        Clothes.Trousers(0.004f, 0.004f, 0.5f, 0.80f, p => p.Cloth(Iron * 0.8f)),
        Clothes.Hands(0.003f, _ => Boot, areFingersApart: false),
        Clothes.Shoes(0.330f, 0.030f, p => p.Over(Boot, Iron, p.Position.Y - 0.032f)),
        Collar(),
        Pack(),
        Thrower(),
    ];

    private BodyPiece Goggles() => new("Goggles",
    [
        On(HumanBone.Head, new SdfRing(
            Head.At(0f, 0.140f, -0.008f),
            new Vector2(0.078f, 0.094f) * Head.Size,
            new Vector2(0.005f, 0.013f) * Head.Size,
            Maths.Euler(-14f, 0f, 0f))),
        On(HumanBone.Head, new SdfCapsule(Head.At(0.030f, 0.146f, 0.066f), Head.At(0.034f, 0.160f, 0.098f), 0.023f * Head.Size))
            with { IsMirrored = true },
        Cut(HumanBone.Head, new SdfCapsule(Head.At(0.034f, 0.166f, 0.116f), Head.At(0.036f, 0.172f, 0.130f), 0.017f * Head.Size))
            with { IsMirrored = true },
    ])
    {
        Paint = p =>
        {
            var at = Head.Local(p.Position);
            var lens = (new Vector3(MathF.Abs(at.X), at.Y, at.Z) - new Vector3(0.0345f, 0.163f, 0.108f)).Length() - 0.0165f;
            return p.Over(p.Over(Boot, Mustard, 0.082f - at.Z), Glow, lens);
        },
        VoxelSize = 0.006f,
        Triangles = 300,
    };

    private Color Coat(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var side = MathF.Abs(at.X);
        var fore = Along(RightLowerArm, RightHand, point.Position);
        var color = side < 0.25f && at.Z > 0f ? Front(point, at, Plum) : Plum;
        if (side < 0.25f)
        {
            color = point.Over(color, Boot, MathF.Abs(side - 0.105f + MathF.Max(0f, 1.30f - at.Y) * 0.1f) - 0.013f);
            color = point.Over(color, Boot, at.Y - 1.025f);
        }

        color = point.Over(color, DarkPlum, (0.70f - fore) * 0.3f);
        return point.Cloth(color, 0.08f);
    }

    private static Color Front(PaintPoint point, Vector3 at, Color color)
    {
        color = point.Over(color, DarkPlum, MathF.Abs(at.X + 0.035f) - 0.0035f);
        var button = new Vector2(MathF.Abs(at.X) - 0.062f, (at.Y * 11f % 1f - 0.5f) / 11f).Length() - 0.008f;
        return point.Over(color, Mustard, button);
    }

    private Color Hem(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var color = point.Over(Plum, DarkPlum, at.Z > 0f ? MathF.Abs(at.X) - 0.006f - (1.0f - at.Y) * 0.05f : 1f);
        color = point.Over(color, Mustard, at.Y - 0.560f);
        color = point.Over(color, DarkPlum, MathF.Min(MathF.Abs(at.Y - 0.568f) - 0.005f, at.Y - 0.523f));
        return point.Cloth(color, 0.1f);
    }

    private BodyPiece Collar() => new("Collar",
    [
        new SdfVolume(
            Anatomy.Loft(
                Anatomy.At(Neck, 0f, -0.030f, 0f), Anatomy.At(Neck, 0f, 0.085f, 0.012f), 0f, new(0f, 0.092f, 0.092f), new(1f, 0.112f, 0.108f)),
            Chest,
            Neck),
        Keep(new SdfBox(Anatomy.At(Neck, 0f, -0.060f, 0f), new Vector3(0.3f, 0.14f, 0.3f), 0.005f, Maths.Euler(10f, 0f, 0f))),
        Cut(
            Chest,
            Anatomy.Loft(
                Anatomy.At(Neck, 0f, 0.000f, 0f), Anatomy.At(Neck, 0f, 0.12f, 0.012f), 0f, new(0f, 0.074f, 0.074f), new(1f, 0.102f, 0.098f))),
        Cut(Chest, new SdfBox(Anatomy.At(Neck, 0f, 0.06f, 0.12f), new Vector3(0.05f, 0.05f, 0.06f), 0.004f, Maths.Euler(0f, 0f, 45f))),
    ])
    {
        Paint = p => p.Cloth(Plum),
        VoxelSize = 0.008f,
        Triangles = 260,
    };

    private BodyPiece Pack() => new("Pack",
    [
        On(Chest, new SdfBox(Anatomy.At(Chest, 0f, 0.02f, -0.165f), new Vector3(0.085f, 0.120f, 0.035f), 0.015f)),
        On(Chest, new SdfCapsule(Anatomy.At(Chest, 0.048f, -0.075f, -0.215f), Anatomy.At(Chest, 0.048f, 0.135f, -0.215f), 0.042f))
            with { IsMirrored = true },
    ])
    {
        Paint = p =>
        {
            var at = p.Position - Skeleton[Chest];
            var color = p.Over(Iron, Glow, MathF.Max(MathF.Abs(at.Y - 0.03f * Anatomy.Scale) - 0.035f, at.Z + 0.205f * Anatomy.Scale));
            return p.Over(color, Mustard, 0.135f * Anatomy.Scale - at.Y);
        },
        VoxelSize = 0.009f,
        Triangles = 360,
    };

    private BodyPiece Thrower()
    {
        var (elbow, wrist) = (Skeleton[RightLowerArm], Skeleton[RightHand]);
        var way = Vector3.Normalize(wrist - elbow);
        var back = Vector3.Normalize(Vector3.Cross(Vector3.UnitZ, way));
        Vector3 Place(float along, float off, float z = 0f) => Vector3.Lerp(elbow, wrist, along) + back * off + new Vector3(0f, 0f, z);
        return new BodyPiece("Thrower",
        [
            On(
                RightLowerArm,
                new SdfLoft(
                    Place(0.18f, 0.052f),
                    Place(0.92f, 0.060f),
                    [new CrossSection(0f, 0.034f, 0.046f), new CrossSection(1f, 0.030f, 0.036f)]) { HasFlatStart = true, HasFlatEnd = true }),
            On(RightLowerArm, new SdfCapsule(Place(0.9f, 0.062f), Place(1.42f, 0.066f), 0.017f)),
            On(RightLowerArm, new SdfCapsule(Place(1.30f, 0.065f), Place(1.44f, 0.066f), 0.025f)),
            On(RightLowerArm, new SdfCapsule(Place(1.02f, 0.062f, -0.115f), Place(1.12f, 0.064f, 0f), 0.010f, 0.013f)),
            On(RightLowerArm, new SdfCapsule(Place(1.02f, 0.062f, 0.115f), Place(1.12f, 0.064f, 0f), 0.010f, 0.013f)),
            On(
                RightLowerArm,
                new SdfLoft(
                    Place(0.45f, 0f),
                    Place(0.68f, 0f),
                    [new CrossSection(0f, 0.058f, 0.058f), new CrossSection(1f, 0.052f, 0.052f)]) { HasFlatStart = true, HasFlatEnd = true }),
        ])
        {
            Paint = p =>
            {
                var along = Vector3.Dot(p.Position - elbow, way) / Vector3.Distance(elbow, wrist);
                var color = p.Over(Iron, Mustard, MathF.Abs(along - 0.80f) * 0.28f - 0.010f);
                return p.Over(color, Glow, MathF.Abs(along - 1.30f) * 0.28f - 0.010f);
            },
            VoxelSize = 0.0085f,
            Triangles = 420,
        };
    }
}
