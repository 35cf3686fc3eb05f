using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Side.QuestGivers;
using Skyline.Missions.Phases;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.SideMissions;

namespace Skyline.Missions.Flow.Chain;

/// <summary>The stretch of side missions between two campaign chains: its saved state, its start and its end.</summary>
public sealed class SideMissionInterlude(
    SignalBus signalBus,
    IGameStateStorage gameStateStorage,
    IWindowProvider windowProvider,
    IUINavigator navigator,
    IInteractableSideMissionService sideMissions,
    IInteractableSideMissionProvider sideMissionProvider,
    ISideMissionProgressProvider progressProvider,
    ISideMissionsConfiguration configuration,
    Container container)
{
    /// <summary>The district experience that ends it.</summary>
    public const int ProgressionExperienceCap = 3000;

    public bool IsActive => State.IsSideMissionChainActive;

    public bool HasEnoughExperience => IsActive && State.CollectedProgressionExperience >= ProgressionExperienceCap;

    /// <summary>Whether the player has to choose a chain first; also if the saved one has no mission left.</summary>
    public bool NeedsSelection => IsActive && ChosenMission is null;

    private MissionChainState State => gameStateStorage.Get().MissionChainState;

    private SideMissionSelectionViewModel Selection => windowProvider.GetPopup<SideMissionSelectionViewModel>(asSingle: true);

    private SideMissionDatabaseEntry? ChosenMission =>
        sideMissionProvider.TryGetSideMissionDatabaseEntry(progressProvider.Get().CurrentChainId, out var mission) ? mission : null;

    /// <summary>Where no side missions may be offered yet, the campaign goes straight on.</summary>
    public void TryBegin()
    {
        if (configuration.IsSideMissionsAvailable(container))
        {
            State.IsSideMissionChainActive = true;
            Save();
        }
    }

    public void Collect(int experience)
    {
        State.CollectedProgressionExperience += experience;
        Save();
    }

    public void ShowSelection() => Selection.TryShow.Execute(null);

    /// <summary>Offers the chosen chain's next mission; returns whether a quest giver waits.</summary>
    public bool Resume(bool isFirstEnter) =>
        sideMissions.SpawnInteractableMissionObject(progressProvider.Get().CurrentChainId!, isFirstEnter);

    /// <summary>Removes the selection, the quest giver and the running side mission.</summary>
    public void Clear()
    {
        Selection.Hide.Execute(null);
        sideMissions.DestroyInteractableMissionObjects();
    }

    public void ForgetChosenChain() => progressProvider.Get().ResetCurrentChainId();

    /// <summary>Gives up the chosen chain, which the campaign interrupts.</summary>
    public void Abandon()
    {
        if (ChosenMission is { } mission)
        {
            signalBus.Fire(new SideMissionSendAnalyticsSignal(mission, MissionState.CompleteWithFail, "MissionConflict"));
        }

        ForgetChosenChain();
    }

    public void End()
    {
        signalBus.Fire(new ClearMissionIndicatorsSignal());
        navigator.Show<EmptyScreenViewModel>();
        State.IsSideMissionChainActive = false;
        State.CollectedProgressionExperience = 0;
        Save();
        Clear();
    }

    private void Save() => gameStateStorage.Save(gameStateStorage.Get());
}
