using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Thug;

/// <summary>A brawler of the canal crew: a pompadour, a puffed bomber jacket and drainpipe trousers.</summary>
internal sealed class CanalThugDesign() : CharacterDesign(
    new HumanProportions { Height = 1.76f, Head = 1.3f, Hands = 1.45f, Feet = 1.35f, Shoulders = 1.14f, Legs = 1.04f, Torso = 0.94f },
    new HumanBuild { Waist = 1.05f, UpperArms = 1.25f, Forearms = 1.1f, Hips = 0.9f, Thighs = 0.8f, Calves = 0.8f })
{
    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Pale) { Scalp = CanalCrew.Black, Frown = 0.9f, Smile = 0.3f, Smirk = 1f, Teeth = 0.5f }),
        Piece("Pompadour", 420,
        [
            .. Hair.Cap(0.006f).Colored(CanalCrew.Black),
            Head.Capsule(new(0f, 0.18f, -0.02f), new(0f, 0.225f, 0.125f), 0.05f, 0.052f).Smooth(0.02f).Colored(CanalCrew.Black),
        ]),
        Clothes.Top(0.034f, 0.09f, Bomber, 0.9f, 0.014f),
        Clothes.Trousers(0f, 0.92f, _ => CanalCrew.Black, 0.12f),
        Clothes.Hands(SkinTones.Pale),
        Clothes.Boots(0.15f, 0.05f, CanalCrew.Lilac, CanalCrew.Black),
    ];

    private Color Bomber(PaintPoint point)
    {
        var at = Torso.Local(point.Position);
        var wave = Pattern.Band(at.Y + 0.02f * MathF.Sin(at.X * 50f), -0.2f, 0.04f);
        var color = point.Inked(CanalCrew.Violet, CanalCrew.Lilac, MathF.Min(wave, Sleeve(point)));
        return point.Inked(color, CanalCrew.Black,
            MathF.Min(Neckline(point, 0.7f, 0.06f), at.Y + 0.35f + MathF.Max(0f, -Sleeve(point)) * 9f));
    }
}
