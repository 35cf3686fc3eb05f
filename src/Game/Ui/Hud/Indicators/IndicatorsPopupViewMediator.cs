using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Guidance;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Phases;
using Skyline.Movement.Anchors;
using Skyline.Ui.Framework.Windows;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Utilities.Signals;
using Skyline.World.Cars;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>Adds and removes markers as signals ask for them, and follows the zip point.</summary>
public sealed class IndicatorsPopupViewMediator(
    IPopupProvider popupProvider,
    IWebPositionProvider webPositionProvider,
    ISignalObservable signalBus,
    ISpawnPointsProvider spawnPointsProvider,
    IConfigProviderService configProvider,
    IMissionCarsRepository missionCarsRepository,
    IPlayerProvider playerProvider,
    ITutorialTargetObjectRegistry tutorialTargetObjectRegistry) : IViewMediator, IInitialize, ITick
{
    public const string ChaseCarIndicatorName = "ChaseCar_IndicatorPoint";
    public const string ZipButtonPointName = "WebStrikeButton_LineTutorialPont";

    private IndicatorsPopupViewModel _viewModel = null!;
    private bool _isActive;

    private IndicatorsConfig IndicatorsConfig => configProvider.Get<IndicatorsConfig>()!;

    public void Initialize()
    {
        _viewModel = popupProvider.Get<IndicatorsPopupViewModel>();
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        signalBus.Subscribe<ShowMissionIndicatorSignal>(ShowCampaignMissionIndicator);
        signalBus.Subscribe<HideMissionIndicatorSignal>(signal => RemoveIndicator(signal.IndicatorId));
        signalBus.Subscribe<ClearMissionIndicatorsSignal>(ClearMissionIndicators);
        signalBus.Subscribe<ShowAlertSignal>(ShowAlert);
        signalBus.Subscribe<HideAlertSignal>(signal => Find(signal.Name)?.RemoveIndicator.Execute());
        signalBus.Subscribe<ShowInteractableObjectHighlightSignal>(
            signal => ShowMissionIndicatorOnTransform(signal.Transform, signal.IndicatorId, signal.IndicatorType));
        signalBus.Subscribe<HideInteractableObjectHighlightSignal>(signal => RemoveIndicator(signal.IndicatorId));
        signalBus.Subscribe<CharacterSkinSelectedSignal>(UpdatePlayerTransform);
    }

    public void Enable()
    {
        _isActive = true;
        playerProvider.OnSpawnPlayer -= SpawnPlayer;
        playerProvider.OnSpawnPlayer += SpawnPlayer;

        // The hero may have been replaced while the HUD was hidden.
        UpdatePlayerTransform();
        _viewModel.Show.Execute(null);
    }

    public void Disable()
    {
        _isActive = false;
        playerProvider.OnSpawnPlayer -= SpawnPlayer;
    }

    public void Tick()
    {
        if (!_isActive)
        {
            return;
        }

        var isVisible = webPositionProvider is { HasZipPoint: true, IsEnemyZipPoint: false };
        if (isVisible)
        {
            _viewModel.WebIndicatorPosition.Value = webPositionProvider.CurrentZipPoint.Point;
        }

        _viewModel.IsWebIndicatorVisible.Value = isVisible;
    }

    private void SpawnPlayer(IUnit player) => UpdatePlayerTransform();

    private void UpdatePlayerTransform()
    {
        foreach (var model in _viewModel.Indicators)
        {
            model.PlayerTransform.Value = playerProvider.Player?.Body.Transform;
        }
    }

    private void ShowCampaignMissionIndicator(ShowMissionIndicatorSignal signal)
    {
        if (signal.Type == MissionType.ChaseCar)
        {
            Runtime.Current.Tasks.Run(ShowChaseCarIndicatorAsync(signal.IndicatorType), "Marking the fleeing car");
            return;
        }

        try
        {
            ShowMissionIndicatorOnTransform(spawnPointsProvider.Get(signal.Point).Transform, signal.Point.ToString(), signal.IndicatorType);
        }
        catch (Exception error)
        {
            // A marker that can't be shown must not end the mission that asked for it.
            Log.Error($"The indicator at {signal.Point}", error);
        }
    }

    private async Task ShowChaseCarIndicatorAsync(IndicatorType type)
    {
        await Runtime.Current.Tasks.Until(() => missionCarsRepository.HidingFromChaseCar?.Handle is not null);
        var car = missionCarsRepository.HidingFromChaseCar!;
        _viewModel.CarIndicator.Value = FindTutorialElement(ChaseCarIndicatorName);
        _viewModel.ZipButton.Value = FindTutorialElement(ZipButtonPointName);
        ShowMissionIndicatorOnTransform(car.Handle!.Object, car.Id, type);
    }

    private Element? FindTutorialElement(string tag) =>
        tutorialTargetObjectRegistry.FindTargetObjects(tag) is [var first, ..] ? first.Get<Element>() : null;

    private void ShowMissionIndicatorOnTransform(SceneObject target, string id, IndicatorType type)
    {
        if (Find(id) is { } existing)
        {
            existing.Target.Value = target;
        }
        else
        {
            AddIndicator(type, id, target);
        }
    }

    private void ShowAlert(ShowAlertSignal signal)
    {
        var type = signal.Unit is null ? IndicatorType.ObjectOfInterest : IndicatorType.EnemyAlert;
        if (Find(signal.Name) is not null || AddIndicator(type, signal.Name, signal.Target) is not { } model)
        {
            return;
        }

        model.RemoveIndicator.AddListener(Remove);
        signal.Unit?.DeathHandler.OnDead += Remove;

        void Remove()
        {
            signal.Unit?.DeathHandler.OnDead -= Remove;
            RemoveIndicator(signal.Name);
        }
    }

    /// <summary>Null where the type has no settings or there is no player.</summary>
    private IndicatorViewModel? AddIndicator(IndicatorType type, string id, SceneObject target)
    {
        if (IndicatorsConfig.Get(type) is not { } settings || playerProvider.Player is not { } player)
        {
            return null;
        }

        var model = IndicatorViewModel.Create(settings, id, target, player.Body.Transform);
        _viewModel.AddIndicator.Execute(model);
        _viewModel.Indicators.Add(model);
        return model;
    }

    private IndicatorViewModel? Find(string id) => _viewModel.Indicators.FirstOrDefault(model => model.Id.Value == id);

    private void RemoveIndicator(string id)
    {
        _viewModel.RemoveIndicator.Execute(id);
        if (Find(id) is { } model)
        {
            _viewModel.Indicators.Remove(model);
        }
    }

    /// <summary>Removes alerts and highlights too.</summary>
    private void ClearMissionIndicators()
    {
        foreach (var model in _viewModel.Indicators.ToArray())
        {
            // Or an alert would go on listening to its unit.
            model.RemoveIndicator.Execute();
        }

        _viewModel.ClearAllIndicators.Execute();
        _viewModel.Indicators.Clear();
    }
}
