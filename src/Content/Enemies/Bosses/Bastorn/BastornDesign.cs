using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Bosses.Bastorn;

/// <summary>A boiler engineer who wears his boiler: a riveted drum with a glowing grate, two chimneys and piston fists.</summary>
internal sealed class BastornDesign() : CharacterDesign(
    new HumanProportions
    {
        Height = 2.25f, Head = 1.2f, Hands = 1.9f, Feet = 1.4f, Shoulders = 1.6f, Hips = 1.15f, Arms = 1.08f, Legs = 0.8f, Torso = 1.08f,
        Neck = 0.7f,
    },
    new HumanBuild { Chest = 0.8f, Waist = 1.3f, Neck = 1.25f, UpperArms = 1.7f, Forearms = 1.45f, Thighs = 1.1f, Calves = 1.1f })
{
    private static readonly Color Iron = Color.Hex(0x5C626E);
    private static readonly Color Soot = Color.Hex(0x302C32);
    private static readonly Color Copper = Color.Hex(0xB8623A);
    private static readonly Color Fire = Color.Hex(0xFF5A1E);
    private static readonly Color Skin = SkinTones.Tan;

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(Skin) { Jaw = 1.25f, Nose = 1.4f, Frown = 1.2f, Smile = -0.6f, Teeth = 0.8f, BrowWeight = 1.8f, Stubble = 0.5f }),
        Piece("Cap", 380,
        [
            Head.Cone(new(0f, 0.140f, -0.006f), new(0f, 0.225f, 0.006f), 0.084f, 0.102f, 1.12f).Colored(Soot),
            Head.Ellipsoid(new(0f, 0.142f, 0.08f), new(0.07f, 0.011f, 0.06f), new(10f, 0f, 0f)).Colored(Copper),
            .. Hair.Moustache(0.015f, new(0.105f, 0.062f, 0.066f)).Colored(Soot),
        ]),
        Clothes.Top(0.004f, 0.04f, p => p.Inked(Soot, Skin, Sleeve(p))) with { Triangles = 560 },
        Clothes.Trousers(0.016f, 0.6f, _ => Color.Hex(0x4E4440)) with { Triangles = 480 },
        Piece("Boiler", 760,
        [
            Torso.Cone(new(0f, -0.47f, 0f), new(0f, -0.12f, 0f), 0.225f, 0.265f, 0.9f).Colored(Iron),
            Torso.Ellipsoid(new(0f, -0.12f, 0f), new(0.26f, 0.125f, 0.235f)).Colored(Iron),
            Torso.Ring(new(0f, -0.46f, 0f), new(0.226f, 0.204f), new(0.016f, 0.026f)).Colored(Copper),
            Torso.Ring(new(0f, -0.13f, 0f), new(0.262f, 0.236f), new(0.014f, 0.022f)).Colored(Copper),
            Torso.Cone(new(0f, -0.295f, 0.15f), new(0f, -0.295f, 0.25f), 0.135f, 0.125f).Colored(Copper),
        ], Grate) with { VoxelSize = 0.014f },
        Pair("Chimneys", 130,
        [
            Torso.Cone(new(0.13f, -0.30f, -0.22f), new(0.23f, 0.28f, -0.20f), 0.056f, 0.048f).Colored(Soot),
            Torso.Cone(new(0.225f, 0.25f, -0.20f), new(0.25f, 0.39f, -0.195f), 0.048f, 0.095f).Colored(Copper),
        ]),
        Pair("Pistons", 170,
        [
            Wrist.Cone(new(0f, 0.23f, 0f), new(0f, -0.01f, 0f), 0.086f, 0.112f).Colored(Iron),
            Wrist.Cone(new(0.115f, 0.02f, 0f), new(0.105f, 0.36f, 0f), 0.034f, 0.028f).Colored(Copper),
        ], (p, color) => p.Inked(color, Fire, Pattern.Band(Wrist.Local(p.Position).Y, 0.06f, 0.03f))),
        Clothes.Hands(Iron),
        Clothes.Boots(0.28f, 0.092f, Soot, Copper, Iron, Iron),
    ];

    private Color Grate(PaintPoint point, Color metal)
    {
        var p = Torso.Local(point);
        var at = p.Position;
        var rivets = new Vector2(Pattern.Stripes(MathF.Atan2(at.X, at.Z), 0.3f, 0f) * 0.25f, MathF.Abs(at.Y + 0.295f) - 0.115f)
            .Length() - 0.010f;
        var fire = p.Over(Color.Lerp(Fire, Color.Hex(0xFFE070), (-0.24f - at.Y) * 8f), Soot, Pattern.Stripes(at.X, 0.046f, 0.014f));
        return p.Inked(p.Over(metal, metal * 1.6f, rivets), fire, MathF.Max(Pattern.Disc(at, 0f, -0.295f, 0.10f), -at.Z));
    }
}
