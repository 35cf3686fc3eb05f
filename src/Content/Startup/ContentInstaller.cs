using Skyline.App.Installers;
using Skyline.Content.City.Lighting;
using Skyline.Content.Combat;
using Skyline.Content.Ui.Hud.Battle;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Rewards;
using Skyline.Content.Ui.Startup;
using Skyline.Engine.Core.Injection;

namespace Skyline.Content.Startup;

/// <summary>Binds the services that the content layer adds.</summary>
internal sealed class ContentInstaller(GameContent content) : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        bindings.Bind<CityPalettes>().AsSelf();
        bindings.Bind<StoryLight>().AsInterfaces();
        bindings.Bind<HudSpace>().AsInterfacesAndSelf();
        bindings.BindObject(FloatingHints.Create(content.Kit)).AsSelf();
        bindings.BindObject(Loot.CreateSpawner()).AsSelf();
        bindings.BindObject(GlobalInstaller.Alone("Control sounds", () => new ControlSounds(content.Sounds))).AsSelf();
        bindings.BindObject(GlobalInstaller.Alone("Save failure notice", () => new SaveFailureNotice(content.Kit))).AsSelf();
        bindings.BindObject(GlobalInstaller.Alone("UI settings", BattleWindows.CreateUiSettings)).AsSelf();
    }
}
