using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;
using Skyline.Services.Scenes;
using Skyline.Units.Player;
using Skyline.Utilities;

namespace Skyline.World.Streaming;

/// <summary>Centres the grid on the player, and runs it only while a scene is loaded.</summary>
public sealed class SceneGridController(SignalBus signalBus, ISceneGridService gridService, IPlayerProvider playerProvider)
    : INeedInitialize, IDisposable
{
    public void Initialize()
    {
        gridService.SetObserver(new PlayerSceneGridObserver(playerProvider));
        signalBus.Subscribe<SceneLoadedSignal>(Activate);
        signalBus.Subscribe<CampaignMissionReloadSceneSignal>(Deactivate);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<SceneLoadedSignal>(Activate);
        signalBus.Unsubscribe<CampaignMissionReloadSceneSignal>(Deactivate);
    }

    private void Activate() => gridService.SetActive(true);

    private void Deactivate()
    {
        gridService.SetActive(false);
        gridService.RemoveGrid();
    }
}
