using Skyline.Metagame.Core.Info;

namespace Skyline.Guidance.PostMission;

/// <summary>Shows the reward screen that follows a mission, and calls back when it is over or there is none.</summary>
public interface IMetaGames
{
    void TryShowCampaignMeta(int level, CompleteScreenType meta, Action? complete);

    void TryShowEncounterMeta(CompleteScreenType meta, Action? complete);

    void TryShowSideMeta(CompleteScreenType meta, Action? complete);
}
