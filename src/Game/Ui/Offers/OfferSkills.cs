using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Offers;
using Skyline.Metagame.Features.Skills;
using Skyline.Ui.Heroes.Skills;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Ui.Offers;

/// <summary>Finds and shows the skill in an offer.</summary>
public sealed class OfferSkills(
    IOfferService offerService, IContentPackConfiguration contentPacks, ICharacterProvider characterProvider, IAssetDatabase assetDatabase)
{
    /// <summary>Draws one of the skills that an offer may hold: one that the player lacks, while there is one.</summary>
    public Skill? Draw(Offer offer) => contentPacks.GetContentDrop(offer.ContentPackId)
        .Select(static entry => entry.Drop.Content).OfType<SkillContent>()
        .Select(content => characterProvider.Find(content.SkillId)?.FindOrCreateNotObtainedSkill(content.SkillId)).OfType<Skill>()
        .Shuffle(RandomServiceProvider.GetDefault())
        .MinBy(static skill => skill.IsObtained);

    /// <summary>The offer's first skill, unless the player has it.</summary>
    public Skill? FindMissing(OfferId offerId) =>
        offerService.GetContent(offerId).Select(static item => item.Content).OfType<SkillContent>().FirstOrDefault() is { } content
            ? FindMissing(content.SkillId)
            : null;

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
