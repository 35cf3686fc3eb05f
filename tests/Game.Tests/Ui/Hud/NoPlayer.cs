using Skyline.Ai;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Core.Injection;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Tests.Ui.Hud;

/// <summary>For parts of the HUD that make way for fighters, and for which there is nobody.</summary>
internal sealed class NoPlayer : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        IUnit[] nobody = [];
        bindings.BindInstance(Dummy.Of<IPlayerProvider>()).As<IPlayerProvider>();
        bindings.BindInstance(Dummy.Of<IBotTargetsStorage>(("Targets", nobody))).As<IBotTargetsStorage>();
        bindings.BindInstance(Dummy.Of<IActiveEnemyProvider>(("AliveEnemies", nobody), ("AllEnemies", nobody))).As<IActiveEnemyProvider>();
        bindings.Bind<HudSpace>().AsInterfacesAndSelf();
    }
}
