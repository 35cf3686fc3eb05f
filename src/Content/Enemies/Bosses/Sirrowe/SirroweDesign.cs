using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Bosses.Sirrowe;

/// <summary>A storm pilot in flying cap and jodhpurs, with huge sounding horns on her back and small ones on her arms.</summary>
internal sealed class SirroweDesign() : CharacterDesign(
    new HumanProportions { Height = 1.86f, Head = 1.26f, Hands = 1.24f, Feet = 1.08f, Shoulders = 1f, Legs = 1.1f, Torso = 0.95f },
    new HumanBuild { Waist = 0.76f, Neck = 0.76f, UpperArms = 0.88f, Forearms = 0.86f, Calves = 0.9f, Bust = 0.022f },
    new Streamer(HumanBone.Head, new(0f, 0.10f, -0.12f), new(0f, -0.50f, -0.26f)))
{
    private static readonly Color Storm = Color.Hex(0x4C5CA8);
    private static readonly Color Night = Color.Hex(0x2A2C48);
    private static readonly Color Magenta = Color.Hex(0xE0348A);
    private static readonly Color Amber = Color.Hex(0xF0B43A);
    private static readonly Color Chrome = Color.Hex(0xC8D2E2);

    private static readonly (Vector3 From, Vector3 To) BackHorn = (new(0.16f, -0.04f, -0.22f), new(0.37f, 0.26f, -0.04f));

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Light)
        {
            Lipstick = Magenta * 0.8f, Eyes = Storm, Jaw = 0.88f, Chin = 0.9f, Nose = 0.85f, EyeSize = 1.06f,
            Lashes = 1.7f, Frown = 1f, Smile = 0.6f, Teeth = 0.7f, BrowWeight = 0.8f,
        }),
        Piece("Flying cap", 520,
        [
            .. Hair.Cap(0.010f, 0.150f, 0.02f).Colored(Night),
            Head.Cone(new(0.07f, 0.072f, 0f), new(0.122f, 0.072f, 0f), 0.048f, 0.038f).BothSides().Colored(Chrome),
            Head.Capsule(new(0.03f, 0.165f, 0.075f), new(-0.045f, 0.130f, 0.092f), 0.026f, 0.008f).Colored(Magenta),
            StreamerCloth(0, 0.022f, 0.05f).Colored(Magenta),
        ]),
        Clothes.Top(0.012f, 0.10f, p => p.Inked(Storm, Magenta, MathF.Max(Zigzag(Torso.Local(p.Position)), -Sleeve(p)))),
        Clothes.Trousers(0f, 0.3f, p => p.Over(Amber, Magenta, SideStripe(p, 0.05f)), 0.13f) with
        {
            Volumes =
            [
                .. Clothes.Trousers(0f, 0.3f, _ => Chrome, 0.13f).Volumes,
                Knee.Ellipsoid(new(0.035f, 0.27f, 0f), new(0.115f, 0.16f, 0.095f)).BothSides().Smooth(0.04f),
            ],
        },
        Piece("Belt", 110, [.. Clothes.Belt(0.020f, 0.08f, 0.14f).Colored(Night)]),
        Clothes.Hands(Night),
        Clothes.Boots(0.49f, 0.066f, Night, Chrome, Storm),
        Pair("Arm horns", 170, [.. Horn(Wrist, new(0.04f, 0.26f, 0f), new(0.075f, -0.03f, 0f), 0.078f)]),
        Pair("Back horns", 330,
        [
            Torso.Capsule(new(0.03f, -0.30f, -0.14f), BackHorn.From, 0.030f, 0.034f).Colored(Chrome),
            .. Horn(Torso, BackHorn.From, BackHorn.To, 0.19f),
        ], (p, color) => p.Over(color, Magenta, Mouth(p))),
    ];

    /// <summary>The signed distance to the inside of a back horn, negative in it.</summary>
    private float Mouth(PaintPoint point)
    {
        var (at, direction) = (Torso.Folded(point), (BackHorn.To - BackHorn.From).Normalized());
        var along = Vector3.Dot(at.Position - BackHorn.From, direction);
        var aside = (at.Position - BackHorn.From - direction * along).Length();
        return Vector3.Dot(at.Normal, direction) > 0.2f ? MathF.Max(aside - 0.150f, 0.25f - along) : 1f;
    }

    private static float Zigzag(Vector3 at) => Pattern.Band(at.Y + Pattern.Stripes(at.X, 0.09f, 0f), -0.23f, 0.04f);

    private static SdfVolume[] Horn(BoneSpace space, Vector3 from, Vector3 to, float radius)
    {
        var throat = Vector3.Lerp(from, to, 0.55f);
        return
        [
            space.Cone(from, to, 0.026f, radius * 0.45f).Colored(Chrome),
            space.Cone(throat, to, radius * 0.3f, radius).Smooth(0.03f).Colored(Chrome),
            space.Cone(Vector3.Lerp(from, to, 0.7f), Vector3.Lerp(from, to, 1.03f), radius * 0.15f, radius * 0.86f).Carving()
                .Colored(Magenta),
            // A membrane: the bare funnel is so thin that its own outline would blacken it.
            space.Cone(Vector3.Lerp(from, to, 0.74f), Vector3.Lerp(from, to, 0.80f), radius * 0.42f, radius * 0.56f).Colored(Magenta),
        ];
    }
}
