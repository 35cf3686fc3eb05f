using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Enemies.Crusher;

/// <summary>A heavy: a barrel of a man with scrap plates on one shoulder and iron fists.</summary>
internal sealed class CrusherDesign : CharacterDesign
{
    private static readonly Color Steel = Color.Hex(0x7C858C);
    private static readonly Color DarkSteel = Color.Hex(0x464C54);
    private static readonly Color Hazard = Color.Hex(0xD99A2B);
    private static readonly Color Olive = Color.Hex(0x565B3C);
    private static readonly Color Leather = Color.Hex(0x5A3C2A);
    private static readonly Color Shirt = Color.Hex(0xB9B09C);
    private static readonly Color Skin = Color.Hex(0xC98A68);

    private readonly HeadBuilder _face;
    private readonly Folds _folds;

    public CrusherDesign() : base(
        new HumanProportions
        {
            Height = 2.15f, Head = 0.98f, Hands = 1.45f, Feet = 1.2f, Shoulders = 1.5f,
            Hips = 1.15f, Arms = 1.15f, Legs = 0.86f, Torso = 1.06f, Neck = 0.6f,
        },
        new HumanBuild
        {
            Chest = 1.02f, Waist = 1.45f, Belly = 0.055f, Hips = 1.02f, Neck = 1.35f,
            Shoulders = 1.15f, UpperArms = 1.5f, Forearms = 1.7f, Thighs = 1.16f, Calves = 1.2f,
        })
    {
        _face = new HeadBuilder(Anatomy, Head, new Face
        {
            Skin = Skin,
            Eyes = Color.Hex(0x5E5A3C),
            Brows = Color.Hex(0x40281C),
            Stubble = Color.Hex(0x7E5C4A, 0.6f),
            Jaw = 1.24f,
            Chin = 1.25f,
            Nose = 1.3f,
            Smile = -0.6f,
            Frown = 1.3f,
            BrowWeight = 1.7f,
            EyeSize = 0.88f,
        });
        _folds = new Folds(Anatomy).Gather(RightLowerLeg, RightFoot, 0.02f, 0.14f, 0.006f, 0.06f);
    }

