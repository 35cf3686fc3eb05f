using Skyline.Metagame.Core.Info;

namespace Skyline.Guidance.PostMission;

/// <summary>Decides whether a campaign level is followed by its meta game.</summary>
public interface IShowMetaConditions
{
    bool CanShow(int level, CompleteScreenType metaType);
}
