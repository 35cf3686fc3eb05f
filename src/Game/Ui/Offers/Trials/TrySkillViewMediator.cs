using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;

namespace Skyline.Ui.Offers.Trials;

/// <summary>Lends the first skill that the campaign level lists for the selected hero and that the player lacks.</summary>
public sealed class TrySkillViewMediator(
    ICampaignConfiguration campaignConfiguration,
    ICampaignLevelProvider campaignLevelProvider,
    ICharacterSkillConfiguration skillConfiguration,
    ICharacterService characterService,
    ICharacterSkillService skillService,
    IAssetDatabase assetDatabase,
    OfferSkills skills,
    TrialServices services) : TrialViewMediator<TrySkillViewModel>("TrySkill", services)
{
    protected override bool CanShow() => FindSkill() is not null;

    protected override void Fill() => ViewModel.Skill.Fill(FindSkill()!, assetDatabase);

    protected override void Grant() => skillService.ObtainTemporary(new SkillId(ViewModel.Skill.SkillId.Value));

    private Skill? FindSkill() => campaignConfiguration.GetSkillsForTrying(campaignLevelProvider.CurrentLevel)
        .Where(skill => skillConfiguration.GetCharacter(skill) == characterService.GetSelected().Id)
        .Select(skills.FindMissing)
        .FirstOrDefault(static skill => skill is not null);
}
