using System.Numerics;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Characters.Pedestrians;

/// <summary>A pedestrian: one of a few meshes with random colours.</summary>
internal sealed class PedestrianDesign : CharacterDesign
{
    /// <summary>How many different shapes there are.</summary>
    public const int Shapes = 8;

    private static readonly Color[] Skins =
        [Color.Hex(0xF0C8A8), Color.Hex(0xDCA680), Color.Hex(0xC08458), Color.Hex(0x9A6440), Color.Hex(0x74482E), Color.Hex(0x54342A)];

    private static readonly Color[] DarkHairs = [Color.Hex(0x1E1A1C), Color.Hex(0x2C201C), Color.Hex(0x3A2820), Color.Hex(0x8E8A88)];

    private static readonly Color[] Hairs =
    [
        .. DarkHairs, Color.Hex(0x5E3E28), Color.Hex(0x94693C), Color.Hex(0xC29A5A), Color.Hex(0x8A3E24),
    ];

    private static readonly Color[] Tops =
    [
        Color.Hex(0x6E8296), Color.Hex(0x9C5A4C), Color.Hex(0xC7B08A), Color.Hex(0x5C6E58), Color.Hex(0x8A7A9A), Color.Hex(0xD8D2C4),
        Color.Hex(0x3E5468), Color.Hex(0xB0884A), Color.Hex(0x7C4A5C), Color.Hex(0x4E8084), Color.Hex(0x565660), Color.Hex(0xB8747C),
    ];

    private static readonly Color[] Bottoms =
        [Color.Hex(0x3E4C66), Color.Hex(0x2E3038), Color.Hex(0x6A5C4C), Color.Hex(0x8A8474), Color.Hex(0x4A4A52), Color.Hex(0x59647A)];

    private static readonly Color[] Leathers = [Color.Hex(0x2A2526), Color.Hex(0x5A3C2A), Color.Hex(0xD6D0C4), Color.Hex(0x8A5A38)];

    private readonly Form _form;
    private readonly Color _skin, _hair, _top, _shirt, _bottom, _leather, _accent;
    private readonly bool _isStriped;
    private readonly HeadBuilder _face;

    public PedestrianDesign(int shape, int paint) : this(Form.Of(shape), new Random(paint * 7919 + 17))
    {
    }

    private PedestrianDesign(Form form, Random random) : base(form.Proportions, form.Build)
    {
        _form = form;
        Color Any(Color[] colors) => colors[random.Next(colors.Length)] * (0.92f + random.NextSingle() * 0.16f);
        var skin = random.Next(Skins.Length);
        _skin = Skins[skin];
        _hair = Any(skin < 2 ? Hairs : DarkHairs);
        (_top, _shirt, _bottom, _leather, _accent) = (Any(Tops), Any(Tops), Any(Bottoms), Any(Leathers), Any(Tops));
        _isStriped = random.Next(4) == 0;
        _face = new HeadBuilder(Anatomy, Head, form.Face with
        {
            Skin = _skin,
            Lips = form.IsWoman ? Color.Lerp(_skin, Color.Hex(0xB03A44), 0.6f) : Color.Lerp(_skin, Color.Hex(0x8A4038), 0.35f),
            Eyes = random.Next(3) == 0 ? Color.Hex(0x4E7A96) : Color.Hex(0x5A3E28),
            Brows = _hair * 0.8f,
            Scalp = _hair * 0.9f,
            Stubble = !form.IsWoman && random.Next(2) == 0 ? Color.Lerp(_skin, _hair, 0.55f).WithAlpha(0.8f) : Color.Clear,
            Smile = random.NextSingle() * 1.2f - 0.4f,
        });
    }

    private float Waist => Skeleton[Hips].Y / Anatomy.Scale;

