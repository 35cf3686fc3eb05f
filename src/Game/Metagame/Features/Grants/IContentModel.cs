using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;

namespace Skyline.Metagame.Features.Grants;

/// <summary>Gives the player contents of any kind. Whoever grants saves the game afterwards.</summary>
public interface IContentModel
{
    /// <summary>Whether there is nothing left to give of what can be owned only once.</summary>
    bool HasUniqueContent(Game game, IUniqueContent uniqueContent);

    /// <summary>Grants all in their order, and tells what was granted in fact.</summary>
    IEnumerable<IContent> ApplyContent(Game game, IEnumerable<IContent> contents);

    /// <summary>Grants a content, and tells what was granted in fact: of a random skill, the skill.</summary>
    IContent ApplyContent(Game game, IContent content);
}
