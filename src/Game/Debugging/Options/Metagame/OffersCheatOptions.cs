/*
 * Adds a debug button for each configured hero promotion and opens the matching offer popup when
 * it is pressed. The buttons are built once, in the constructor, so later changes to the set don't
 * show up.
 */
using Skyline.Configuration;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Features.Offers;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Offers.Previews;

namespace Skyline.Debugging.Options.Metagame;

/// <summary>Shows the offers of heroes out of turn: one button for each that is configured.</summary>
public sealed class OffersCheatOptions : ICheatOptions
{
    private static readonly DebugCategory Category = new("Show Offer", -1);

    private readonly DebugPanel _panel;
    private readonly IWindowProvider _windows;

    public OffersCheatOptions(DebugPanel panel, IWindowProvider windows, IConfigProviderService configProvider)
    {
        _panel = panel;
        _windows = windows;
        foreach (var promo in configProvider.Get<GameConfig>()!.PromoCharacterSet)
        {
            panel.Add(new DebugOption($"{promo.OfferId}", Category) { Press = () => Show(promo.CampaignLevel) });
        }
    }

    private void Show(int campaignLevel)
    {
        var popup = _windows.GetPopup<PromoCharacterOfferViewModel>(asSingle: true);
        // The level and the reason have to be set before TryShow is executed, so that the command
        // finds them in place. The panel is hidden last.
        popup.CampaignLevel = campaignLevel;
        popup.OfferShowReason = OfferShowReason.Cheats;
        popup.TryShow.Execute(null);
        _panel.IsVisible = false;
    }
}
