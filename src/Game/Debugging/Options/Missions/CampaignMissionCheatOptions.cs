/*
 * Offers commands that change the running campaign. Setting a level ends the running mission loop,
 * completes the levels on the way, writes the exact level, saves, and only then fires
 * SetMissionCheatSignal, so its subscribers find the new level already stored. Winning and
 * restarting fire a signal and leave the work to its subscribers.
 */
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Economy;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Current;
using Skyline.Presentation.Webs;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Debugging.Options.Missions;

/// <summary>Jumps to any mission of the campaign, and wins or restarts the running one.</summary>
[DebugCategory("Campaign Mission")]
public sealed class CampaignMissionCheatOptions(
    Runtime runtime,
    SignalBus signalBus,
    IGameStateStorage storage,
    ICampaignProgressProvider progress,
    ICampaignService campaign,
    ICurrentMissionLoopProvider missionLoops,
    ICampaignMissionGenerator missions,
    IInventoryDecorator inventory,
    IPlayerProvider players,
    IWebSpawner webs) : ICheatOptions
{
    [DebugOption("CurrentLevel")]
    public int CurrentCampaignLevel => progress.Get().CurrentLevel;

    /// <summary>
    /// Negative input becomes 0, and SetCampaignLevel raises 0 to 1, so an untouched option jumps
    /// to level 1.
    /// </summary>
    [DebugOption("SetLevel", 1)]
    public int CampaignLevel { get; set => field = Math.Max(value, 0); }

    [DebugOption("Set Level", 2)]
    public void SetCampaignLevel()
    {
        // A saved game below level 1 counts as damaged.
        var level = Math.Max(CampaignLevel, 1);
        missionLoops.CurrentMissionLoop?.CompleteWithoutPostBattleScreen();
        storage.Get().MissionChainState.IsSideMissionChainActive = false;

        // Between two chains there is none, and only a mission says what its level pays.
        missions.GenerateIfNotExists();
        // Going from level 3 to 5 calls CompleteLevel twice. For a target at or below the current
        // level the loop does nothing, and SetLevel alone moves the progress back.
        for (var passed = CurrentCampaignLevel; passed < level; passed++)
        {
            campaign.CompleteLevel();
        }

        progress.Get().SetLevel(level);
        storage.Save(storage.Get());
        inventory.Reset();
        runtime.Clock.TimeScale = 1f;
        ResetPlayer();
        signalBus.Fire(new SetMissionCheatSignal(level));
    }

    [DebugOption("Complete Current Level", 3)]
    public void CompleteCampaignLevel()
    {
        runtime.Clock.TimeScale = 1f;
        signalBus.Fire(new CompleteCampaignLevelCheatSignal());
    }

    [DebugOption("Restart Level", 4)]
    public void RestartLevel() => signalBus.Fire(new MissionRestartSignal());

    /// <summary>
    /// Takes the hero out of whatever the ended mission had him doing: animation, camera, webs and
    /// the cinematic attribute. Without an existing hero there is nothing to reset, and the level
    /// change goes on.
    /// </summary>
    private void ResetPlayer()
    {
        if (players.Player is not { IsExist: true } player)
        {
            return;
        }

        player.Animator.ResetAllTriggers();
        player.Animator.InterruptToIdle();
        player.Animator.AnimatorEvent("DisableCamera");
        webs.ClearAll();
        player.State.Attributes.TryRemove(UnitAttributesUtility.CinematicPlaying);
    }
}
