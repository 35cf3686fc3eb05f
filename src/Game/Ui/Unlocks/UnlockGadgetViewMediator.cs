using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Progression;
using Skyline.Units.Services;

namespace Skyline.Ui.Unlocks;

/// <summary>Leads from a gadget's announcement to its owner's gadgets.</summary>
public sealed class UnlockGadgetViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    HeroScreenLinks heroScreen,
    ITimeScaleService timeScaleService,
    IViewNavigationTrackingService tracking)
    : PausingWindowMediator<UnlockGadgetScreenViewModel>(windowModelsFactory, timeScaleService, tracking)
{
    protected override void OnInitialize() => ViewModel.Close.AddListener(Close);

    private void Close()
    {
        navigator.Show<BattleScreenViewModel>();
        heroScreen.ShowGadget(new GadgetId(ViewModel.GadgetId.Value));
    }
}
