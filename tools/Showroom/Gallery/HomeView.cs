using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Startup;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Styles;

namespace Skyline.Showroom.Gallery;

/// <summary>The gallery's first screen: every kind of button.</summary>
internal sealed class HomeView : PageView<HomeViewModel>
{
    public static Template<HomeView> Create(UiKit kit) => Create<HomeView>("Home", (view, root) =>
    {
        var skyline = UiKit.Icon(root, "Skyline", new SplashArt().Skyline());
        skyline.KeepsAspect = false;
        skyline.Element.Fill();

        var board = view.AddContentArea(kit, root, "gallery.name");
        kit.Phrase(board, "Motto", TextRole.Caption, "gallery.motto").Element.Pin(AnchorPoint.TopLeft, 74f, 158f, 900f, 40f);
        view.AddActions(kit, board);
    });

    private void AddActions(UiKit kit, Element board)
    {
        var panel = kit.Panel(board, "Actions", "gallery.actions").Pin(AnchorPoint.TopLeft, 64f, 268f, 520f, 700f);
        var column = UiKit.Stack(panel, "Column", isColumn: true, 27f, new Margins(36f, 56f, 36f, 30f)).Fill();
        Focus = kit.Button(column, "Play", ButtonStyleType.CTA, "gallery.play", kit.Icons.Play);
        var lists = kit.Button(column, "Lists", ButtonStyleType.SubCTA, "gallery.lists", kit.Icons.Fist);
        lists.Clicked += () => ViewModel.OpenLists.Execute();
        kit.Badge(kit.Button(column, "Claim", ButtonStyleType.Claim, "gallery.claim", kit.Icons.Star).Element, "3");
        var settings = kit.Button(column, "Settings", ButtonStyleType.Neutral, "gallery.settings", kit.Icons.Gear);
        settings.Clicked += () => ViewModel.OpenSettings.Execute();
        kit.Button(column, "Map", ButtonStyleType.Neutral, "gallery.map", kit.Icons.Lock).IsInteractable = false;
        kit.Button(column, "Exit", ButtonStyleType.Cancel, "gallery.leave", kit.Icons.Close).Clicked += () => ViewModel.Back.Execute();
    }
}
