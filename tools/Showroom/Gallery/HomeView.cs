using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Startup;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Styles;

namespace Skyline.Showroom.Gallery;

/// <summary>The gallery's first screen: every kind of button, beside the squad on a roof.</summary>
internal sealed class HomeView : PageView<HomeViewModel>
{
    // Back to front: hero index, position and size.
    private static readonly (int Hero, float X, float Y, float Size)[] Row =
    [
        (2, 340f, -2f, 1.02f), (1, 590f, -14f, 0.78f), (4, -30f, -14f, 0.78f),
        (5, 770f, -32f, 0.76f), (3, -200f, -32f, 0.78f), (0, 160f, -72f, 0.9f),
    ];

    public static Template<HomeView> Create(UiKit kit, HeroSheet sheet) => Create<HomeView>("Home", (view, root) =>
    {
        var skyline = UiKit.Icon(root, "Skyline", new SplashArt().Skyline());
        skyline.KeepsAspect = false;
        skyline.Element.Fill();
        // Pinned to the painted roof, which rises with the window's height.
        var roof = UiKit.Node(root, "Roof").Pin(new Vector2(0.5f, 0.115f), 0f, 0f, 0f, 0f);
        foreach (var (hero, x, y, size) in Row)
        {
            var image = UiKit.Icon(roof, "Hero", null);
            image.Element.Pin(AnchorPoint.Bottom, x, y, HeroSheet.Cell.X * size, HeroSheet.Cell.Y * size);
            sheet.Show(image, GalleryHero.All[hero], HeroSheet.Whole);
        }

        var board = view.AddContentArea(kit, root, "gallery.name");
        kit.Phrase(board, "Motto", TextRole.Caption, "gallery.motto").Element.Pin(AnchorPoint.TopLeft, 74f, 158f, 900f, 40f);
        view.AddActions(kit, board);
    });

    private void AddActions(UiKit kit, Element board)
    {
        var panel = kit.Panel(board, "Actions", "gallery.actions").Pin(AnchorPoint.TopLeft, 64f, 268f, 520f, 700f);
        var column = UiKit.Stack(panel, "Column", isColumn: true, 27f, new Margins(36f, 56f, 36f, 30f)).Fill();
        Focus = kit.Button(column, "Play", ButtonStyleType.CTA, "gallery.play", kit.Icons.Play);
        var squad = kit.Button(column, "Squad", ButtonStyleType.SubCTA, "gallery.squad", kit.Icons.Fist);
        squad.Clicked += () => ViewModel.OpenSquad.Execute();
        kit.Badge(kit.Button(column, "Claim", ButtonStyleType.Claim, "gallery.claim", kit.Icons.Star).Element, "3");
        var settings = kit.Button(column, "Settings", ButtonStyleType.Neutral, "gallery.settings", kit.Icons.Gear);
        settings.Clicked += () => ViewModel.OpenSettings.Execute();
        kit.Button(column, "Map", ButtonStyleType.Neutral, "gallery.map", kit.Icons.Lock).IsInteractable = false;
        kit.Button(column, "Exit", ButtonStyleType.Cancel, "gallery.leave", kit.Icons.Close).Clicked += () => ViewModel.Back.Execute();
    }
}
