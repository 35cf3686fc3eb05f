using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Gunner;

/// <summary>A tall rifleman in a grey rain cape, with a bandana, a watch cap and a radio aerial.</summary>
internal sealed class RifleBanditDesign() : CharacterDesign(
    new HumanProportions { Height = 1.92f, Head = 1.2f, Hands = 1.35f, Feet = 1.3f, Shoulders = 1.08f, Legs = 1.1f },
    new HumanBuild { Waist = 0.92f, Thighs = 0.9f, Calves = 0.9f })
{
    private static readonly Color Grey = Color.Hex(0x8A96A4);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Dark) { Frown = 1.1f, BrowWeight = 1.4f }) with { Triangles = 480 },
        Piece("Bandana", 180, [.. Hair.Bandana().Colored(Bandits.Bandana)]),
        Piece("Cap", 200, [.. Hair.Dome(0.018f).Colored(Bandits.Dark)]),
        Clothes.Top(0.008f, 0.03f, _ => Bandits.Dark) with { Triangles = 760 },
        Piece("Cape", 520,
        [
            Torso.Cone(new(0f, 0.02f, -0.01f), new(0f, -0.10f, 0f), 0.09f, 0.27f, 0.62f).Colored(Grey),
            Torso.Cone(new(0f, -0.095f, 0f), new(0f, -0.27f, 0f), 0.27f, 0.36f, 0.58f).Smooth(0.02f).Colored(Grey),
            Torso.Box(new(0f, -0.25f, -0.2f), new(0.10f, 0.13f, 0.06f), rounding: 0.02f).Colored(Bandits.Dark),
            Torso.Capsule(new(-0.08f, -0.15f, -0.22f), new(-0.20f, 0.52f, -0.24f), 0.017f, 0.012f).Colored(Bandits.Dark),
            Torso.Sphere(new(-0.20f, 0.52f, -0.24f), 0.03f).Colored(Bandits.Bandana),
        ], (p, color) => p.Inked(color, Bandits.Bandana,
            Pattern.Band(Torso.Local(p.Position).Y, -0.225f, 0.03f))) with { VoxelSize = 0.012f },
        Clothes.Trousers(0.016f, 0.6f, p => p.Over(Grey * 0.8f, Grey * 0.5f, (0.15f - Pattern.Noise(p.Position * 13f)) * 0.05f), 0.05f),
        Clothes.Hands(Grey),
        Clothes.Boots(0.32f, 0.07f, Bandits.Dark, Grey),
    ];
}
