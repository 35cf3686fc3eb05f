using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.TestSupport;
using Skyline.Units.Player;

namespace Skyline.Tests.Ui.Hud;

/// <summary>For parts of the HUD that make way for fighters, and for which there is nobody.</summary>
internal sealed class NoPlayer : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        bindings.BindInstance(Dummy.Of<IPlayerProvider>()).As<IPlayerProvider>();
        bindings.BindInstance(Dummy.Of<IActiveEnemyProvider>()).As<IActiveEnemyProvider>();
    }
}
