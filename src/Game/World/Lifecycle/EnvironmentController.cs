using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Guidance.Tutorials;
using Skyline.Guidance.Tutorials.Skills;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Services;
using Skyline.Missions.Flow;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Input;
using Skyline.Services.Review;
using Skyline.Services.Scenes;
using Skyline.Units.Services;
using Skyline.World.Cars;
using Skyline.World.Districts;
using Skyline.World.Streaming.Objects;
using Skyline.World.TrafficLights;

namespace Skyline.World.Lifecycle;

/// <summary>Switches the world's services on and off as missions start and end.</summary>
public sealed class EnvironmentController(
    SignalBus signalBus,
    IWebHandlesScanner webHandlesScanner,
    IEnemiesCombatHighlighter enemiesHighlighter,
    ISkillTutorialController skillTutorial,
    ITutorialService tutorialService,
    IConfigProviderService configProvider,
    IGameFeaturesConfiguration features,
    IInputManager inputManager,
    IPlayerInputActivator playerInputActivator,
    IEnvironmentCleanupService cleanupService,
    ICarTrafficService carTrafficService,
    ITrafficLightService trafficLightService,
    IRateUsService rateUsService,
    IDynamicObjectsService dynamicObjectsService,
    IDistrictManager districtManager) : IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        signalBus.Subscribe<SceneLoadedSignal>(trafficLightService.SynchronizeLights).AddTo(_subscriptions);
        signalBus.Subscribe<SceneLoadedSignal>(districtManager.SetupDistricts).AddTo(_subscriptions);
        signalBus.Subscribe<MissionRestartSignal>(ResetTraffic).AddTo(_subscriptions);
        signalBus.Subscribe<RevivePlayerFailSignal>(ResetTraffic).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignStateChangedSignal>(OnCampaignStateChanged).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionReloadSceneSignal>(cleanupService.PrepareForNewScene).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionCompleteStartSignal>(DisablePlayerInput).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionPreparedSignal>(AskForReview).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private void OnCampaignStateChanged(CampaignStateChangedSignal signal)
    {
        if (signal.State == BattleLoopState.Started)
        {
            StartMission();
        }
        else
        {
            EndMission();
        }
    }

    private void StartMission()
    {
        webHandlesScanner.Enable();
        enemiesHighlighter.Enable();
        districtManager.SetupDistricts();
        if (IsSkillTutorialPending())
        {
            skillTutorial.Start();
        }

        inputManager.SetActive(true);
        playerInputActivator.IsActivePlayerInput = true;
    }

    private void EndMission()
    {
        webHandlesScanner.Disable();
        enemiesHighlighter.Disable();
        skillTutorial.Stop();
        DisablePlayerInput();
    }

    private bool IsSkillTutorialPending() => features.IsSkillTutorialEnabled
        && configProvider.Get<TutorialConfiguration>()!.Skills.TutorialSequences
            .Any(sequence => !tutorialService.GetCompletedSequences().Contains(sequence.Name));

    private void ResetTraffic()
    {
        carTrafficService.Clear();
        dynamicObjectsService.Clear();
        trafficLightService.SynchronizeLights();
    }

    private void DisablePlayerInput() => playerInputActivator.IsActivePlayerInput = false;

    private void AskForReview() => rateUsService.TryShowRateUs();
}
