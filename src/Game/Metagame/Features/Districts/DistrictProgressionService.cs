using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Metagame.Features.Districts;

/// <inheritdoc cref="IDistrictProgressionService"/>
public sealed class DistrictProgressionService(
    IGameStateStorage gameStateStorage,
    IDistrictProgressionProvider districtProgressionProvider,
    IContentModel contentModel,
    ISignalObserver signalObserver,
    ICharacterPrioritizedSkillsModel characterPrioritizedSkillsModel,
    IGameFeaturesConfiguration gameFeaturesConfiguration,
    ICharacterSetFactory characterSetFactory) : IDistrictProgressionService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IDistrictProgressionProvider _districtProgressionProvider = AssertUtils.Required(districtProgressionProvider);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);
    private readonly ISignalObserver _signalObserver = AssertUtils.Required(signalObserver);
    private readonly ICharacterPrioritizedSkillsModel _prioritizedSkillsModel = AssertUtils.Required(characterPrioritizedSkillsModel);
    private readonly IGameFeaturesConfiguration _gameFeaturesConfiguration = AssertUtils.Required(gameFeaturesConfiguration);
    private readonly ICharacterSetFactory _characterSetFactory = AssertUtils.Required(characterSetFactory);

    public IReadOnlyList<ProgressionReward> GetAllRewards(DistrictId districtId)
    {
        var progression = _districtProgressionProvider.GetProgression(districtId);
        return [.. progression.AllRewards.Select(reward => RewardOf(progression, reward))];
    }

    public ProgressionReward GetCurrentReward(DistrictId districtId) =>
        RewardOfLevel(districtId, progression => progression.CurrentRewardLevel);

    public ProgressionReward GetLastAvailableReward(DistrictId districtId) =>
        RewardOfLevel(districtId, progression => progression.LevelInfo.Level);

    public IReadOnlyList<ProgressionReward> GetHighlightedRewards(DistrictId districtId)
    {
        var progression = _districtProgressionProvider.GetProgression(districtId);
        return [.. progression.HighlightedRewards.Select(reward => RewardOf(progression, reward))];
    }

    public ProgressionReward? FindNextUncollectedHighlightedReward(DistrictId districtId)
    {
        var progression = _districtProgressionProvider.GetProgression(districtId);
        var next = progression.HighlightedRewards.FirstOrDefault(
            reward => reward.Level >= progression.CurrentRewardLevel && !IsAlternate(progression, reward));
        return next is null ? null : RewardOf(progression, next);
    }

    public IContent CollectCurrentReward(DistrictId districtId)
    {
        var progression = _districtProgressionProvider.GetProgression(districtId);
        var useAlternateReward = IsAlternate(progression, progression.CurrentReward);
        var reward = ProgressionReward.FromInfo(districtId, progression.CurrentReward, useAlternateReward);

        progression.CollectCurrentReward(useAlternateReward);
        var game = new Game(_gameStateStorage.Get());
        var granted = GrantOrTakeBack(game, progression, reward);

        _gameStateStorage.Save(game.State);
        _signalObserver.Fire(new DistrictProgressionRewardCollectedSignal(districtId, reward.Level, granted));
        return granted;
    }

    public void GrantMissingRewards()
    {
        var game = new Game(_gameStateStorage.Get());
        var collected =
            from progression in _districtProgressionProvider.GetAllProgressions()
            from reward in progression.AllRewards
            where reward.Level <= progression.LastCollectedRewardLevel
            select reward.MainRewardContent?.Content;
        foreach (var content in collected)
        {
            if (content is CharacterContent or GadgetContent && !_contentModel.HasUniqueContent(game, (IUniqueContent)content))
            {
                _contentModel.ApplyContent(game, content);
            }
        }

        _gameStateStorage.Save(game.State);
    }

    public void ShowScreen(DistrictId districtId)
    {
        _districtProgressionProvider.GetProgression(districtId).ShowScreen();
        _gameStateStorage.Save(_gameStateStorage.Get());
    }

    public IReadOnlyList<Skill> GetRandomSkills(int count) => _prioritizedSkillsModel.GetAvailablePrioritizedSkills(
        _characterSetFactory.Create(_gameStateStorage.Get().CharacterSet), _gameFeaturesConfiguration.RewardSkillsPriorityOrder, count);

    /// <summary>A reward that can't be granted stays to be collected.</summary>
    private IContent GrantOrTakeBack(Game game, DistrictProgression progression, ProgressionReward reward)
    {
        try
        {
            return _contentModel.ApplyContent(game, reward.RewardContent!.Content);
        }
        catch
        {
            progression.TakeBackCollecting();
            throw;
        }
    }

    private ProgressionReward RewardOfLevel(DistrictId districtId, Func<DistrictProgression, int> levelOf)
    {
        var progression = _districtProgressionProvider.GetProgression(districtId);
        var level = levelOf(progression);
        return RewardOf(progression, progression.AllRewards.First(reward => reward.Level == level));
    }

    private ProgressionReward RewardOf(DistrictProgression progression, IProgressionRewardInfo reward) =>
        ProgressionReward.FromInfo(progression.DistrictId, reward, IsAlternate(progression, reward));

    /// <summary>A collected reward stays what it was; one that is yet to come must be new to the player.</summary>
    private bool IsAlternate(DistrictProgression progression, IProgressionRewardInfo reward) =>
        progression.CollectedRewardsLog.FirstOrDefault(entry => entry.RewardLevel == reward.Level)?.IsAlternateReward
            ?? (reward.MainRewardContent?.Content is IUniqueContent content
                && _contentModel.HasUniqueContent(new Game(_gameStateStorage.Get()), content));
}
