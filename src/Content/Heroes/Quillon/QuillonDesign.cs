using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Heroes.Quillon;

/// <summary>A track runner in lime and graphite with an open helmet and sparking gloves.</summary>
internal sealed class QuillonDesign : CharacterDesign
{
    private static readonly Color Coal = Color.Hex(0x1D2028);
    private static readonly Color Chalk = Color.Hex(0xF0F2EA);
    private static readonly Color Skin = Color.Hex(0x80513A);

    private readonly HeadBuilder _face;

    public QuillonDesign() : this(Color.Hex(0xB4E22E), Color.Hex(0x30353F))
    {
    }

    public QuillonDesign(Color bright, Color dark) : base(
        new HumanProportions { Height = 1.84f, Head = 1.12f, Hands = 1.15f, Feet = 1.12f, Legs = 1.05f, Shoulders = 1.04f },
        new HumanBuild { Waist = 0.88f, Hips = 0.94f, Neck = 0.92f, Thighs = 1.05f, Calves = 1.06f, UpperArms = 0.98f, Chest = 0.97f })
    {
        (Lime, Graphite) = (bright, dark);
        _face = new HeadBuilder(Anatomy, Head, new Face
        {
            Skin = Skin,
            Lips = Color.Hex(0x8A4F44),
            Eyes = Color.Hex(0x5A3A22),
            Brows = Color.Hex(0x1C1414),
            Scalp = Color.Hex(0x1E1716),
            Jaw = 0.94f,
            Nose = 1.08f,
            LipFullness = 1.35f,
            Smile = 0.8f,
            Frown = 0.45f,
        });
    }

    private Color Lime { get; }

