/*
 * Undoes what a cinematic leaves behind, driven by two mission signals. The cleared signal
 * restores at once. The completed signal waits for an active cutscene to end, restores at once if
 * there is none but the mission has a complete screen, and otherwise does nothing.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases.Screens;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Missions.Cutscenes;

/// <summary>Gives back hero, camera and HUD when a mission ends, whichever cinematic step it had reached.</summary>
public sealed class CinematicCleanup(
    SignalBus signalBus,
    ICutsceneManager cutsceneManager,
    IPlayerProvider playerProvider,
    IWindowProvider windowProvider,
    ICurrentMissionInfoProvider missions) : IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        signalBus.Subscribe<CampaignMissionCompleteEndSignal>(OnMissionCompleted).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionClearedSignal>(Restore).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    /// <summary>A cutscene that ends the mission plays on until the results cover it.</summary>
    private void OnMissionCompleted()
    {
        if (cutsceneManager.CutsceneObject is { IsActive: true })
        {
            // Restore takes itself off this event again, so it runs once per wait. By then the
            // manager has already destroyed the cutscene, and the destroy call in Restore returns
            // early.
            cutsceneManager.OnComplete += Restore;
        }
        else if (missions.CurrentMissionInfo is { HasCompleteScreen: true })
        {
            // A forced completion may leave a fade over the results.
            Restore();
        }
    }

    private void Restore()
    {
        // Removing a handler that was not added does nothing, so the direct paths may run this
        // too.
        cutsceneManager.OnComplete -= Restore;
        // Stopping a playing timeline completes its rebinders, one of which may switch back to the
        // previous hero, so the player is read only afterwards.
        cutsceneManager.DestroyCutscene();
        foreach (var screen in MissionScreensUtility.MakeVisibleMissionScreensConfig)
        {
            ScreenHelper.SetActiveScreen(windowProvider, screen with { ScreenShowType = ScreenShowType.MakeVisible });
        }

        ScreenHelper.SetActiveScreens(windowProvider, MissionScreensUtility.HideFadeScreenConfig);
        if (playerProvider.Player is { IsExist: true } player)
        {
            player.State.Attributes.TryRemove(UnitAttributesUtility.CinematicPlaying);
            player.State.Attributes.TryRemove(UnitAttributesUtility.ForceInBattle);
            player.Movement.DisableRootMotion = false;
        }
    }
}
