using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Offers;
using Skyline.Metagame.Features.Skills;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Offers;

/// <summary>Finds and shows the skill in an offer.</summary>
public sealed class OfferSkills(IOfferService offerService, ICharacterProvider characterProvider, IAssetDatabase assetDatabase)
{
    /// <summary>The offer's first skill.</summary>
    public Skill? Find(OfferId offerId) =>
        offerService.GetContent(offerId).Select(static item => item.Content).OfType<SkillContent>().FirstOrDefault() is { } content
            ? characterProvider.Find(content.SkillId)?.FindOrCreateNotObtainedSkill(content.SkillId)
            : null;

    /// <summary>The offer's first skill, unless the player has it.</summary>
    public Skill? FindMissing(OfferId offerId) => Find(offerId) is { } skill ? FindMissing(skill.Id) : null;

    /// <summary>The skill, unless the player has it.</summary>
    public Skill? FindMissing(SkillId skillId) =>
        characterProvider.Find(skillId) is { IsOwned: true } hero
        && hero.FindOrCreateNotObtainedSkill(skillId) is { IsObtained: false } skill ? skill : null;

    public void FillSkillPreviewViewModel(SkillPreviewViewModel preview, Skill skill)
    {
        preview.Fill(skill, assetDatabase);
        preview.SkillIconViewModel.SkillState.Value = SkillIconViewModel.SkillUpgradeState.MaxLevel;
    }
}
