/*
 * Runs the game between missions, driven by three signals. A loaded scene spawns the chosen hero,
 * a completed login starts the handover that ends in player control, and a failed revival spawns
 * him again at the start. Tick meanwhile heals the squad after a quiet spell. Spawning has to come
 * before TakeControl, which relies on a player being there.
 */
using Skyline.App.Startup;
using Skyline.App.Startup.States;
using Skyline.Combat.Life;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Guidance.Actions;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Cameras;
using Skyline.Services;
using Skyline.Services.Reporting;
using Skyline.Services.Scenes;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Content.City;

/// <summary>Lets the player roam the city as the chosen hero, without any mission.</summary>
public sealed class FreeRoaming(
    Runtime runtime,
    SignalBus signalBus,
    GameStateMachine start,
    INativeServicesInitializer nativeServices,
    ITriggerableActionsQueueController triggerableActions,
    IWindowProvider windowProvider,
    IUINavigator navigator,
    IPlayerFactory playerFactory,
    IPlayerProvider playerProvider,
    IHeroesSquadService heroesSquadService,
    ICameraManager cameraManager,
    IWebHandlesScanner webHandlesScanner) : IInitialize, ITick, IDisposable
{
    /// <summary>After so many seconds without a fight the squad is well again, as it is after a mission.</summary>
    private const float SecondsToRecover = 6f;

    private static readonly SpawnPointId Start = new("MeridianPlaza");
    /// <summary>
    /// Seconds without battle since the last reset; a fight, a dead or missing hero, and a finished
    /// wait set it back to zero.
    /// </summary>
    private float _calm;

    public void Initialize()
    {
        signalBus.Subscribe<SceneLoadedSignal>(SpawnHero);
        signalBus.Subscribe<LoginCompleteSignal>(Begin);
        signalBus.Subscribe<RevivePlayerFailSignal>(StartAnew);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<SceneLoadedSignal>(SpawnHero);
        signalBus.Unsubscribe<LoginCompleteSignal>(Begin);
        signalBus.Unsubscribe<RevivePlayerFailSignal>(StartAnew);
    }

    public void Tick()
    {
        // Starting over here means that a revived hero waits the full time before the squad is
        // healed.
        if (playerProvider.Player is not { IsExist: true } hero || UnitUtils.HasAnyAttribute(hero, UnitAttributesUtility.DeadAttributes))
        {
            _calm = 0f;
            return;
        }

        Recover(hero);
    }

    private void Recover(IUnit hero)
    {
        _calm = hero.State.InBattle.Value ? 0f : _calm + runtime.Clock.FrameTime;
        if (_calm < SecondsToRecover)
        {
            return;
        }

        // Reset even if nobody is hurt, so health is looked at once per six quiet seconds. A
        // member hurt outside battle one second after a look is healed five seconds later.
        _calm = 0f;
        if (heroesSquadService.Members.Any(static member => member.HealthNormalized.Value < 1f))
        {
            heroesSquadService.RestoreSquadHealth();
            hero.Animator.ShowRestoreHealthEffect(RestoreHealthMethod.PickUp);
        }
    }

    private void SpawnHero()
    {
        // Scenes without a PlayerSpawnPoint get no hero. If there are several, the first one found
        // supplies the places.
        if (runtime.Scenes.FindAll<PlayerSpawnPoint>() is not [var places, ..])
        {
            return;
        }

        playerFactory.SpawnPlayer(heroesSquadService.SelectedMember);
        // The factory doesn't get the place, so the hero is moved right after spawning.
        var place = places.Get(Start);
        playerProvider.Player!.Body.Transform!.SetPositionAndRotation(place.Position, place.Rotation);
    }

    /// <summary>
    /// The camera is turned last, to look the way the new hero faces.
    /// </summary>
    private void StartAnew()
    {
        SpawnHero();
        TakeControl();
        cameraManager.PlayerCamera.SetLookDirection(playerProvider.Player!.Body.Forward);
    }

    /// <summary>
    /// Handed to the task runner, so the signal's other subscribers needn't wait for the handover.
    /// </summary>
    private void Begin() => runtime.Tasks.Run(start.Watch(HandOver), "Handing the game over to the player");

    private async Task HandOver()
    {
        windowProvider.ShowProgress(1f);
        // Gives the full progress bar a frame to show before the popup is hidden.
        await runtime.Tasks.NextFrame();
        // After a failed start the method ends here: the loading popup stays and the player gets
        // no control.
        if (start.HasFailed)
        {
            return;
        }

        Analytics.GameLoaded();
        nativeServices.InitializeServices();
        windowProvider.GetPopup<LoadingPopupViewModel>(asSingle: true).Hide.Execute(null);
        // Awaited, so the battle screen and the input come only once the triggered actions are
        // done.
        await triggerableActions.Trigger(TriggerableActionTriggerType.GameLoaded);
        webHandlesScanner.Enable();
        navigator.Show<BattleScreenViewModel>();
        TakeControl();
    }

    private void TakeControl()
    {
        playerProvider.Player!.Input.EnableInput(true);
        signalBus.Fire(new PrepareCameraSignal());
    }
}
