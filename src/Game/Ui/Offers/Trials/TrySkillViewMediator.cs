using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Ui.Hud;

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
    HudWindows hud,
    TrialServices services) : TrialViewMediator<TrySkillViewModel>("TrySkill", services)
{
    protected override bool CanShow() => FindSkill() is not null;

    protected override void Fill() => ViewModel.Skill.Fill(FindSkill()!, assetDatabase);

    protected override void Grant()
    {
        skillService.ObtainTemporary(new SkillId(ViewModel.Skill.SkillId.Value));

        // The controls make their buttons as they open, and the hero may have had no skill of this family.
        var controls = hud.Get(HudGroup.Controls);
        hud.Hide(controls);
        hud.Show(controls);
    }

    private Skill? FindSkill() => campaignConfiguration.GetSkillsForTrying(campaignLevelProvider.CurrentLevel)
        .Where(skill => skillConfiguration.GetCharacter(skill) == characterService.GetSelected().Id)
        .Select(skills.FindMissing)
        .FirstOrDefault(static skill => skill is not null);
}
