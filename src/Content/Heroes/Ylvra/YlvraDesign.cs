using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Heroes.Ylvra;

/// <summary>A stage magician: an ink-black bob, a coral coat with a fan of playing cards for a collar, and silk ribbons.</summary>
internal sealed class YlvraDesign() : CharacterDesign(
    new HumanProportions { Height = 1.78f, Head = 1.28f, Hands = 1.1f, Feet = 0.98f, Shoulders = 0.92f, Legs = 1.14f, Torso = 0.92f },
    new HumanBuild { Waist = 0.72f, Hips = 1.02f, Neck = 0.7f, UpperArms = 0.76f, Forearms = 0.8f, Calves = 0.92f, Bust = 0.026f },
    new Streamer(Hips, new(0.03f, 0.12f, -0.13f), new(0.26f, -0.62f, -0.46f)),
    new Streamer(Hips, new(-0.03f, 0.12f, -0.13f), new(-0.26f, -0.62f, -0.46f)))
{
    private static readonly Color Coral = Color.Hex(0xFF6652);
    private static readonly Color Ink = Color.Hex(0x242040);
    private static readonly Color Night = Color.Hex(0x3C3470);
    private static readonly Color Ivory = Color.Hex(0xFFF6E6);
    private static readonly Color Gold = Color.Hex(0xFFC548);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Light)
        {
            Lipstick = Color.Hex(0xD8304A), Eyes = Color.Hex(0x7A58C8), Brows = Ink, Scalp = Ink, Jaw = 0.82f, Chin = 0.8f, Nose = 0.75f,
            EyeSize = 1.16f, Lashes = 1.9f, BrowWeight = 0.65f, Frown = 0.35f, Smile = 0.7f, Smirk = 0.6f,
        }),
        Piece("Bob", 480,
        [
            Head.Ellipsoid(new(0f, 0.118f, -0.006f), new(0.096f, 0.098f, 0.108f)).Colored(Ink),
            Head.Cone(new(0f, 0.115f, -0.014f), new(0f, 0.012f, -0.012f), 0.094f, 0.116f).Smooth(0.02f).Colored(Ink),
            Head.Box(new(0f, 0.026f, 0.11f), new(0.068f, 0.106f, 0.09f), new(0f, 0f, 5f), 0.02f).Carving(),
        ], (p, color) => p.Over(color, Night * 1.4f, Pattern.Band(Head.Local(p.Position).Y, 0.172f, 0.014f))),
        Clothes.Top(0.010f, 0.11f, Coat),
        Clothes.CoatSkirt(-0.60f, 0.20f, 0.36f, p => p.Inked(Coral, Gold, Pelvis.Local(p.Position).Y + 0.565f), Ivory),
        Clothes.Trousers(0f, 0.3f, Trousers, 0.14f),
        Clothes.Hands(Ivory, areFingersApart: true),
        Clothes.Boots(0.50f, 0.066f, Ivory, Ink, Coral, Ink),
        Pair("Cuffs", 90, [Wrist.Cone(new(0f, 0.13f, 0f), new(0f, 0.005f, 0f), 0.044f, 0.072f).Colored(Night)]),
        Pair("Epaulettes", 70, [Shoulder.Capsule(new(0.006f, 0f, 0f), new(0.098f, 0.010f, 0f), 0.052f, 0.012f).Colored(Coral)]),
        Piece("Cards", 520, [.. Enumerable.Range(-3, 7).Select(Card)], Pips),
        Piece("Sash", 520,
        [
            .. Clothes.Belt(0.024f, 0.10f, 0.16f).Colored(Gold),
            StreamerCloth(0, 0.022f, 0.048f).Colored(Gold),
            StreamerCloth(1, 0.022f, 0.048f).Colored(Gold),
            Torso.Capsule(new(0f, -0.026f, 0.066f), new(0.046f, -0.026f, 0.068f), 0.009f, 0.022f).BothSides().Colored(Ink),
        ]),
    ];

    private SdfVolume Card(int index) => Torso
        .Plate(new(0f, -0.03f, -0.095f + MathF.Abs(index) * 0.006f),
            [new(-0.02f, 0f), new(0.02f, 0f), new(0.052f, 0.30f), new(-0.052f, 0.30f)],
            0.020f, new(-20f, 0f, index * 23f))
        .Colored(index % 2 == 0 ? Ivory : Coral);

    private Color Pips(PaintPoint point, Color card)
    {
        var at = Torso.Local(point.Position) + new Vector3(0f, 0.03f, 0f);
        var across = Pattern.Stripes(MathF.Atan2(at.X, at.Y), 23f * Maths.DegreesToRadians, 0f) * 0.24f;
        return point.Over(card, Ink, across * 1.4f + MathF.Abs(new Vector2(at.X, at.Y).Length() - 0.24f) - 0.028f);
    }

    /// <summary>A high kick presses the seat through the coat, so there they share a colour.</summary>
    private Color Trousers(PaintPoint p) => p.Normal.Z < -0.1f && Pelvis.Local(p.Position).Y > -0.3f
        ? Coral
        : p.Over(Ink, Gold, SideStripe(p, 0.012f));

    private Color Coat(PaintPoint point)
    {
        var color = point.Inked(Coral, Night, Neckline(point, 0.38f, 0.135f));
        return point.Inked(color, Ivory, Neckline(point, 0.30f, 0.075f));
    }
}
