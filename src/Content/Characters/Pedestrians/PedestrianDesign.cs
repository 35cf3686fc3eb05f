using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.City.Planning;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Pedestrians;

/// <summary>A pedestrian: one of a few meshes, in office clothes in the business district and in bright ones across the canal.</summary>
internal sealed class PedestrianDesign : CharacterDesign
{
    /// <summary>How many different shapes there are.</summary>
    public const int Shapes = 8;

    private static readonly Color[] DarkHairs = [Color.Hex(0x1E1A1C), Color.Hex(0x2C201C), Color.Hex(0x3A2820), Color.Hex(0x8E8A88)];

    private static readonly Color[] Hairs =
    [
        .. DarkHairs, Color.Hex(0x5E3E28), Color.Hex(0x94693C), Color.Hex(0xC29A5A), Color.Hex(0x8A3E24),
    ];

    private static readonly Color[] Suits =
    [
        Color.Hex(0x3E66B0), Color.Hex(0xD8705C), Color.Hex(0x9FB6D8), Color.Hex(0xDDB05A), Color.Hex(0x1E9A8C), Color.Hex(0xA85478),
        Color.Hex(0x3A3F5C), Color.Hex(0x6FA2E0),
    ];

    private static readonly Color[] Shirts = [Color.Hex(0xF0EEE6), Color.Hex(0xC4D8EE), Color.Hex(0xEED2D0)];

    private static readonly Color[] Casuals =
    [
        Color.Hex(0xC4503E), Color.Hex(0xE0AE48), Color.Hex(0x4E9A78), Color.Hex(0xE6DCC4), Color.Hex(0xD47C48), Color.Hex(0x4E8CA8),
        Color.Hex(0xC8788C), Color.Hex(0x8A6CA8), Color.Hex(0x94A850),
    ];

    private static readonly Color[] Bottoms =
        [Color.Hex(0x3F5C9A), Color.Hex(0x3A3D52), Color.Hex(0x9A7450), Color.Hex(0xD8CBB0), Color.Hex(0x5E6078), Color.Hex(0x6C86B4)];

    private static readonly Color[] Leathers = [Color.Hex(0x2A2526), Color.Hex(0x5A3C2A), Color.Hex(0xD6D0C4), Color.Hex(0x8A5A38)];

    private readonly Form _form;
    private readonly Color _skin, _hair, _top, _shirt, _bottom, _leather, _accent;
    private readonly bool _isStriped;
    private readonly Face _face;

    public PedestrianDesign(int shape, int paint, District district)
        : this(Form.Of(shape), new Random(paint * 7919 + 17 + (int)district * 611), wearsSuit: district == District.Business)
    {
    }

    private PedestrianDesign(Form form, Random random, bool wearsSuit) : base(form.Proportions, form.Build)
    {
        _form = form;
        Color Any(Color[] colors) => colors[random.Next(colors.Length)] * (0.92f + random.NextSingle() * 0.16f);
        var skin = random.Next(SkinTones.All.Count);
        _skin = SkinTones.All[skin];
        _hair = Any(skin < 2 ? Hairs : DarkHairs);
        (_top, _shirt) = wearsSuit ? (Any(Suits), Any(Shirts)) : (Any(Casuals), Any(Casuals));
        _bottom = Any(Bottoms);
        _leather = Any(Leathers);
        _accent = Any(wearsSuit ? Suits : Casuals);
        _isStriped = !wearsSuit && random.Next(3) == 0;
        _face = form.Face with
        {
            Skin = _skin,
            Lipstick = form.IsWoman ? Color.Lerp(_skin, Color.Hex(0xB03A44), 0.6f) : Color.Clear,
            Brows = _hair * 0.8f,
            Scalp = _hair * 0.9f,
            Stubble = !form.IsWoman && random.Next(2) == 0 ? 0.7f : 0f,
            Smile = random.NextSingle() * 1.2f - 0.3f,
            Frown = random.NextSingle() * 0.5f - 0.3f,
        };
    }

    public static bool IsWoman(int shape) => shape % 2 == 1;