    public override IEnumerable<BodyPiece> Pieces()
    {
        yield return _face.Make();
        yield return Hair();
        yield return Clothes.Top(_form.TopEase, _form.TopEase * 0.6f, 0.96f, Waist - (_form.IsLongTop ? 0.09f : 0.03f), Top);
        if (_form.SkirtEnd > 0f)
        {
            yield return Clothes.Skirt(_form.TopEase * 0.5f, _form.Flare, Waist + 0.02f, _form.SkirtEnd, p => p.Cloth(_bottom, 0.12f));
            yield return Clothes.Trousers(
                0f, 0f, 0.93f, Waist - 0.15f, p => Color.Lerp(_skin, _bottom * 0.6f, _form.IsLongTop ? 0.85f : 0f));
        }
        else
        {
            yield return Clothes.Trousers(0.006f, _form.Looseness, 0.93f, Waist + (_form.IsLongTop ? -0.07f : -0.01f), Trousers);
        }

        yield return Clothes.Hands(0f, _ => _skin, areFingersApart: false);
        yield return Clothes.Shoes(
            _form.Shaft, 0.024f, p => p.Over(_leather, _leather * (_leather.R > 0.5f ? 0.7f : 1.8f), p.Position.Y - 0.026f));
        if (_form.HasBag)
        {
            yield return Bag();
        }
    }

