using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Campaign;

/// <summary>
/// Opens the cases that follow a mission; in those past the prepared ones there is nothing. The first is free: what it holds is paid
/// together with the mission's reward, so that nobody loses it by leaving early.
/// </summary>
internal static class CaseRewards
{
    public static IEnumerable<IContent> GetFree(IReadOnlyList<ContentItem> cases) => cases.Take(1).Select(static item => item.Content);

    public static ContentItem Collect(
        IReadOnlyList<ContentItem> cases, int caseIndex, IGameStateStorage gameStateStorage, IContentModel contentModel)
    {
        AssertUtils.IsValidArg(caseIndex >= 0, nameof(caseIndex));
        if (caseIndex >= cases.Count)
        {
            return new ContentItem(new ResourceContent(new Cash()), Rarity.Common);
        }

        if (caseIndex > 0)
        {
            var game = new Game(gameStateStorage.Get());
            contentModel.ApplyContent(game, cases[caseIndex].Content);
            gameStateStorage.Save(game.State);
        }

        return cases[caseIndex];
    }
}
