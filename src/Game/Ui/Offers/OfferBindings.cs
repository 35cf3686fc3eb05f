using Skyline.Engine.Core.Injection;
using Skyline.Guidance.Actions;
using Skyline.Ui.Offers.Previews;
using Skyline.Ui.Offers.Trials;

namespace Skyline.Ui.Offers;

/// <summary>Binds the mediators of offers, and the trials that a mission starts with.</summary>
internal static class OfferBindings
{
    public static void BindOffers(this Bindings bindings)
    {
        bindings.Bind<OfferSkills>().AsSelf();
        bindings.Bind<TrialServices>().AsSelf();
        bindings.Bind<PromoCharacterOfferViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<StarterPackOfferHyperCasualViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<OneTimeOfferViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<TrySkillViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<TryPromoCharacterViewMediator>().AsInterfacesAndSelf();
        bindings.BindInstance(StandingAction.Of<ShowTryPromoCharacterPopup>(TriggerableActionTriggerType.CampaignMissionStart)).AsSelf();
        bindings.BindInstance(StandingAction.Of<ShowTrySkillPopup>(TriggerableActionTriggerType.CampaignMissionStart)).AsSelf();
    }
}
