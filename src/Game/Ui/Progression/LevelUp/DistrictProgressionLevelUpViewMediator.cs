using System.Numerics;
using Skyline.Presentation.Stands;
using Skyline.Services.Ads;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Rewards;
using Skyline.Ui.Progression.Screen;
using Skyline.Units.Services;

namespace Skyline.Ui.Progression.LevelUp;

/// <summary>Pauses the game for a level-up and leads on to the track, where the reward is collected.</summary>
public sealed class DistrictProgressionLevelUpViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    IWindowProvider windowProvider,
    IUnitStand stand,
    IAdsService adsService,
    ITimeScaleService timeScaleService,
    IViewNavigationTrackingService tracking)
    : PausingWindowMediator<DistrictProgressionLevelUpViewModel>(windowModelsFactory, timeScaleService, tracking)
{
    protected override void OnInitialize() => ViewModel.Close.AddListener(Close);

    protected override void OnShown() => adsService.ThrottleInterstitial(ThrottleReason.ThrottleByRewardedScreen);

    protected override void OnHidden()
    {
        if (ViewModel.Type.Value is DistrictProgressionRewardViewType.Skin or DistrictProgressionRewardViewType.Character)
        {
            stand.SetActive(false);
            stand.SetProgressionPreset(false);
            stand.SetCharacterPosition(Vector3.Zero);
            stand.SetCharacterScale(Vector3.One);
        }
    }

    private void Close()
    {
        navigator.Back();
        navigator.ShowProgression(windowProvider, ViewModel.DistrictId, "ProgressionLevelUp");
    }
}
