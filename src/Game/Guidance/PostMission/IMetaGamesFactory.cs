using Skyline.Metagame.Core.Info;

namespace Skyline.Guidance.PostMission;

/// <summary>Provides the meta game of a screen type.</summary>
public interface IMetaGamesFactory
{
    IMetaGame Create(CompleteScreenType completeScreenType);
}
