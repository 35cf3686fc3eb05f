using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Presentation.Stands;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Skills;
using Skyline.Units.Presets;

namespace Skyline.Ui.Progression.Rewards;

/// <inheritdoc cref="IDistrictProgressionCollectRewardNotifier"/>
/// <remarks>Setting the type resets the layout: the cash amount and a hero's clips go before it, titles and other clips after it.</remarks>
public sealed class DistrictProgressionCollectRewardNotifier(
    IPopupProvider popupProvider,
    ICharacterProvider characterProvider,
    IAssetDatabase assets,
    IGadgetFactory gadgetFactory,
    ICharacterStandProgression stand,
    IContentItemViewModelFactory itemFactory,
    IDistrictProgressionProvider progressionProvider,
    RewardModels models) : IDistrictProgressionCollectRewardNotifier
{
    private DistrictProgressionCollectRewardViewModel _viewModel = null!;

    public void Notify(IContent droppedRewardContent, string? droppedRewardLabelKey, bool isNextRewardAds, DistrictId districtId)
    {
        _viewModel = popupProvider.Show<DistrictProgressionCollectRewardViewModel>();
        _viewModel.DistrictIcon.Value = assets.GetSprite(progressionProvider.GetProgression(districtId).DistrictInfo.ActiveIconId);
        _viewModel.IsNextRewardAds.Value = isNextRewardAds;
        switch (droppedRewardContent)
        {
            case ResourceContent { Resource: Cash cash }:
                _viewModel.CashAmount.Value = $"{cash.Amount}";
                _viewModel.IconImage.Value = itemFactory.CreateItemViewModel(droppedRewardContent).IconSprite.Value;
                ShowLayout(DistrictProgressionRewardViewType.Cash, id: null, owner: null);
                break;
            case CharacterContent hero:
                ShowCharacter(hero.CharacterId);
                break;
            case SkillContent skill:
                ShowSkill(skill.SkillId);
                break;
            case GadgetContent { GadgetId: var gadgetId }:
                _viewModel.IconImage.Value = assets.GetSprite(new SpriteAssetId(gadgetId));
                ShowLayout(DistrictProgressionRewardViewType.Gadget, gadgetId, characterProvider.Find(gadgetId));
                Describe(gadgetFactory.Create(gadgetId).FirstDefaultSkill!);
                break;
            case CharacterSkinProgressionRewardContent { CharacterSkinId: var skinId }:
                ShowOnStand(models.GetModel(skinId));
                ShowLayout(DistrictProgressionRewardViewType.Skin, skinId, characterProvider.Find(skinId));
                _viewModel.TitleText.SetAndNotify(droppedRewardLabelKey);
                _viewModel.SkinImage.Value = models.GetPicture(skinId);
                break;
            default:
                throw new NotImplementedException($"The content type {droppedRewardContent.GetType().Name} is not supported");
        }
    }

    private void ShowCharacter(CharacterId characterId)
    {
        var model = models.GetModel(characterId);
        ShowOnStand(model);
        _viewModel.HeroVideoClips = models.GetClips(characterId);
        ShowLayout(DistrictProgressionRewardViewType.Character, characterId, owner: null);
        _viewModel.TitleText.SetAndNotify(model.Preset.LocalizedName!.FraseKey);
    }

    private void ShowSkill(SkillId skillId)
    {
        var owner = characterProvider.Find(skillId)!;
        var skill = owner.Skills.First(owned => owned.Id == skillId);
        _viewModel.SkillSprite.Value = assets.GetSprite(skill.IconId);
        _viewModel.ComboViewModels.Value = SkillComboViewModel.GetComboViewModels(skill.ComboSequence, assets);
        ShowLayout(DistrictProgressionRewardViewType.Skill, skillId, owner);
        Describe(skill);
    }

    private void ShowLayout(DistrictProgressionRewardViewType type, string? id, Character? owner)
    {
        _viewModel.Type.SetAndNotify(type);
        _viewModel.Id.Value = id;
        _viewModel.TitleImage.Value = owner is null ? null : assets.GetSprite(owner.CurrentSkin!.CharactersListIconId);
    }

    private void Describe(Skill skill)
    {
        _viewModel.TitleText.SetAndNotify(skill.LocalizedNameKey);
        _viewModel.SkillDescription.SetAndNotify(skill.LocalizedDescriptionKey);
        _viewModel.VideoClip.SetAndNotify(models.GetClip(skill));
    }

    private void ShowOnStand((UnitPreset Preset, Skin Skin) model)
    {
        stand.SetCharacter(model.Preset, model.Skin);
        stand.SetActive(true);
        stand.SetCharacterVisibility(true);
    }
}
