using Skyline.Engine.Core;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Progression;
using Skyline.Units.Services;

namespace Skyline.Ui.Unlocks;

/// <summary>Leads from a skin's notice to the next one, back to play, or to the hero's skins.</summary>
public sealed class UnlockSkinViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    Runtime runtime,
    CharacterSkinUnlockNotificationService notifications,
    HeroScreenLinks heroScreen,
    ITimeScaleService timeScaleService,
    IViewNavigationTrackingService tracking)
    : PausingWindowMediator<UnlockSkinScreenViewModel>(windowModelsFactory, timeScaleService, tracking)
{
    public const float DelayTimeLimit = 2f;

    private double _shownAt;

    protected override void OnInitialize() => ViewModel.Close.AddListener(Close);

    protected override void OnShown() => _shownAt = runtime.Clock.UnscaledTime;

    private void Close()
    {
        if (!ViewModel.WithTimer.Value)
        {
            navigator.Show<BattleScreenViewModel>();
            heroScreen.ShowSkin(new CharacterSkinId(ViewModel.SkinId.Value));
        }
        else if (runtime.Clock.UnscaledTime - _shownAt >= DelayTimeLimit && !notifications.TryShowSkinNotification())
        {
            navigator.Show<BattleScreenViewModel>();
        }
    }
}