    private Color Graphite { get; }

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        _face.Make(),
        Helmet(),
        Clothes.Top(0.002f, 0f, 0.9f, 0.950f, Singlet),
        Clothes.Trousers(0.006f, 0f, 0.96f, 1.03f, Tights),
        Clothes.Hands(0.0025f, Gloves),
        Cuffs(),
        Clothes.Shoes(0.125f, 0.024f, Shoes),
    ];

    private BodyPiece Helmet()
    {
        var size = Head.Size;
        return new BodyPiece("Helmet",
        [
            On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.118f, -0.012f), new Vector3(0.093f, 0.099f, 0.113f) * size)),
            On(HumanBone.Head, new SdfLoft(Head.At(0f, 0.160f, -0.010f), Head.At(0f, 0.118f, -0.165f),
            [
                new CrossSection(0f, 0.070f * size, 0.045f * size),
                new CrossSection(0.6f, 0.050f * size, 0.036f * size),
                new CrossSection(1f, 0.014f * size, 0.012f * size),
            ], Vector3.UnitY), 0.03f),
            Keep(new SdfBox(Head.At(0f, 0.302f, -0.035f), new Vector3(0.3f, 0.2f, 0.3f) * size, 0.004f, Maths.Euler(-24f, 0f, 0f))),
            On(
                HumanBone.Head,
                new SdfBox(Head.At(0.083f, 0.072f, 0.000f), new Vector3(0.010f, 0.040f, 0.030f) * size, 0.008f, Maths.Euler(-10f, 0f, 0f)),
                0.01f) with { IsMirrored = true },
            On(HumanBone.Head, new SdfCapsule(Head.At(0.079f, 0.046f, 0.010f), Head.At(0.030f, -0.030f, 0.048f), 0.0055f * size))
                with { IsMirrored = true },
            On(HumanBone.Head, new SdfCapsule(Head.At(0.030f, -0.030f, 0.048f), Head.At(0f, -0.037f, 0.056f), 0.0055f * size))
                with { IsMirrored = true },
        ])
        {
            Paint = Shell,
            Displacement = p => Vent(Head.Local(p)) < 0f ? 0.004f : 0f,
            VoxelSize = 0.0062f * size,
            NormalSmoothing = 0.009f,
            Triangles = 620,
        };
    }

    /// <summary>Long slots on both sides of the middle.</summary>
    private static float Vent(Vector3 at) => at.Y < 0.135f ? 1f
        : MathF.Max(MathF.Abs(MathF.Abs(at.X) - 0.034f - at.Z * 0.10f) - 0.0075f, MathF.Abs(at.Z + 0.020f) - 0.062f);

    private Color Shell(PaintPoint point)
    {
        var at = Head.Local(point.Position);
        if (at.Y < 0.05f && at.Z > -0.03f)
        {
            return Coal;
        }

        var color = point.Over(Lime, Graphite, MathF.Abs(at.X) - 0.010f);
        color = point.Over(color, Graphite, at.Y - 0.098f - MathF.Max(0f, at.Z) * 0.5f);
        color = point.Over(color, Chalk, MathF.Abs(at.Y - 0.100f - MathF.Max(0f, at.Z) * 0.5f) - 0.0022f);
        return point.Over(color, Coal, Vent(at));
    }

    private Color Singlet(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var side = MathF.Abs(at.X);
        var collar = Anatomy[Neck].Y / Anatomy.Scale;
        var armhole = 0.150f + MathF.Max(0f, collar - 0.10f - at.Y) * 0.35f - MathF.Max(0f, at.Y - collar + 0.10f) * 0.55f - side;
        var neckline = MathF.Sqrt(side * side * 1.3f + (at.Y - collar) * (at.Y - collar)) - (at.Z > 0f ? 0.095f : 0.066f);
        var cloth = MathF.Max(-armhole, -neckline);
        var color = point.Over(Lime, Graphite, 0.100f + (at.Y - 1.15f) * 0.12f - side);
        color = point.Over(color, Chalk, MathF.Abs(0.100f + (at.Y - 1.15f) * 0.12f - side) - 0.0025f);
        if (at.Z > 0f)
        {
            color = Number(point, color, new Vector2(at.X, at.Y - 1.295f));
        }

        color = point.Over(color, Graphite, MathF.Abs(cloth) - 0.007f);
        var skin = Skin * (1f + 0.05f * Pattern.Noise(at * 14f));
        return point.Over(skin, color, cloth);
    }

    /// <summary>The runner's bib with a 7 on it.</summary>
    private static Color Number(PaintPoint point, Color color, Vector2 at)
    {
        var bib = MathF.Max(MathF.Abs(at.X) - 0.058f, MathF.Abs(at.Y) - 0.046f);
        color = point.Over(color, Chalk, bib);

        // The right hand is at +x, so a reader who faces the runner sees x run to the left.
        var top = Pattern.Stroke(at, new Vector2(0.022f, 0.026f), new Vector2(-0.022f, 0.026f), 0.0062f, 0.0062f);
        var stem = Pattern.Stroke(at, new Vector2(-0.022f, 0.026f), new Vector2(0.006f, -0.029f), 0.0062f, 0.0062f);
        return point.Over(color, Coal, MathF.Min(top, stem));
    }

    private Color Tights(PaintPoint point)
    {
        var at = point.Position;
        var shin = Along(RightLowerLeg, RightFoot, at);
        // Two lanes of a track run down each leg.
        var color = point.Over(Graphite, Lime, SideStripe(at, 0.004f, 0.026f));
        color = point.Over(color, Chalk, SideStripe(at, -0.020f, 0.007f));
        var knee = at.Y - Skeleton[RightLowerLeg].Y - MathF.Abs(MathF.Abs(at.X) - Skeleton[RightLowerLeg].X) * 0.7f;
        color = at.Z > 0f ? point.Over(color, Lime, MathF.Min(MathF.Abs(knee - 0.055f), MathF.Abs(knee - 0.025f)) - 0.007f) : color;
        color = point.Over(color, Lime, 1.012f * Anatomy.Scale - at.Y);
        return point.Over(color, Lime, MathF.Abs(shin - 0.78f) * 0.4f - 0.006f);
    }

    private Color Gloves(PaintPoint point)
    {
        var along = Vector3.Dot(
            point.Position - Skeleton[RightFingers], Vector3.Normalize(Skeleton[RightFingersTip] - Skeleton[RightFingers]));
        var color = point.Over(Graphite, Lime, MathF.Abs(along - 0.004f) - 0.008f);
        return point.Over(color, Chalk, 0.060f * Anatomy.Scale - along);
    }

    /// <summary>Wide cuffs with contacts between which the sparks jump.</summary>
    private BodyPiece Cuffs()
    {
        var (elbow, wrist) = (Skeleton[RightLowerArm], Skeleton[RightHand]);
        var way = Vector3.Normalize(wrist - elbow);
        var back = Vector3.Normalize(Vector3.Cross(Vector3.UnitZ, way));
        var contacts = Enumerable.Range(0, 3).Select(i => On(RightLowerArm, new SdfCapsule(
            Vector3.Lerp(elbow, wrist, 0.62f + i * 0.14f) + back * 0.040f,
            Vector3.Lerp(elbow, wrist, 0.64f + i * 0.14f) + back * 0.066f,
            0.010f,
            0.007f)));
        return new BodyPiece("Cuffs",
        [
            On(RightLowerArm, new SdfLoft(Vector3.Lerp(elbow, wrist, 0.50f), Vector3.Lerp(elbow, wrist, 1.02f),
            [
                new CrossSection(0f, 0.058f, 0.060f),
                new CrossSection(0.12f, 0.055f, 0.057f),
                new CrossSection(0.8f, 0.041f, 0.045f),
                new CrossSection(1f, 0.044f, 0.047f),
            ]) { HasFlatStart = true, HasFlatEnd = true }),
            .. contacts,
        ])
        {
            Paint = point =>
            {
                var along = Along(RightLowerArm, RightHand, point.Position);
                var off = Vector3.Dot(point.Position - elbow, back);
                var color = point.Over(Graphite, Lime, (0.56f - along) * -0.28f);
                color = point.Over(color, Graphite, (0.58f - along) * 0.28f);
                return point.Over(color, Color.Hex(0xE9FF8A), 0.056f - off);
            },
            VoxelSize = 0.0065f,
            Triangles = 230,
            IsMirrored = true,
        };
    }

    private Color Shoes(PaintPoint point)
    {
        var at = point.Position - Skeleton[RightFoot];
        var height = point.Position.Y;
        var color = point.Over(Lime, Graphite, MathF.Abs(at.Z - 0.035f - height * 0.5f) - 0.012f);
        color = point.Over(color, Graphite, 0.100f - height);
        color = point.Over(color, Chalk, height - 0.027f);
        return point.Over(color, Coal, height - 0.009f);
    }
}
