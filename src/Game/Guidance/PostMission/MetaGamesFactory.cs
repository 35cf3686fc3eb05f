using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Info;

namespace Skyline.Guidance.PostMission;

/// <inheritdoc cref="IMetaGamesFactory"/>
public sealed class MetaGamesFactory(
    [WithId(CompleteScreenType.Cases)] IMetaGame cases, [WithId(CompleteScreenType.Skills)] IMetaGame skills) : IMetaGamesFactory
{
    public IMetaGame Create(CompleteScreenType completeScreenType) => completeScreenType switch
    {
        CompleteScreenType.Cases => cases,
        CompleteScreenType.Skills => skills,
        _ => new EmptyMetaGame(),
    };
}
