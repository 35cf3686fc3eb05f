using Skyline.Configuration;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Heroes;
using Skyline.Services.Device;
using Skyline.Services.Sessions;

namespace Skyline.Services.Reporting;

/// <inheritdoc cref="IAnalyticProvider"/>
public sealed class FighterAnalyticProvider(
    ICharacterProvider characterProvider, IGameConfigVersionProvider gameConfigVersionProvider, IGameStateStorage gameStateStorage,
    ISessionsInfoProvider sessionsInfoProvider, IInternalStatsProvider internalStatsProvider, ILaunchCounter launches,
    INetwork network) : IAnalyticProvider
{
    public int CurrentLevelNumber => Saved is { } saved ? saved.CampaignProgress.CurrentLevel + saved.SideMissionProgress.CurrentLevel : 0;

    public long TotalGameTime => sessionsInfoProvider.TotalGameTime;

    public ICharacterProvider CharacterProvider => characterProvider;

    private GameState? Saved => gameStateStorage.IsStateExists ? gameStateStorage.Get() : null;

    public Dictionary<string, object?> GetDefaultStatistic()
    {
        var saved = Saved;
        var data = new Dictionary<string, object?>
        {
            ["session_count"] = launches.SessionCount,
            ["session_isFirst"] = launches.IsFirstRun,
            ["CurrentLevel"] = CurrentLevelNumber,
            ["Online"] = network.IsReachable,
            ["OpenedSkillsAmount"] = saved?.CharacterSet.Characters.Sum(static hero => hero.Skills.Count) ?? 0,
            ["InGameTime"] = TotalGameTime,
        };
        if (gameConfigVersionProvider.IsRemoteVersion)
        {
            data["config_version"] = gameConfigVersionProvider.GetVersion();
        }

        data["CumulativeIncome"] = saved is null ? 0 : internalStatsProvider.CumulativeIncome;
        data["CumulativeExpense"] = saved is null ? 0 : internalStatsProvider.CumulativeExpense;
        return data;
    }
}