    private BodyPiece Hair()
    {
        var hair = new Hair(Head);
        var size = Head.Size;
        IEnumerable<SdfVolume> volumes = _form.Hair switch
        {
            HairCut.Short =>
            [
                .. hair.Cap(0.009f),
                .. hair.Lock(new(-0.020f, 0.176f, 0.056f), new(0.010f, 0.206f, 0.050f), new(0.050f, 0.180f, 0.020f), 0.034f, 0.014f),
            ],
            HairCut.Long =>
            [
                .. hair.Cap(0.013f, 0.156f, -0.040f),
                On(
                    HumanBone.Head,
                    new SdfLoft(
                        Head.At(0f, 0.090f, -0.052f),
                        Head.At(0f, -0.070f, -0.070f),
                        [
                            new CrossSection(0f, 0.084f * size, 0.056f * size),
                            new CrossSection(0.6f, 0.080f * size, 0.044f * size),
                            new CrossSection(1f, 0.050f * size, 0.022f * size),
                        ]),
                    0.02f),
            ],
            HairCut.Bun =>
            [
                .. hair.Cap(0.007f), On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.180f, -0.098f), new Vector3(0.040f, 0.036f, 0.036f) * size)),
            ],
            _ =>
            [
                On(HumanBone.Head, new SdfEllipsoid(Head.At(0f, 0.130f, -0.012f), new Vector3(0.088f, 0.086f, 0.102f) * size)),
                Keep(new SdfBox(Head.At(0f, 0.322f, -0.02f), new Vector3(0.3f, 0.2f, 0.3f) * size, 0.004f, Maths.Euler(-8f, 0f, 0f))),
                On(HumanBone.Head, new SdfEllipsoid(
                    Head.At(0f, 0.130f, 0.085f), new Vector3(0.066f, 0.009f, 0.062f) * size, Maths.Euler(8f, 0f, 0f))),
            ],
        };
        return hair.Make(volumes, _hair, 420) with
        {
            Paint = _form.Hair == HairCut.Cap ? p => p.Cloth(_accent) : hair.Make([], _hair).Paint,
        };
    }

    private Color Top(PaintPoint point)
    {
        var at = point.Position / Anatomy.Scale;
        var side = MathF.Abs(at.X);
        var neck = Skeleton[Neck].Y / Anatomy.Scale;
        var color = _isStriped ? point.Over(_top, _shirt, MathF.Abs(at.Y * 18f % 1f - 0.5f) / 18f - 0.012f) : _top;
        if (side < 0.22f && at.Z > 0f && _form.IsOpen)
        {
            var opening = side - 0.022f - MathF.Max(0f, at.Y - neck + 0.26f) * 0.16f;
            color = point.Over(color, _shirt, opening);
            color = point.Over(color, _top * 0.72f, MathF.Abs(opening) - 0.004f);
        }
        else if (side < 0.12f)
        {
            color = point.Over(color, _skin, MathF.Sqrt(side * side + (at.Y - neck) * (at.Y - neck)) - (at.Z > 0f ? 0.078f : 0.058f));
        }

        color = point.Cloth(color, 0.1f);
        var sleeve = (Along(RightLowerArm, RightHand, point.Position) - _form.Sleeves) * 0.3f;
        return side < 0.22f || _form.Sleeves > 0.9f ? color : point.Over(point.Over(color, _top * 0.72f, -sleeve - 0.008f), _skin, -sleeve);
    }

    private Color Trousers(PaintPoint point) =>
        point.Cloth(point.Over(_bottom, _bottom * 0.72f, SideStripe(point.Position, 0f, 0.005f)), 0.12f);

    private BodyPiece Bag()
    {
        var middle = new Vector3(-Skeleton[RightUpperLeg].X / Anatomy.Scale - 0.115f, Waist - 0.03f, -0.03f);
        return new BodyPiece("Bag",
        [
            .. Anatomy.Torso(_form.TopEase + 0.012f),
            Keep(new SdfBox(
                Anatomy.At(Chest, 0f, -0.02f, 0f), new Vector3(0.6f, 0.013f, 0.6f) * Anatomy.Scale, 0.004f, Maths.Euler(0f, 0f, 52f))),
            On(Hips, new SdfBox(middle * Anatomy.Scale, new Vector3(0.042f, 0.085f, 0.115f) * Anatomy.Scale, 0.012f)),
        ])
        {
            Paint = p => p.Over(_leather, _leather * 0.7f, MathF.Abs(p.Position.Y / Anatomy.Scale - middle.Y - 0.02f) - 0.004f),
            VoxelSize = 0.011f,
            Triangles = 190,
            LodCount = 2,
        };
    }

    private enum HairCut
    {
        Short,
        Long,
        Bun,
        Cap,
    }

    /// <summary>The randomized parameters of one mesh.</summary>
    private sealed record Form(HumanProportions Proportions, HumanBuild Build, Face Face, bool IsWoman, HairCut Hair)
    {
        public float TopEase { get; init; }

        public float Sleeves { get; init; } = 0.95f;

        public float Looseness { get; init; }

        public float SkirtEnd { get; init; }

        public float Flare { get; init; }

        public float Shaft { get; init; }

        public bool IsLongTop { get; init; }

        public bool IsOpen { get; init; }

        public bool HasBag { get; init; }

        public static Form Of(int shape)
        {
            var random = new Random(shape * 104729 + 5);
            float Between(float from, float to) => from + (to - from) * random.NextSingle();
            var isWoman = shape % 2 == 1;
            var weight = Between(0.9f, 1.25f);
            var (shoulders, waist, hips) = isWoman ? (0.88f, 0.84f, 1.04f) : (1.02f, 1f, 0.98f);
            return new Form(
                new HumanProportions
                {
                    Height = isWoman ? Between(1.58f, 1.74f) : Between(1.70f, 1.90f),
                    Head = Between(1.06f, 1.12f), Shoulders = shoulders, Legs = Between(0.96f, 1.05f),
                },
                new HumanBuild
                {
                    Chest = 0.96f * MathF.Sqrt(weight),
                    Waist = waist * weight,
                    Belly = MathF.Max(0f, weight - 1.08f) * 0.25f,
                    Hips = hips * MathF.Sqrt(weight),
                    Neck = isWoman ? 0.78f : 0.96f,
                    Shoulders = isWoman ? 0.88f : 1f,
                    UpperArms = (isWoman ? 0.82f : 0.98f) * MathF.Sqrt(weight),
                    Forearms = isWoman ? 0.84f : 0.98f,
                    Thighs = MathF.Sqrt(weight),
                    Bust = isWoman ? 0.022f : 0f,
                },
                new Face
                {
                    Jaw = isWoman ? Between(0.82f, 0.94f) : Between(0.96f, 1.14f),
                    Chin = isWoman ? 0.86f : 1.05f,
                    Nose = isWoman ? Between(0.84f, 1f) : Between(0.95f, 1.2f),
                    EyeSize = isWoman ? 1.1f : 1f,
                    Lashes = isWoman ? 1.6f : 1f,
                    LipFullness = isWoman ? 1.2f : 1f,
                    BrowWeight = isWoman ? 0.75f : 1.1f,
                },
                isWoman,
                isWoman ? (shape / 2 % 2 == 0 ? HairCut.Long : HairCut.Bun) : (shape / 2 % 2 == 0 ? HairCut.Short : HairCut.Cap))
            {
                TopEase = Between(0.006f, 0.016f),
                Sleeves = shape % 3 == 0 ? 0.95f : Between(0.3f, 0.95f),
                Looseness = Between(0.004f, 0.018f),
                SkirtEnd = shape is 1 or 7 ? Between(0.46f, 0.60f) : 0f,
                Flare = Between(0.01f, 0.06f),
                Shaft = Between(0.10f, 0.16f),
                IsLongTop = shape is 3 or 4,
                IsOpen = shape is 0 or 3 or 4 or 6,
                HasBag = shape is 2 or 5 or 6,
            };
        }
    }
}
