using System.Globalization;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Upgrades;
using Skyline.Services.Ads;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Ads;
using Skyline.Ui.Rewards.Results;
using Skyline.Units.Presets;
using ViewMode = Skyline.Ui.Rewards.HeroUnlock.LevelRewardsHeroUnlockView.ViewMode;

namespace Skyline.Ui.Rewards.HeroUnlock;

/// <summary>Shows the parts earned toward the next hero, and offers a boost or the hero. Without parts it closes at once.</summary>
public sealed class LevelRewardsHeroUnlockViewMediator(
    IWindowModelsFactory windowModelsFactory, FinishedMission mission, IAdsService adsService, RewardedAdProcessingUiWrapper adWrapper,
    IAssetDatabase assetDatabase, ICharacterUnlockProvider unlockProvider, ICharacterProvider characterProvider,
    IInventoryService inventoryService, ICharacterService characterService, ICharacterUpgradeService upgradeService,
    IGameFeaturesConfiguration features, ICampaignProgressProvider campaignProgressProvider, ICharacterUnlockPartsApplier partsApplier,
    IUnitsDatabase units, IViewNavigationTrackingService tracking) : ViewNavigationTrackingMediator(tracking), IInitialize
{
    private const string HeroOpenSpeedUp = "HeroOpenSpeedUp";

    private LevelRewardsHeroUnlockViewModel _viewModel = null!;

    private int HeldParts => unlockProvider.Get().NextCharacter is { } hero ? inventoryService.GetCharacterParts(hero).Amount : 0;

    private int RequiredParts => unlockProvider.Get().GetCharacterPartsRequired()!.Amount;

    private ViewMode Mode => (characterService.CanUnlockNext(), _viewModel.IsBoostActivated.Value) switch
    {
        (true, true) => ViewMode.HireAfterBoost,
        (true, false) => ViewMode.Hire,
        (false, true) => ViewMode.OpenAfterBoost,
        _ => features.IsCharacterUnlockBoostEnabled ? ViewMode.OpenWithBoost : ViewMode.Open,
    };

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<LevelRewardsHeroUnlockViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.Hire.AddListener(Hire);
        _viewModel.Boost.AddListener(Boost);
        _viewModel.Close.AddListener(Close);
        _viewModel.GetPremiumBonus.AddListener(FillToHeldParts);
    }

    public override void Enable()
    {
        adsService.ThrottleInterstitial(ThrottleReason.ThrottleByRewardedScreen);
        var unlock = unlockProvider.Get();
        if (unlock.NextCharacter is not { } hero || campaignProgressProvider.Get().LevelsCompleted < unlock.GetCampaignLevelRequired()
            || HeldParts < 1)
        {
            Close();
            return;
        }

        base.Enable();
        var skin = characterProvider.Get(hero).CurrentSkin!;
        _viewModel.Type.Value = mission.CompleteType;
        _viewModel.HeroName.Value = units.Get(new UnitId(hero)).Name;
        _viewModel.HeroSprite.Value = assetDatabase.GetSprite(skin.LevelRewardIconId);
        _viewModel.HeroGlowSprite.Value = assetDatabase.GetSprite(skin.LevelRewardGlowIconId);
        _viewModel.CurrentProgress.Value = ProgressOf(HeldParts - partsApplier.GetCurrentCharacterParts()!.Amount);
        _viewModel.NewProgress.Value = ProgressOf(HeldParts);
        _viewModel.IsBoostActivated.Value = false;
        var boost = Math.Round(Math.Min(unlock.BoostPercent, 1 - _viewModel.NewProgress.Value) * 100);
        _viewModel.BoostText.Value = string.Create(CultureInfo.InvariantCulture, $"+{boost}%");
        _viewModel.Show.Execute(null);
        PlayMode();
    }

    public override void Disable()
    {
        base.Disable();
        adWrapper.Dispose(invokeFailAction: true);
    }

    private float ProgressOf(int parts) => Math.Clamp((float)parts / RequiredParts, 0f, 1f);

    private void PlayMode()
    {
        _viewModel.Mode.Value = Mode;
        _viewModel.PlayShowAnimation.Execute();
    }

    private void FillToHeldParts()
    {
        _viewModel.CurrentProgress.Value = _viewModel.NewProgress.Value;
        _viewModel.NewProgress.Value = ProgressOf(HeldParts);
    }

    private void Boost()
    {
        _viewModel.IsBoostActivated.Value = true;
        adWrapper.Watch(_viewModel.BoostButton, HeroOpenSpeedUp + mission.PlacementSuffix, () =>
        {
            characterService.ApplyUnlockBoost();
            FillToHeldParts();
            PlayMode();
        });
    }

    private void Hire()
    {
        upgradeService.UnlockNextCharacter();
        Close();
    }

    private void Close() => _viewModel.Hide.Execute(null);
}
