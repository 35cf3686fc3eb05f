using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Heroes.Velkar;

/// <summary>A wiry courier: wind-swept hair, amber visor, short teal jacket, a long scarf, a letter tube and thread reels.</summary>
internal sealed class VelkarDesign(VelkarSkin? skin = null) : CharacterDesign(
    new HumanProportions
    {
        Height = 1.8f, Head = 1.3f, Hands = 1.38f, Feet = 1.24f, Shoulders = 1.24f, Legs = 1.06f, Torso = 0.96f, Neck = 0.85f,
    },
    new HumanBuild { Waist = 0.9f, Hips = 0.94f, Neck = 0.96f, Shoulders = 1.06f, UpperArms = 1.1f, Forearms = 1.05f, Thighs = 1.02f },
    new Streamer(Chest, new(-0.05f, 0.23f, -0.125f), new(-0.42f, -0.52f, -0.36f)),
    new Streamer(Chest, new(-0.01f, 0.23f, -0.130f), new(-0.16f, -0.40f, -0.34f)))
{
    private readonly VelkarSkin _skin = skin ?? new VelkarSkin();

    private Face Face => new(SkinTones.Bronze)
    {
        Eyes = Color.Hex(0x3E6A34), Scalp = _skin.Hair, Smile = 0.8f, Smirk = 0.7f, Teeth = 0.55f, Frown = 0.5f, EyeSize = 1.08f,
    };

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(Face),
        .. Headwear(),
        Clothes.Top(0.016f, 0.13f, Jacket, 0.52f, 0.004f),
        Clothes.Trousers(0.008f, 0.45f, p => p.Inked(_skin.Trousers, _skin.Accent, SideStripe(p, 0.026f)), 0.16f),
        Clothes.Hands(_skin.Light, Face.Skin, areFingersApart: true),
        Clothes.Boots(0.40f, 0.078f, _skin.Main, _skin.Light, _skin.Accent, _skin.Light),
        Piece("Belt", 260,
        [
            .. Clothes.Belt(0.016f, 0.015f, 0.058f).Colored(_skin.Deep),
            Pelvis.Cone(new(0f, 0.036f, 0.09f), new(0f, 0.036f, 0.128f), 0.036f, 0.034f).Colored(_skin.Accent),
            Pelvis.Box(new(0.158f, 0f, 0.01f), new(0.026f, 0.048f, 0.046f), new(0f, 0f, 8f), 0.012f).Colored(_skin.Light),
        ]),
        Pair("Reels", 220,
        [
            Wrist.Cone(new(0f, 0f, 0f), new(0f, 0.17f, 0f), 0.046f, 0.074f).Colored(_skin.Light),
            Wrist.Cone(new(0.04f, 0.075f, 0f), new(0.090f, 0.075f, 0f), 0.050f, 0.050f).Colored(_skin.Accent),
            Wrist.Cone(new(0.086f, 0.075f, 0f), new(0.106f, 0.075f, 0f), 0.066f, 0.058f).Colored(_skin.Deep),
            Wrist.Sphere(new(0.100f, 0.075f, 0f), 0.026f).Colored(_skin.Accent),
        ]),
        Piece("Letter tube", 160,
        [
            Torso.Cone(new(-0.12f, -0.42f, -0.150f), new(0.19f, 0.02f, -0.175f), 0.038f, 0.038f).Colored(_skin.Light),
            Torso.Cone(new(0.17f, -0.01f, -0.174f), new(0.225f, 0.07f, -0.178f), 0.048f, 0.048f).Colored(_skin.Deep),
        ]),
        Scarf(),
    ];

    private IEnumerable<BodyPiece> Headwear() => _skin.Headwear switch
    {
        VelkarHeadwear.Box => [Box()],
        VelkarHeadwear.FoxHood => [FoxHood(), Visor()],
        VelkarHeadwear.Mohawk => [Piece("Mohawk", 420, [.. Hair.Mohawk(0.11f).Colored(_skin.Hair)]), Visor()],
        _ => [SweptHair(), Visor()],
    };

    private BodyPiece SweptHair() => Piece("Hair", 600,
    [
        .. Hair.Cap(0.006f, 0.156f).Colored(_skin.Hair),
        .. Hair.Lock(new(0.004f, 0.172f, 0.062f), new(-0.004f, 0.214f, 0.062f), new(-0.030f, 0.278f, 0.010f), 0.030f).Colored(_skin.Hair),
        .. Hair.Lock(new(0.040f, 0.168f, 0.050f), new(0.046f, 0.204f, 0.026f), new(0.058f, 0.258f, -0.060f), 0.028f).Colored(_skin.Hair),
        .. Hair.Lock(new(-0.04f, 0.166f, 0.050f), new(-0.054f, 0.196f, 0.024f), new(-0.098f, 0.238f, -0.050f), 0.027f).Colored(_skin.Hair),
        .. Hair.Lock(new(0f, 0.180f, 0f), new(0f, 0.198f, -0.040f), new(-0.006f, 0.240f, -0.140f), 0.036f).Colored(_skin.Hair),
        .. Hair.Lock(new(0f, 0.140f, -0.040f), new(0f, 0.144f, -0.080f), new(0f, 0.156f, -0.165f), 0.036f).Colored(_skin.Hair),
        Head.Capsule(new(0.060f, 0.148f, -0.010f), new(0.118f, 0.178f, -0.090f), 0.030f, 0.005f).BothSides().Colored(_skin.Hair),
    ], (p, color) => p.Over(color, color * 1.45f, (0.72f - p.Normal.Y) * 0.03f));

    private BodyPiece FoxHood() => Piece("Hood", 600,
    [
        .. Hair.Hood(_skin.Accent, _skin.Light),
        Head.Cone(new(0.056f, 0.17f, -0.01f), new(0.098f, 0.31f, -0.02f), 0.046f, 0.007f, 0.6f).BothSides().Colored(_skin.Accent),
    ], (p, color) => p.Inked(color, _skin.Dark, 0.262f - Head.Local(p.Position).Y));

    private BodyPiece Box() =>
        Piece("Box", 90, [Head.Box(new(0f, 0.098f, 0.006f), new(0.122f, 0.125f, 0.118f)).Colored(Color.Hex(0xD2A670))], (point, card) =>
        {
            var p = Head.Folded(point);
            if (p.Position.Z < 0.11f)
            {
                return p.Over(card, Color.Hex(0xEEDCB0), p.Position.X - 0.018f);
            }

            var smile = Pattern.Stroke(new(p.Position.X, p.Position.Y), new(0f, 0.030f), new(0.040f, 0.044f), 0.005f, 0.005f);
            return p.Over(p.Inked(card, _skin.Dark, Pattern.Rectangle(p.Position, 0.042f, 0.090f, 0.024f, 0.013f)), _skin.Accent, smile);
        });

    /// <summary>The eyes are painted onto the glass, tinted by it.</summary>
    private BodyPiece Visor()
    {
        var face = new HeadBuilder(Anatomy, Head, Face);
        return Piece("Visor", 220,
        [
            Head.Ellipsoid(new(0f, 0.086f, 0.002f), new(0.090f, 0.120f, 0.098f)).Colored(_skin.Deep),
            Head.Box(new(0f, 0.090f, 0.07f), new(0.12f, 0.029f, 0.075f), rounding: 0.012f).Clipping(),
            Head.Box(new(0f, 0.050f, 0.1f), new(0.016f, 0.016f, 0.05f), new(0f, 0f, 45f)).Carving(),
            Head.Cone(new(0.07f, 0.084f, -0.002f), new(0.100f, 0.084f, -0.002f), 0.032f, 0.026f).BothSides().Colored(_skin.Light),
        ], (point, frame) =>
        {
            var p = Head.Local(point);
            var (at, behind) = (p.Position, face.Paint(p));
            var amber = Color.Lerp(Color.Hex(0xFF9A14), Color.Hex(0xFFD650), (at.Y - 0.062f) / 0.05f);
            var glass = Color.Lerp(amber * 0.25f, Color.Lerp(amber, Color.White, (behind.B - 0.4f) * 1.3f), behind.R * 1.4f);
            return p.Inked(frame, glass, MathF.Max(Pattern.Band(at.Y, 0.089f, 0.050f), 0.034f - at.Z));
        }) with
        { VoxelSize = 0.006f, TexelDensity = 2f };
    }

    private Color Jacket(PaintPoint point)
    {
        var p = Torso.Folded(point);
        var (at, main) = (p.Position, _skin.Pattern?.Invoke(point, _skin.Main) ?? _skin.Main);
        if (Sleeve(point) < 0f)
        {
            return p.Inked(main, _skin.Light, Pattern.Band(Shoulder.Folded(point).Position.Y, -0.085f, 0.040f));
        }

        // The courier's sign: an arrow that points up, on the chest and on the back.
        var arrow = at.Y + at.X * 0.85f;
        var color = p.Inked(main, _skin.Deep, arrow + 0.26f);
        color = p.Inked(color, _skin.Light, Pattern.Band(arrow, -0.135f, 0.070f) * 0.75f);
        color = p.Inked(color, _skin.Accent, Pattern.Band(arrow, -0.225f, 0.034f) * 0.75f);
        return p.Inked(color, _skin.Light, Pelvis.Local(point.Position).Y - 0.158f);
    }

    private BodyPiece Scarf() => Piece("Scarf", 620,
    [
        Torso.Ring(new(0f, 0.018f, -0.006f), new(0.078f, 0.080f), new(0.024f, 0.028f), new(16f, 0f, 6f)).Colored(_skin.Accent),
        Torso.Ring(new(0f, -0.018f, 0f), new(0.100f, 0.098f), new(0.024f, 0.026f), new(22f, 0f, -7f)).Colored(_skin.Accent * 0.93f),
        StreamerCloth(0, 0.030f, 0.074f).Colored(_skin.Accent),
        StreamerCloth(1, 0.028f, 0.058f).Colored(_skin.Accent * 0.93f),
    ]);
}
