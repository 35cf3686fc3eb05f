using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Skills;
using Skyline.Ui.Rewards.Ads;
using Skyline.Ui.Rewards.Results;
using Skyline.Ui.Shop;
using Skyline.Units.Presets;

namespace Skyline.Ui.Rewards.SkillChoice;

/// <summary>Runs the skill choice after a mission. The mission's cash is already saved; the screen only counts it in.</summary>
public sealed class LevelRewardsSkillsViewMediator(
    IWindowModelsFactory windowModelsFactory, FinishedMission mission, LevelRewardsPresenter presenter,
    ICampaignProgressProvider campaignProgressProvider, IAssetDatabase assetDatabase, ICharacterSkillService skillService,
    IPopupProvider popupProvider, IInventoryService inventoryService,
    RewardedAdProcessingUiWrapper adWrapper, IGameFeaturesConfiguration features, ICharacterProvider characterProvider,
    IUnitsDatabase unitsDatabase, IViewNavigationTrackingService tracking) : ViewNavigationTrackingMediator(tracking), IInitialize
{
    private const int SkillsCount = 2;
    private const string SkillForAdReward = "Skill";
    private const string VelkarEvasionSkillId = "VelkarEvasion";
    private const int EvasionLevel = 2;

    private LevelRewardsSkillsViewModel _viewModel = null!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<LevelRewardsSkillsViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.CollectMissionReward.AddListener(CollectRegularReward);
        _viewModel.WatchAd.AddListener(GetBonusReward);
    }

    public override void Enable()
    {
        base.Enable();
        _viewModel.LevelRewardAmount.Value = mission.CashReward;
        _viewModel.CashMultiplier.Value = features.CashMultiplier;
        _viewModel.ShowRewardMultiplier.Value = mission.CashReward > 0;
        OfferSkills();
        UpdateCloseButton();
        presenter.Open(_viewModel);
    }

    public override void Disable()
    {
        base.Disable();
        adWrapper.Dispose(invokeFailAction: true);
    }

    private void CollectRegularReward() => presenter.CountCash(_viewModel, mission.CashReward, _viewModel.RewardTransform.Value);

    private void GetBonusReward() =>
        adWrapper.Watch(_viewModel.WatchAdButton, $"X{_viewModel.CashMultiplier.Value}{mission.PlacementSuffix}", GrantBonus);

    private void GrantBonus()
    {
        var bonus = _viewModel.LevelRewardAmount.Value * (_viewModel.CashMultiplier.Value - 1);
        inventoryService.AddCash(new Cash(bonus));
        _viewModel.ShowRewardMultiplier.Value = false;
        _viewModel.LevelRewardAmount.Value += bonus;
        presenter.CountCash(_viewModel, bonus, _viewModel.BonusRewardTransform.Value);
    }

    private void OfferSkills()
    {
        _viewModel.Skills.Clear();
        _viewModel.ClearSkills.Execute();
        var skills = skillService.GetAvailablePrioritizedSkills(features.MissionRewardSkillsPriorityOrder, SkillsCount)
            .OrderBy(static skill => skill.LevelUpPrice, PriceComparerFactory.Create(features.MissionRewardSkillsSortOrder)).ToList();
        _viewModel.ShowSkills.Value = skills.Count > 0;
        foreach (var (index, skill) in skills.Index())
        {
            _viewModel.Skills.Add(CreateItem(skill, isForAd: features.IsMissionRewardSkillForAdEnabled && index == 1));
        }
    }

    private LevelRewardsSkillViewModel CreateItem(Skill skill, bool isForAd)
    {
        var item = new LevelRewardsSkillViewModel
        {
            SkillId = skill.Id,
            HeroName = unitsDatabase.Get(new UnitId(characterProvider.Find(skill.Id)!.Id)).Name,
            SkillDescription = { Value = skill.LocalizedDescriptionKey },
            Price = { Value = PriceComparerFactory.CashOf(skill.LevelUpPrice) },
            IsAdRewardButtonEnabled = { Value = isForAd },
        };
        item.Preview.Fill(skill, assetDatabase);
        item.Preview.SkillIconViewModel.SkillState.Value = SkillIconViewModel.SkillUpgradeState.Locked;
        item.Click.AddListener(() => Buy(item));
        item.WatchAd.AddListener(() => adWrapper.Watch(item.WatchAdButton, SkillForAdReward + mission.PlacementSuffix, () =>
        {
            skillService.ObtainForFree(item.SkillId);
            OnTaken(item, isPaidByAd: true);
        }));
        return item;
    }

    private void Buy(LevelRewardsSkillViewModel item)
    {
        if (skillService.CanObtain(item.SkillId))
        {
            skillService.Obtain(item.SkillId);
            OnTaken(item, isPaidByAd: false);
        }
        else
        {
            popupProvider.Show<CashShopPopupViewModel>(null, asSingle: true);
        }
    }

    private void OnTaken(LevelRewardsSkillViewModel item, bool isPaidByAd)
    {
        var hero = characterProvider.Find(item.SkillId)!;
        var other = _viewModel.Skills.FirstOrDefault(offered => offered != item)?.SkillId.ToString() ?? "";
        Analytics.SkillUnlocked(hero.Id, item.SkillId, hero.Skills.Count, mission.PurchaseScreenType, other, isPaidByAd);
        item.IsUnlocked.Value = true;
        UpdateCloseButton();
    }

    /// <summary>Holds the player until he has the evasion skill, but only as long as he can pay for it.</summary>
    private void UpdateCloseButton() => _viewModel.IsCloseButtonEnabled.Value =
        !features.IsExitButtonHiddenWhileEvasionIsNotReceived || campaignProgressProvider.Get().LevelsCompleted != EvasionLevel
        || !_viewModel.Skills.Any(item =>
            item.SkillId == VelkarEvasionSkillId && !item.IsUnlocked.Value && skillService.CanObtain(item.SkillId));
}
