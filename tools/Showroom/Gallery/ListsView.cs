using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Offers;
using Skyline.Utilities.Scrolling;

namespace Skyline.Showroom.Gallery;

/// <summary>The gallery's snapping list, and the button of an offer.</summary>
internal sealed class ListsView : PageView<ListsViewModel>
{
    private TriggerScrollController _carousel = null!;
    private MainScreenOfferView _offer = null!;
    private Sprite[] _icons = [];

    public static Template<ListsView> Create(UiKit kit) => Create<ListsView>("Lists", (view, root) =>
    {
        UiKit.Backdrop(root);
        var board = view.AddContentArea(kit, root, "gallery.lists");
        view._icons = [kit.Icons.Fist, kit.Icons.Bolt, kit.Icons.Heart, kit.Icons.Star, kit.Icons.Map, kit.Icons.Music, kit.Icons.Globe];
        view.Focus = view._carousel = IconCarousel.Create(kit, board);
        view._carousel.Element.Pin(AnchorPoint.Center, 0f, 0f, 1700f, 300f);
        var offer = kit.Button(board, "Offer", ButtonStyleType.Claim, null, kit.Icons.Stopwatch);
        offer.Element.Pin(AnchorPoint.BottomRight, 70f, 26f, 340f, 80f);
        var timer = offer.Object.GetInChildren<Label>(includeInactive: true)!;
        view._offer = offer.Object.Add(new MainScreenOfferView { OpenOfferButton = offer, TimerLabel = timer });
        view.AddBackButton(kit, board);
    });

    protected override void OnBind()
    {
        _offer.Bind(ViewModel.Offer);
        _carousel.InitScrollContainer(_icons);
        _carousel.SetIndexAndPosition(0);
    }
}
