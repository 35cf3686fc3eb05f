/*
 * Changes the experience and collected rewards of the selected district in the saved game. State
 * and LevelInfo are looked up again at each read, so they follow both the selection and any change
 * just made. The buttons alter the state in place and then save what the storage returns, which
 * relies on Get handing out that same state.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Districts;

namespace Skyline.Debugging.Options.Metagame;

/// <summary>Moves a district along its track.</summary>
[DebugCategory("District Progression", 16)]
public sealed class ProgressionCheatOptions(
    IGameStateStorage storage, IDistrictProgressionConfiguration configuration, IDistrictProgressionConfigProvider configs,
    SignalBus signalBus) : ICheatOptions
{
    private static readonly ProgressionCounterId Counter = new("ChestProgressionCounter");

    [DebugOption("District")]
    public CheatOptions.DistrictCheatId SelectedDistrictCheatId { get; set; }

    [DebugOption("Level", 1)]
    public int CurrentLevel => LevelInfo.Level;

    [DebugOption("Add Experience", 3, Step = 250)]
    public int AddExperienceCount { get; set; }

    private DistrictId District => new($"{SelectedDistrictCheatId}");

    /// <summary>
    /// The district must already have an entry in the saved game, as First throws when none
    /// matches.
    /// </summary>
    private DistrictProgressionState State => storage.Get().DistrictProgressionSet.Districts.First(state => state.DistrictId == District);

    private ProgressionLevelInfo LevelInfo => configuration.GetLevelInfo(State.Experience, configs.Get(District));

    [DebugOption("Complete Level", 2)]
    public void CompleteLevel()
    {
        // Both are captured before the change, because reading them afterwards would give the new
        // experience and level.
        var (oldExperience, level) = (State.Experience, LevelInfo);
        // Adds just what is missing: if a level needs 1000 and 300 are there, experience grows by
        // 700.
        State.Experience += level.ExperienceForNextLevel - level.ExperienceInLevel;
        signalBus.Fire(new DistrictProgressionExperienceChangedSignal(District, oldExperience, State.Experience, Counter));
        storage.Save(storage.Get());
    }

    [DebugOption("Add Experience", 4)]
    public void AddExperience()
    {
        State.Experience += AddExperienceCount;
        storage.Save(storage.Get());
    }

    [DebugOption("Reset Rewards", 5)]
    public void ResetRewards()
    {
        // Forgets which rewards were collected but leaves the experience, and so the level,
        // unchanged.
        State.CollectedRewardsLog.Clear();
        storage.Save(storage.Get());
    }
}