    public override IEnumerable<BodyPiece> Pieces()
    {
        yield return HeadWith(_face);
        yield return Piece("Hair", 380, [.. Haircut().Colored(_form.Hair == HairCut.Cap ? _accent : _hair)]);
        yield return Clothes.Top(_form.TopEase, _form.SkirtEnd < 0f ? 0.145f : _form.IsLongTop ? -0.07f : 0.02f, Top);
        if (_form.SkirtEnd < 0f)
        {
            yield return Clothes.CoatSkirt(_form.SkirtEnd, _form.Flare, 0f, _ => _bottom, _bottom * 0.5f) with { Triangles = 400 };
        }

        yield return Clothes.Trousers(_form.SkirtEnd < 0f ? 0f : _form.Looseness, 0.93f, Legs, 0.04f);
        yield return Clothes.Hands(_skin);
        yield return Clothes.Boots(_form.Shaft, 0.048f, _leather, _leather * (_leather.R > 0.5f ? 0.7f : 1.8f));
        if (_form.HasBag)
        {
            yield return Piece("Backpack", 120,
                [Torso.Box(new(0f, -0.24f, -0.17f), new(0.12f, 0.16f, 0.07f), rounding: 0.04f).Colored(_accent)]);
        }
    }

    private IEnumerable<SdfVolume> Haircut() => _form.Hair switch
    {
        HairCut.Short =>
            [.. Hair.Cap(0.009f), .. Hair.Lock(new(-0.03f, 0.17f, 0.05f), new(0.01f, 0.19f, 0.055f), new(0.075f, 0.17f, 0.04f), 0.03f)],
        HairCut.Long =>
            [.. Hair.Cap(0.013f, 0.156f), Head.Cone(new(0f, 0.11f, -0.045f), new(0f, -0.07f, -0.06f), 0.088f, 0.10f, 0.62f).Smooth(0.02f)],
        HairCut.Bun => [.. Hair.Cap(0.007f), Head.Sphere(new(0f, 0.19f, -0.098f), 0.044f)],
        _ => [.. Hair.Dome(0.008f), Head.Ellipsoid(new(0f, 0.134f, 0.09f), new(0.066f, 0.011f, 0.066f))],
    };

    /// <summary>Thighs have the colour of the skirt over them, as they push through it in a run.</summary>
    private Color Legs(PaintPoint point) => Pelvis.Local(point.Position).Y < _form.SkirtEnd * 0.7f && _form.SkirtEnd < 0f ? _skin : _bottom;

    private Color Top(PaintPoint point)
    {
        var color = _isStriped ? point.Over(_top, _shirt, Pattern.Stripes(point.Position.Y, 0.07f, 0.03f)) : _top;
        color = _form.IsOpen ? point.Inked(color, _shirt, Neckline(point, 0.8f, 0.07f)) : point.Inked(color, _skin,
            Neckline(point, 0.11f, 0.07f));
        return point.Inked(color, _skin, MathF.Max(Sleeve(point), Wrist.Folded(point).Position.Y - (0.95f - _form.Sleeves) * 0.5f));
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
            var isWoman = PedestrianDesign.IsWoman(shape);
            var weight = Between(0.9f, 1.25f);
            var (shoulders, waist, hips) = isWoman ? (0.88f, 0.84f, 1.04f) : (1.02f, 1f, 0.98f);
            return new Form(
                new HumanProportions
                {
                    Height = isWoman ? Between(1.58f, 1.74f) : Between(1.70f, 1.90f),
                    Head = Between(1.24f, 1.32f), Hands = 1.2f, Feet = 1.12f, Shoulders = shoulders, Legs = Between(0.96f, 1.05f),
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
                new Face(SkinTones.Tan)
                {
                    Jaw = isWoman ? Between(0.82f, 0.94f) : Between(0.96f, 1.14f),
                    Chin = isWoman ? 0.86f : 1.05f,
                    Nose = isWoman ? Between(0.84f, 1f) : Between(0.95f, 1.2f),
                    EyeSize = isWoman ? 1.1f : 1f,
                    Lashes = isWoman ? 1.6f : 1f,
                    BrowWeight = isWoman ? 0.75f : 1.1f,
                },
                isWoman,
                isWoman ? (shape / 2 % 2 == 0 ? HairCut.Long : HairCut.Bun) : (shape / 2 % 2 == 0 ? HairCut.Short : HairCut.Cap))
            {
                TopEase = shape is 1 or 7 ? 0.004f : Between(0.012f, 0.020f),
                Sleeves = shape % 3 == 0 ? 0.95f : Between(0.3f, 0.95f),
                Looseness = Between(0.004f, 0.018f),
                SkirtEnd = shape is 1 or 7 ? Between(-0.5f, -0.36f) : 0f,
                Flare = Between(0.05f, 0.12f),
                Shaft = Between(0.13f, 0.18f),
                IsLongTop = shape is 3 or 4,
                IsOpen = shape is 0 or 3 or 4 or 6,
                HasBag = shape is 2 or 5 or 6,
            };
        }
    }
}
