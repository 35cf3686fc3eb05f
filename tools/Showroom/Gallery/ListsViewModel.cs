using Skyline.Ui.Offers;

namespace Skyline.Showroom.Gallery;

/// <summary>The commands of the gallery's screen of lists.</summary>
internal sealed class ListsViewModel : PageViewModel
{
    public MainScreenOfferViewModel Offer { get; } = new();
}
