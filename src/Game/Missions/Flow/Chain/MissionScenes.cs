using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Services.Scenes;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Units.Player;

namespace Skyline.Missions.Flow.Chain;

/// <summary>Knows in which scene each mission is played, and takes the player there.</summary>
public sealed class MissionScenes(
    SignalBus signalBus,
    ISceneService sceneService,
    SceneLoader sceneLoader,
    ISideMissionDatabase sideMissionDatabase,
    IWindowProvider windowProvider,
    IUINavigator navigator,
    IHeroesSquadService heroesSquadService,
    IPlayerFactory playerFactory)
{
    public SceneId OfSideMissions => sideMissionDatabase.DefaultScene;

    public SceneId Of(int campaignLevel) => sceneService.GetCampaignMissionSceneId(campaignLevel);

    public bool IsLoaded(SceneId scene) => scene == sceneService.CurrentSceneId;

    /// <summary>Fades out and loads the scene, which a <see cref="SceneLoadedSignal"/> then announces.</summary>
    public async Task Load(SceneId scene)
    {
        signalBus.Fire(new ClearMissionIndicatorsSignal());
        await navigator.CoverScreen(windowProvider);
        playerFactory.DestroyPlayer(resetCamera: true);
        signalBus.Fire(new CampaignMissionReloadSceneSignal());
        await sceneLoader.Load(scene, reloadCurrentScene: true);
    }

    public void SpawnPlayer() => playerFactory.SpawnPlayer(heroesSquadService.SelectedMember);
}
