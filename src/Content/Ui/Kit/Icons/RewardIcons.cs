using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Shapes;
using Skyline.Metagame.Core.Contents;
using Skyline.Ui.Framework.Common.Items;

namespace Skyline.Content.Ui.Kit.Icons;

/// <summary>The icons of rewards: chests, cases and the frames of the rarities.</summary>
public sealed class RewardIcons
{
    private const string Card = "M14 3 L86 3 Q97 3 97 14 L97 86 Q97 97 86 97 L14 97 Q3 97 3 86 L3 14 Q3 3 14 3 Z";
    private const string Trunk = "M10 52 L90 52 L86 90 L14 90 Z";
    private const string Circle = "M50 2 A48 48 0 1 0 50 98 A48 48 0 1 0 50 2 Z";
    private const string Latch = "M42 44 L58 44 L58 62 L50 68 L42 62 Z";
    private const string CaseBody = "M12 40 L88 40 Q94 40 94 46 L94 84 Q94 90 88 90 L12 90 Q6 90 6 84 L6 46 Q6 40 12 40 Z";

    public IReadOnlyList<RaritySprite> Frames { get; } =
    [
        Frame(Rarity.Common, Palette.Iris), Frame(Rarity.Uncommon, Palette.Teal), Frame(Rarity.Rare, Palette.Sky),
        Frame(Rarity.Epic, Palette.Violet), Frame(Rarity.Legendary, Palette.Sun, Palette.SunDeep),
    ];

    public Sprite Chest { get; } = ClosedChest("Chest", Palette.Teal, Palette.TealDeep);

    public Sprite GoldenChest { get; } = ClosedChest("Golden chest", Palette.Sun, Palette.SunDeep);

    public Sprite OpenChest { get; } = Draw("Open chest",
        ("M18 14 L82 14 L90 52 L10 52 Z", Palette.TealDeep, Palette.Night), (Trunk, Palette.Teal, Palette.TealDeep),
        ("M42 52 L58 52 L58 62 L50 68 L42 62 Z", Palette.Sun, Palette.SunDeep));

    public Sprite Case { get; } = Draw("Case",
        ("M32 40 L32 26 Q32 20 38 20 L62 20 Q68 20 68 26 L68 40 L60 40 L60 28 L40 28 L40 40 Z", Palette.Mist, Palette.Steel),
        (CaseBody, Palette.Coral, Palette.CoralDeep), ("M6 58 L94 58 L94 65 L6 65 Z", Palette.Paper, Palette.Mist),
        ("M20 53 L32 53 L32 71 L20 71 Z M68 53 L80 53 L80 71 L68 71 Z", Palette.Sun, Palette.SunDeep));

    public Sprite Gift { get; } = Draw("Gift",
        ("M50 32 Q20 32 24 14 Q40 4 50 32 Q60 4 76 14 Q80 32 50 32 Z", Palette.Sun, Palette.SunDeep),
        ("M16 48 L84 48 L84 92 L16 92 Z", Palette.Coral, Palette.CoralDeep), ("M9 32 L91 32 L91 50 L9 50 Z", Palette.Coral, Palette.Coral),
        ("M42 32 L58 32 L58 92 L42 92 Z", Palette.Sun, Palette.SunDeep));

    public Sprite Calendar { get; } = new VectorSprite("Calendar", 100f, 100f)
        .Stroke("M12 20 L88 20 L88 90 L12 90 Z M12 36 L88 36 M32 6 L32 22 M68 6 L68 22 M34 62 L46 74 L68 52", 10f);

    public Sprite SomeCoins { get; } = Coins("Some coins", (14f, 72f, 4), (46f, 80f, 2));

    public Sprite ManyCoins { get; } = Coins("Many coins", (30f, 62f, 6), (3f, 74f, 3), (57f, 76f, 4), (28f, 82f, 1));

    public Sprite Medal { get; } = DrawMedal("Medal", Palette.Sun, Palette.SunDeep);

    public Sprite DullMedal { get; } = DrawMedal("Dull medal", Palette.Mist, Palette.Steel);

