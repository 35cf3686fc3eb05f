using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Presentation.Stands;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Rewards;
using Skyline.Units.Presets;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Ui.Progression.LevelUp;

/// <inheritdoc cref="IDistrictProgressionLevelUpNotifier"/>
/// <remarks>Setting the type resets the layout: the cash amount and a hero's clips go before it, titles and other clips after it.</remarks>
public sealed class DistrictProgressionLevelUpNotifier(
    IUINavigator navigator,
    IAssetDatabase assets,
    IGadgetFactory gadgetFactory,
    IDistrictProgressionService progressionService,
    IDistrictProgressionProvider progressionProvider,
    IUnitStand stand,
    RewardModels models) : IDistrictProgressionLevelUpNotifier
{
    private const int RandomSkillCount = 3;
    private static readonly Vector3 CharacterScale = new(0.7f);
    private static readonly Vector3 CharacterPosition = new(0f, 0.325f, 0f);

    private DistrictProgressionLevelUpViewModel _viewModel = null!;

    public void Notify(DistrictId districtId)
    {
        var progression = progressionProvider.GetProgression(districtId);
        _viewModel = navigator.Show<DistrictProgressionLevelUpViewModel>();
        _viewModel.DistrictId = districtId;
        _viewModel.DistrictIcon.Value = assets.GetSprite(progression.DistrictInfo.ActiveIconId);
        _viewModel.LevelBg.Value = assets.GetSprite(progression.ViewInfo.LevelSpriteId);
        _viewModel.LevelText.Value = $"{progression.LevelInfo.Level}";
        ShowReward(progressionService.GetLastAvailableReward(districtId));
    }

    private void ShowReward(ProgressionReward reward)
    {
        switch (reward.RewardContent!.Content)
        {
            case ResourceContent { Resource: Cash cash }:
                _viewModel.CashAmount.Value = $"{cash.Amount}";
                _viewModel.Type.SetAndNotify(DistrictProgressionRewardViewType.Cash);
                break;
            case CharacterContent { CharacterId: var characterId }:
                var model = models.GetModel(characterId);
                ShowOnStand(model);
                _viewModel.HeroVideoClips = models.GetClips(characterId);
                _viewModel.Type.SetAndNotify(DistrictProgressionRewardViewType.Character);
                _viewModel.TitleText.SetAndNotify(model.Preset.LocalizedName!.FraseKey);
                break;
            case CharacterRandomSkillContent:
                FillSkillSlots();
                _viewModel.Type.SetAndNotify(DistrictProgressionRewardViewType.Skill);
                break;
            case GadgetContent { GadgetId: var gadgetId }:
                var skill = gadgetFactory.Create(gadgetId).FirstDefaultSkill!;
                _viewModel.Type.SetAndNotify(DistrictProgressionRewardViewType.Gadget);
                _viewModel.IconImage.SetAndNotify(assets.GetSprite(new SpriteAssetId(gadgetId)));
                _viewModel.VideoClip.SetAndNotify(models.GetClip(skill));
                _viewModel.TitleText.SetAndNotify(skill.LocalizedNameKey);
                break;
            case CharacterSkinProgressionRewardContent { CharacterSkinId: var skinId }:
                _viewModel.Type.SetAndNotify(DistrictProgressionRewardViewType.Skin);
                ShowOnStand(models.GetModel(skinId));
                _viewModel.SkinImage.Value = models.GetPicture(skinId);
                _viewModel.TitleText.SetAndNotify(reward.LocalizedRewardLabelKey);
                break;
            case var other:
                throw new NotImplementedException($"The content type {other.GetType().Name} is not supported");
        }
    }

    private void FillSkillSlots()
    {
        var skills = progressionService.GetRandomSkills(RandomSkillCount).Shuffle(RandomServiceProvider.GetDefault()).ToArray();
        foreach (var (index, slot) in _viewModel.SkillSlots.Index())
        {
            slot.Object.IsActive = index < skills.Length;
            if (skills.ElementAtOrDefault(index) is { } skill)
            {
                slot.SetData(assets.GetSprite(skill.IconId), models.GetClip(skill), skill.LocalizedNameKey);
            }
        }
    }

    private void ShowOnStand((UnitPreset Preset, Skin Skin) model)
    {
        stand.SetCharacter(model.Preset, model.Skin);
        stand.SetActive(true);
        stand.SetCharacterVisibility(true);
        stand.SetProgressionPreset(true);
        stand.SetBlackoutPercent(100f);
        stand.SetCharacterPosition(CharacterPosition);
        stand.SetCharacterScale(CharacterScale);
    }
}
