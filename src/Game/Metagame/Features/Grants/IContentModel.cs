using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;

namespace Skyline.Metagame.Features.Grants;

/// <summary>Grants contents of any kind. Callers save the game afterwards.</summary>
public interface IContentModel
{
    /// <summary>Whether there is nothing left to give of what can be owned only once.</summary>
    bool HasUniqueContent(Game game, IUniqueContent uniqueContent);

    /// <summary>Grants all contents in order and returns what was actually granted.</summary>
    IEnumerable<IContent> ApplyContent(Game game, IEnumerable<IContent> contents);

    /// <summary>Grants a content and returns what was actually granted, such as the concrete skill for a random one.</summary>
    IContent ApplyContent(Game game, IContent content);
}
