using Skyline.Engine.Core.Reactive;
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
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        gridService.SetObserver(new PlayerSceneGridObserver(playerProvider));
        signalBus.Subscribe<SceneLoadedSignal>(Activate).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionReloadSceneSignal>(Deactivate).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private void Activate() => gridService.SetActive(true);

    private void Deactivate()
    {
        gridService.SetActive(false);
        gridService.RemoveGrid();
    }
}
