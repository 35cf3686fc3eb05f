using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Progression;
using Skyline.Units.Services;

namespace Skyline.Ui.Unlocks;

/// <summary>Leads from a skill's announcement to its place in the hero's tree.</summary>
public sealed class UnlockSkillViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    HeroScreenLinks heroScreen,
    ITimeScaleService timeScaleService,
    IViewNavigationTrackingService tracking)
    : PausingWindowMediator<UnlockSkillScreenViewModel>(windowModelsFactory, timeScaleService, tracking)
{
    protected override void OnInitialize() => ViewModel.Close.AddListener(Close);

    private void Close()
    {
        navigator.Show<BattleScreenViewModel>();
        heroScreen.ShowSkill(new SkillId(ViewModel.SkillId.Value));
    }
}
