using Skyline.Ui.Framework.Windows;
using Skyline.Utilities;

namespace Skyline.Ui.Hud.Respawn;

/// <summary>Opens the respawn popup on request; the revive request fills it.</summary>
public sealed class RespawnViewMediator(IWindowModelsFactory windowModelsFactory, IViewNavigationTrackingService tracking)
    : ViewNavigationTrackingMediator(tracking), INeedInitialize
{
    private RespawnViewModel _respawnViewModel = null!;

    public void Initialize()
    {
        _respawnViewModel = windowModelsFactory.Build<RespawnViewModel>(asSingle: true);
        _respawnViewModel.TryShow.AddListener(_ => Enable());
        _respawnViewModel.Hide.AddListener(_ => Disable());
    }

    public override void Enable()
    {
        base.Enable();
        _respawnViewModel.Show.Execute(null);
    }
}
