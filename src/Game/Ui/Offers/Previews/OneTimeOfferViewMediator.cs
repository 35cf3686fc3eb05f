using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Skills;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Offers.Previews;

/// <summary>Presents the skill that is featured for the number of completed levels, unless the player has it.</summary>
public sealed class OneTimeOfferViewMediator(
    IWindowModelsFactory windowModelsFactory,
    ICampaignConfiguration campaignConfiguration,
    ICampaignLevelProvider campaignLevelProvider,
    OfferSkills skills,
    IViewNavigationTrackingService tracking) : OfferViewMediator<OneTimeOfferViewModel>(windowModelsFactory, tracking)
{
    protected override bool CanShow() => FindSkill() is not null;

    protected override void OnShown() => skills.FillSkillPreviewViewModel(ViewModel.Skill, FindSkill()!);

    private Skill? FindSkill() =>
        campaignConfiguration.GetOneTimeOffers(campaignLevelProvider.LevelsCompleted) is [var offer, ..] ? skills.FindMissing(offer) : null;
}