    public Sprite GoldStar { get; } = Draw("Gold star",
        ("M50 5 L62 37 L96 38 L69 59 L79 92 L50 73 L21 92 L31 59 L4 38 L38 37 Z", Palette.Paper, Palette.Sun));

    public Sprite Splinter { get; } = Draw("Splinter", ("M30 10 L80 50 L36 88 Z", Palette.Mist, Palette.Steel));

    public Sprite AlarmClock { get; } = Draw("Alarm clock",
        ("M26 80 L16 96 L30 96 L38 86 Z M74 80 L84 96 L70 96 L62 86 Z", Palette.Mist, Palette.Steel),
        ("M8 30 Q6 6 34 8 Z M92 30 Q94 6 66 8 Z", Palette.Sun, Palette.SunDeep),
        ("M50 13 A41 41 0 1 0 50 95 A41 41 0 1 0 50 13 Z", Palette.Paper, Palette.Mist),
        ("M50 20 A34 34 0 1 0 50 88 A34 34 0 1 0 50 20 Z", Palette.Night, Palette.Night));

    public Sprite Vibration { get; } = new VectorSprite("Vibration", 100f, 100f).Stroke("M5 30 Q6 9 26 5 M95 30 Q94 9 74 5", 3f);

    public Sprite Disc { get; } = new VectorSprite("Disc", 100f, 100f).Fill(Circle);

    /// <summary>Plain white, for a material to colour.</summary>
    public Sprite Sheet { get; } = new TextureSprite(new Texture("Sheet", 1, 1, [255, 255, 255, 255]), new Vector2(100f));

    private static VectorSprite DrawMedal(string name, Color light, Color deep) => Draw(name,
        ("M50 3 L60 13 L74 9 L77 23 L91 26 L87 40 L97 50 L87 60 L91 74 L77 77 L74 91 L60 87 L50 97 L40 87 L26 91 L23 77 L9 74 L13 60 "
            + "L3 50 L13 40 L9 26 L23 23 L26 9 L40 13 Z", deep, deep),
        ("M50 18 A32 32 0 1 0 50 82 A32 32 0 1 0 50 18 Z", Palette.Paper, light));

    /// <summary>Stacks of coins, from back to front.</summary>
    private static VectorSprite Coins(string name, params (float X, float Y, int Count)[] stacks) => Draw(name,
    [
        .. from stack in stacks
           from coin in Enumerable.Range(0, stack.Count)
           let x = stack.X + coin % 2 * 2f
           let y = stack.Y - coin * 9f
           from shape in new (FormattableString Path, Color Color)[]
           {
               ($"M{x} {y} L{x} {y + 7} A19 8 0 0 0 {x + 38} {y + 7} L{x + 38} {y} Z", Palette.SunDeep),
               ($"M{x} {y} A19 8 0 0 0 {x + 38} {y} A19 8 0 0 0 {x} {y} Z", Palette.Sun),
           }
           select (FormattableString.Invariant(shape.Path), shape.Color, shape.Color),
    ]);

    /// <param name="light">Stands in for a mix with blue, which turns yellow grey.</param>
    private static RaritySprite Frame(Rarity rarity, Color color, Color? light = null) =>
        new(rarity, new VectorSprite($"{rarity} frame", 100f, 100f)
            .Fill(Card, light ?? Color.Lerp(Palette.Dusk, color, 0.55f), Palette.Night).Stroke(Card, 3f, color));

    private static VectorSprite ClosedChest(string name, Color light, Color deep) => Draw(name,
        (Trunk, light, deep), ("M8 52 Q8 18 34 18 L66 18 Q92 18 92 52 Z", light, deep),
        ("M22 21 L31 18 L31 90 L22 90 Z M69 18 L78 21 L78 90 L69 90 Z", Palette.Paper, Palette.Mist),
        (Latch, Palette.Sun, Palette.SunDeep));

    private static VectorSprite Draw(string name, params ReadOnlySpan<(string Path, Color Top, Color Bottom)> shapes)
    {
        var sprite = new VectorSprite(name, 100f, 100f);
        foreach (var (path, top, bottom) in shapes)
        {
            sprite.Fill(path, top, bottom).Stroke(path, 2.4f, Palette.Ink);
        }

        return sprite;
    }
}
