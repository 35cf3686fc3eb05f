using Skyline.Configuration.Assets;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Shapes;
using Skyline.Ui.Shop;

namespace Skyline.Content.Ui.Kit.Icons;

/// <summary>Icons of the districts, their progression counters and the rewards.</summary>
internal static class CitySprites
{
    private const string Towers =
        "M8 96 L8 50 L28 42 L28 96 Z M33 96 L33 20 L50 6 L50 96 Z M55 96 L55 34 L72 34 L72 96 Z M77 96 L77 58 L94 64 L94 96 Z";
    private const string Pagoda =
        "M50 2 L56 16 Q70 30 88 32 L80 44 L70 44 L70 56 Q86 64 98 64 L88 78 L76 78 L76 98 "
        + "L60 98 L60 82 L40 82 L40 98 L24 98 L24 78 L12 78 L2 64 Q14 64 30 56 L30 44 L20 44 L12 32 Q30 30 44 16 Z";

    public static IEnumerable<SpriteAsset> Create(UiIcons icons) =>
    [
        new(new("District.Business"), DrawBusiness()),
        new(new("District.Business.Disabled"), NewSprite("Grey towers").Fill(Towers, Palette.Steel)),
        new(new("District.Chinatown"), DrawChinatown()),
        new(new("District.Chinatown.Disabled"), NewSprite("Grey pagoda").Fill(Pagoda, Palette.Steel)),

        new(new("Counter.Mission"), icons.Star),
        new(new("Counter.Side"), icons.Map),
        new(new("Counter.Encounter"), NewSprite("Alarm")
            .Fill("M50 4 L98 92 L2 92 Z M44 36 L47 66 L53 66 L56 36 Z M50 71 A6 6 0 0 0 50 83 A6 6 0 0 0 50 71 Z")),
        new(new("Counter.Enemy"), icons.Fist),
        new(new("Counter.Chest"), DrawChest()),
        new(new("Counter.Graffiti"), NewSprite("Spray can")
            .Fill("M28 40 Q28 28 38 28 L62 28 Q72 28 72 40 L72 98 L28 98 Z M40 12 L60 12 L60 23 L40 23 Z")
            .Stroke("M18 8 L30 14 M14 20 L30 19", 5f)),

        new(new(CashShopPopupViewMediator.ShopAdsChestIconKey), icons.Rewards.Chest),
        new(new("Shop.OpenChest"), icons.Rewards.OpenChest),
        new(new("Cash.Few"), icons.Cash),
        new(new("Cash.Some"), icons.Rewards.SomeCoins),
        new(new("Cash.Many"), icons.Rewards.ManyCoins),

        new(new("Feature.Heroes"), StickFigure.Leaping.DrawOn(
            StickFigure.Running.DrawOn(NewSprite("Heroes"), degrees: -12f, Palette.Teal), degrees: 14f, Palette.Sun)),
        new(new("Feature.Progression"), NewSprite("Progression")
            .Fill("M6 96 L6 72 L28 72 L28 96 Z M38 96 L38 50 L60 50 L60 96 Z M70 96 L70 28 L92 28 L92 96 Z", Palette.Teal, Palette.TealDeep)
            .Stroke("M8 54 L34 32 L52 34 L80 8 M80 8 L64 9 M80 8 L78 24", 7f, Palette.Sun)),
    ];

    public static Sprite DrawBusiness() => NewSprite("Towers").Fill(Towers, Palette.Sky, Palette.Teal).Stroke(Towers, 2f, Palette.Ink);

    public static Sprite DrawChinatown() => NewSprite("Pagoda").Fill(Pagoda, Palette.Sun, Palette.Coral).Stroke(Pagoda, 2f, Palette.Ink);

    public static Sprite DrawChest() => NewSprite("Chest").Fill(
        "M6 44 Q6 14 36 14 L64 14 Q94 14 94 44 L60 44 L60 38 L40 38 L40 44 Z M6 51 L40 51 L40 62 L60 62 L60 51 L94 51 L94 88 L6 88 Z");

    private static VectorSprite NewSprite(string name) => new(name, 100f, 100f);
}
