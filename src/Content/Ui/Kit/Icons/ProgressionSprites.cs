using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Ui.Kit.Icons;

/// <summary>Sprites of the districts' progression screens.</summary>
internal static class ProgressionSprites
{
    private const string Card = "M12 2 L88 2 Q98 2 98 12 L98 88 Q98 98 88 98 L12 98 Q2 98 2 88 L2 12 Q2 2 12 2 Z";
    private const string Bar = "M12 2 L88 2 Q98 2 98 12 Q98 22 88 22 L12 22 Q2 22 2 12 Q2 2 12 2 Z";
    private const string Badge = "M50 2 L94 26 L94 74 L50 98 L6 74 L6 26 Z";
    private const string Streets =
        "M0 74 L0 52 L10 52 L10 40 L22 40 L22 58 L30 58 L30 28 L36 22 L42 28 L42 62 "
        + "L52 62 L52 46 L66 46 L66 34 L76 34 L76 56 L86 56 L86 44 L100 44 L100 74 Z";

    private static readonly Margins Corners = 14f;

    public static IEnumerable<SpriteAsset> Create(UiIcons icons) =>
    [
        new(new("Progression.Business.Background"), Background("Business at night", Palette.Sky, Palette.Night)),
        new(new("Progression.Chinatown.Background"), Background("Chinatown at night", Palette.SunDeep, Palette.CoralDeep)),

        new(new("Progression.Level"), Square("Level").Fill(Badge, Palette.Sun, Palette.SunDeep).Stroke(Badge, 5f, Palette.Ink)),
        new(new("Progression.Lock"), icons.Lock),
        new(new("Progression.Glow"), Glow("Glow", Color.White)),
        new(new("Reward.Glow"), Glow("Reward glow", Palette.Paper)),

        new(new("Progression.Slider"), Flat("Slider").Fill(Bar, Palette.Ink)),
        new(new("Progression.SliderBar"), Flat("Slider bar").Fill(Bar)),
        new(new("Progression.Experience"), Flat("Experience").Fill(Bar, Palette.Night)),
        new(new("Progression.Counters"), Square("Counters").Fill(Card, Palette.Night with { A = 0.85f })),
        new(new("Progression.CountersDecor"), Square("Corner").Fill("M2 2 L60 2 L2 60 Z", Palette.Teal)),

        new(new("Progression.Reward"), Square("Reward").Fill(Card, Palette.Dusk, Palette.Night)),
        new(new("Progression.RewardBorder"), Square("Reward border").Stroke(Card, 4f, Palette.Steel)),
        new(new("Progression.RewardDisabled"), Square("Reward out of reach").Fill(Card, Palette.Night)),
        new(new("Progression.Highlight"), Square("Great reward").Fill(Card, Palette.Violet, Palette.Dusk)),
        new(new("Progression.HighlightBorder"), Square("Great reward border").Stroke(Card, 4f, Palette.Sun)),
        new(new("Progression.HighlightDisabled"), Square("Great reward out of reach").Fill(Card, Palette.Dusk)),
        new(new("Progression.Active"), Square("Reward to collect").Fill(Card, Palette.Teal, Palette.TealDeep)),
        new(new("Progression.ActiveBorder"), Square("Reward to collect border").Stroke(Card, 4f, Palette.Paper)),
    ];

    private static VectorSprite Square(string name) => new(name, 100f, 100f) { Slices = Corners };

    private static VectorSprite Flat(string name) => new(name, 100f, 24f) { Slices = Corners };

    private static VectorSprite Background(string name, Color sky, Color ground) =>
        new VectorSprite(name, 100f, 74f) { MaxResolution = 500 }
        .Fill("M0 0 L100 0 L100 74 L0 74 Z", sky, ground)
        .Fill(Streets, Palette.Ink with { A = 0.55f });

    private static VectorSprite Glow(string name, Color color)
    {
        var glow = new VectorSprite(name, 100f, 100f) { MaxResolution = 128 };
        for (var radius = 49; radius > 5; radius--)
        {
            glow.Fill(
                $"M50 {50 - radius} A{radius} {radius} 0 1 0 50 {50 + radius} A{radius} {radius} 0 1 0 50 {50 - radius} Z",
                color with { A = 0.024f });
        }

        return glow;
    }
}
