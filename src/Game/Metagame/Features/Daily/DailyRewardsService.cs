/*
 * Claims and refreshes daily rewards against the saved game. Get wraps the stored state in a new
 * DailyRewards each time, and changes made through the wrapper land in that state. ClaimReward
 * moves the count, grants the item and only then saves.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Timers;
using Skyline.Metagame.Features.Grants;
using Skyline.Utilities;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Features.Daily;

/// <inheritdoc cref="IDailyRewardsService"/>
public sealed class DailyRewardsService(
    IGameStateStorage gameStateStorage,
    IDailyRewardsConfiguration dailyRewardsConfiguration,
    IDateTimeProvider dateTimeProvider,
    IContentModel contentModel) : IDailyRewardsService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IDailyRewardsConfiguration _dailyRewardsConfiguration = AssertUtils.Required(dailyRewardsConfiguration);
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.Required(dateTimeProvider);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);

    /// <summary>
    /// A new wrapper loses nothing, since the set id, count and timer come from the state.
    /// </summary>
    public DailyRewards Get() =>
        new(_gameStateStorage.Get().DailyRewards, _dailyRewardsConfiguration, _dateTimeProvider, RandomServiceProvider.GetDefault());

    public bool CanClaimReward() => Get().CanClaimReward();

    public ContentItem ClaimReward()
    {
        var rewards = Get();
        // Throws if nothing can be claimed, before any grant. It also raises the count, which the
        // catch below must undo: from 1 to 2, and back to 1 if the grant fails.
        var item = rewards.ClaimReward();
        var game = new Game(_gameStateStorage.Get());
        try
        {
            _contentModel.ApplyContent(game, item.Content);
        }
        catch
        {
            // What can't be granted can still be claimed.
            rewards.ClaimedCount--;
            // Skips the save, and the caller gets the error instead of an item.
            throw;
        }

        _gameStateStorage.Save(game.State);
        return item;
    }

    public void Refresh()
    {
        // Replaces the set whether or not the timer has run out, so callers decide when a refresh
        // is due.
        Get().Refresh();
        _gameStateStorage.Save(_gameStateStorage.Get());
    }
}
