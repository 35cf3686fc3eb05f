using Skyline.Engine.Core.Tasks;
using Skyline.Guidance.Actions;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Services;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Utilities;

namespace Skyline.Missions.Flow.Chain;

/// <summary>Once, after the login: starts the first mission, ends the loading screen and shows the day's announcements.</summary>
public sealed class GameOpening(
    TaskPump tasks,
    IStartupGuard startup,
    IGameStateRecovery recovery,
    IWindowProvider windowProvider,
    IUINavigator navigator,
    INativeServicesInitializer nativeServicesInitializer,
    ITriggerableActionsQueueController triggerableActions)
{
    /// <summary>Until then the loading screen covers the game.</summary>
    public bool IsOver { get; private set; }

    public Task Play(Func<Task> startMission) => startup.Watch(() => Open(startMission));

    private async Task Open(Func<Task> startMission)
    {
        TechFunnelLogger.WriteEventOnes("StartMission.Begin");
        await startMission();
        TechFunnelLogger.WriteEventOnes("StartMission.End");
        if (startup.HasFailed)
        {
            return;
        }

        nativeServicesInitializer.InitializeServices();
        Analytics.GameLoaded();
        windowProvider.GetPopup<LoadingPopupViewModel>(asSingle: true).UpdateProgress.Execute(1f, 0f, 0f);
        await tasks.NextFrame();
        await triggerableActions.Trigger(TriggerableActionTriggerType.GameLoaded);
        navigator.Show<BattleScreenViewModel>();
        IsOver = true;
        recovery.KeepAsLastGoodCopy();
        TechFunnelLogger.WriteEventOnes("GameLoaded");
    }
}
