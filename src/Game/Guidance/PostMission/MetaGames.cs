using Skyline.Metagame.Core.Info;

namespace Skyline.Guidance.PostMission;

/// <inheritdoc cref="IMetaGames"/>
public sealed class MetaGames(IMetaGamesFactory factory, IShowMetaConditions conditions) : IMetaGames
{
    public void TryShowCampaignMeta(int level, CompleteScreenType meta, Action? complete)
    {
        if (conditions.CanShow(level, meta))
        {
            factory.Create(meta).Show(complete);
        }
        else
        {
            complete?.Invoke();
        }
    }

    public void TryShowEncounterMeta(CompleteScreenType meta, Action? complete) => factory.Create(meta).Show(complete);

    public void TryShowSideMeta(CompleteScreenType meta, Action? complete) => factory.Create(meta).Show(complete);
}
