using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Info;

namespace Skyline.Missions.Flow;

/// <summary>What the campaign mission that was just played was, and what it gives.</summary>
public interface ICampaignMissionDataProvider
{
    bool IsBoss { get; }

    CompleteScreenType CompleteScreenType { get; }

    bool HasCompleteScreen { get; }

    IReadOnlyList<IContent> GetReward(bool isMissionSuccess);
}