    public override IEnumerable<(string Name, BodyPiece Piece)> Gear() => [("Cocoon", Clothes.Cocoon())];

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        _face.Make(),
        Beard(),
        Clothes.Top(0.004f, 0f, 0.98f, BeltLine, Upper),
        Clothes.Trousers(0.008f, 0.014f, 0.80f, BeltLine + 0.03f, Trousers, _folds),
        Clothes.Belt(0.020f, BeltLine - 0.02f, BeltLine + 0.045f, Belt),
        Clothes.Hands(0.005f, _ => Leather, areFingersApart: false),
        Clothes.Shoes(0.240f, 0.040f, Boots, 1.35f),
        Plates(),
        Fists(),
    ];

    private float BeltLine => Skeleton[Hips].Y / Anatomy.Scale + 0.01f;

    private Color Belt(PaintPoint point)
    {
        var at = point.Position;
        var buckle = MathF.Max(MathF.Abs(at.X) - 0.065f, 0.1f - at.Z);
        var color = point.Over(Leather, Steel, buckle);
        return point.Over(color, Hazard, MathF.Max(buckle + 0.02f, MathF.Abs(at.X) - 0.012f));
    }

    private BodyPiece Beard() => new("Beard",
    [
        On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.000f, 0.040f), new Vector3(0.074f, 0.050f, 0.060f) * Head.Size), 0.02f),
        On(
            HumanBone.Head,
            new SdfCapsule(Head.At(0f, -0.012f, 0.078f), Head.At(0f, -0.070f, 0.085f), 0.030f * Head.Size, 0.010f * Head.Size),
            0.02f),
        Cut(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.034f, 0.100f), new Vector3(0.032f, 0.022f, 0.040f) * Head.Size), 0.008f),
    ])
    {
        Paint = p => Color.Hex(0x57321F) * (1f + 0.16f * Pattern.Noise(Head.Local(p.Position) * new Vector3(260f, 30f, 160f))),
        VoxelSize = 0.007f,
        Triangles = 260,
    };

    private Color Upper(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var side = MathF.Abs(at.X);
        var fore = Along(RightLowerArm, RightHand, point.Position);
        var collar = Anatomy[Neck].Y / Anatomy.Scale;
        var armhole = side - 0.165f - MathF.Max(0f, collar - 0.10f - at.Y) * 0.4f + MathF.Max(0f, at.Y - collar + 0.10f) * 0.6f;
        var neckline = (at.Z > 0f ? 0.115f : 0.075f) - MathF.Sqrt(side * side + (at.Y - collar) * (at.Y - collar));
        var cloth = MathF.Max(armhole, neckline);
        var shirt = point.Cloth(point.Over(Shirt, Shirt * 0.72f, MathF.Abs(cloth) - 0.006f), 0.12f);
        var skin = Skin * (1f + 0.05f * Pattern.Noise(at * 12f));

        // A ring of ink around the upper arm.
        var upper = Along(RightUpperArm, RightLowerArm, point.Position);
        if (side > 0.3f && at.X < 0f)
        {
            skin = point.Over(skin, Color.Hex(0x3E4A54), MathF.Min(MathF.Abs(upper - 0.55f), MathF.Abs(upper - 0.68f)) * 0.3f - 0.008f);
        }

        var color = point.Over(skin, shirt, cloth);
        return point.Over(color, Leather, (0.60f - fore) * 0.3f);
    }

    private Color Trousers(PaintPoint point) => _folds.Shaded(point, point.Cloth(Olive, 0.12f));

    private Color Boots(PaintPoint point)
    {
        var at = point.Position - Skeleton[RightFoot];
        var color = point.Over(Leather * 0.8f, DarkSteel, 0.098f * Anatomy.Scale - at.Z);
        return point.Over(color, Color.Hex(0x2A2624), point.Position.Y - 0.044f);
    }

    /// <summary>Welded scrap on the right shoulder, held by a strap across the chest.</summary>
    private BodyPiece Plates()
    {
        var shoulder = Skeleton[RightUpperArm];
        return new BodyPiece("Plates",
        [
            Plate(new SdfEllipsoid(shoulder + new Vector3(0.010f, 0.010f, 0f), new Vector3(0.142f, 0.134f, 0.150f), Maths.Euler(0f, 0f, -35f))),
            Keep(new SdfBox(shoulder + new Vector3(0.07f, 0.13f, 0f), new Vector3(0.18f, 0.15f, 0.2f), 0.01f, Maths.Euler(0f, 0f, -35f))),
            Plate(new SdfCapsule(shoulder + new Vector3(-0.02f, 0.110f, 0f), shoulder + new Vector3(-0.045f, 0.205f, 0f), 0.030f, 0.005f)),
            Plate(new SdfCapsule(shoulder + new Vector3(0.07f, 0.085f, 0f), shoulder + new Vector3(0.125f, 0.165f, 0f), 0.030f, 0.005f)),
        ])
        {
            Paint = p =>
            {
                var off = p.Position - shoulder;
                var stripes = MathF.Abs((off.Z + off.Y * 0.6f) * 14f % 1f) < 0.5f ? Hazard : DarkSteel;
                var color = p.Over(Steel * (1f + 0.12f * Pattern.Noise(p.Position * 30f)), stripes, off.Y + off.X * 0.75f - 0.045f);
                return p.Over(color, Steel, 0.155f - off.Y);
            },
            VoxelSize = 0.011f,
            Triangles = 420,
        };
    }

    private static SdfVolume Plate(SdfShape shape) => new(shape, RightShoulder, RightUpperArm) { Blend = 0.006f };

    /// <summary>Iron blocks strapped over the knuckles.</summary>
    private BodyPiece Fists()
    {
        var (hand, fingers) = (Skeleton[RightHand], Skeleton[RightFingers]);
        var way = Vector3.Normalize(fingers - hand);
        var back = Vector3.Normalize(Vector3.Cross(Vector3.UnitZ, way));
        var turn = Maths.Euler(0f, 0f, MathF.Atan2(way.Y, way.X) * Maths.RadiansToDegrees);
        return new BodyPiece("Fists",
        [
            On(RightHand, new SdfBox(Vector3.Lerp(hand, fingers, 0.85f) + back * 0.035f, new Vector3(0.045f, 0.022f, 0.075f), 0.008f, turn)),
            On(RightHand, new SdfLoft(Vector3.Lerp(Skeleton[RightLowerArm], hand, 0.72f), Vector3.Lerp(hand, fingers, 0.1f),
                [new CrossSection(0f, 0.078f, 0.082f), new CrossSection(1f, 0.060f, 0.066f)]) { HasFlatStart = true, HasFlatEnd = true }),
        ])
        {
            Paint = p => p.Over(Steel, Hazard, MathF.Abs(Along(RightLowerArm, RightHand, p.Position) - 0.80f) * 0.3f - 0.010f),
            VoxelSize = 0.009f,
            Triangles = 170,
            IsMirrored = true,
        };
    }
}
