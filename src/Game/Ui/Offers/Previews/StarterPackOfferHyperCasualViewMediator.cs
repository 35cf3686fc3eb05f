using Skyline.Metagame.Features.Offers;
using Skyline.Ui.Framework.Windows;
using Timer = Skyline.Utilities.Timers.Timer;

namespace Skyline.Ui.Offers.Previews;

/// <summary>Presents the starter pack's skill, and closes when the offer runs out.</summary>
public sealed class StarterPackOfferHyperCasualViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IStarterPackOfferService starterPackService,
    OfferSkills skills,
    IViewNavigationTrackingService tracking) : OfferViewMediator<StarterPackHyperCasualViewModel>(windowModelsFactory, tracking)
{
    private const string TimeFormat = "{0:D2}:{1:D2}:{2:D2}";

    private Timer _offerViewTimer = null!;

    /// <summary>Also if the player has all its skills: the pack is there for its hour.</summary>
    protected override bool CanShow() => true;

    protected override void OnShown()
    {
        var offer = starterPackService.Get();
        if (skills.Draw(offer) is { } skill)
        {
            skills.FillSkillPreviewViewModel(ViewModel.Skill, skill);
        }

        _offerViewTimer = new Timer("StarterPackOfferView");
        _offerViewTimer.TimerTriggerAction += ClosePopup;
        _offerViewTimer.TimerUpdateAction += _ => UpdateOfferTimer();
        _offerViewTimer.Start(offer.RemainingTime);
        UpdateOfferTimer();
    }

    protected override void OnHidden() => _offerViewTimer.Stop();

    private void UpdateOfferTimer() => ViewModel.TimeLeft.Value = _offerViewTimer.GetFormatedTime(TimeFormat);
}
