using Skyline.Engine.Core.Injection;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.Respawn;
using Skyline.Ui.Hud.Squad;

namespace Skyline.Ui.Framework.Windows;

/// <summary>Binds the mediators of all windows; they start in this order.</summary>
public sealed class ViewMediatorInstaller : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        TechFunnelLogger.WriteEvent("ViewMediatorInstaller.Begin");
        bindings.Bind<LoadingScreenViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<CinematicFadePopupMediator>().AsInterfacesAndSelf();
        bindings.Bind<HeroSquadViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<PlayerStatusPresenter>().AsSelf();
        bindings.Bind<ProgressionButtonPresenter>().AsSelf();
        bindings.Bind<BattleScreenViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<RespawnViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<InputPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<FadePopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<EmptyScreenMediator>().AsInterfacesAndSelf();
        TechFunnelLogger.WriteEvent("ViewMediatorInstaller.End");
    }
}
