using Skyline.Metagame.Core.Info;

namespace Skyline.Guidance.PostMission;

/// <inheritdoc cref="IShowMetaConditions"/>
public sealed class ShowMetaConditions : IShowMetaConditions
{
    public bool CanShow(int level, CompleteScreenType metaType) =>
        metaType is CompleteScreenType.Cases or CompleteScreenType.Chests or CompleteScreenType.Skills;
}
