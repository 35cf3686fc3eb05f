using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Gunner;

/// <summary>A slim gunman in a pale trench coat, a brimmed hat and the red bandana that all gunners wear.</summary>
internal sealed class PistolBanditDesign() : CharacterDesign(
    new HumanProportions { Height = 1.76f, Head = 1.26f, Hands = 1.35f, Feet = 1.25f, Shoulders = 1.05f, Legs = 1.04f },
    new HumanBuild { Waist = 0.9f, UpperArms = 0.92f, Thighs = 0.84f, Calves = 0.84f })
{
    private static readonly Color Sand = Color.Hex(0xC4A878);
    private static readonly Color Brown = Color.Hex(0x54402F);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Light) { Frown = 1f, BrowWeight = 1.3f, Scalp = Brown }) with { Triangles = 480 },
        Piece("Hat", 480,
        [
            .. Hair.Bandana().Colored(Bandits.Bandana),
            Head.Cone(new(0f, 0.14f, -0.006f), new(0f, 0.245f, -0.006f), 0.090f, 0.070f, 1.15f).Colored(Brown),
            Head.Ellipsoid(new(0f, 0.150f, 0f), new(0.165f, 0.015f, 0.175f), new(-6f, 0f, 5f)).Colored(Brown),
        ]),
        Clothes.Top(0.012f, 0.10f, p => p.Inked(Sand, Brown,
            MathF.Min(Neckline(p, 0.3f, 0.10f), MathF.Max(Belt(p), -Sleeve(p))))) with { Triangles = 850 },
        Clothes.CoatSkirt(-0.42f, 0.11f, 0.12f, p => p.Inked(Sand, Brown, Belt(p)), Brown),
        Clothes.Trousers(0.004f, 0.9f, _ => Bandits.Dark, 0f) with { Triangles = 440 },
        Clothes.Hands(Bandits.Dark),
        Clothes.Boots(0.18f, 0.05f, Brown, Bandits.Dark),
    ];

    private float Belt(PaintPoint point) => Pattern.Band(Pelvis.Local(point.Position).Y, 0.14f, 0.06f);
}
