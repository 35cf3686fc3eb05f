/*
 * Finishes campaign levels and pays what they earn. CompleteLevel and FailLevel share FinishLevel,
 * which advances the progress, grants the reward and saves. The case, cash and chest methods work
 * on the outcome stored by the last finish, so they belong after it.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Missions.Flow;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Campaign;

/// <inheritdoc cref="ICampaignService"/>
public sealed class CampaignService(
    IGameStateStorage gameStateStorage,
    ICampaignProgressProvider campaignProgressProvider,
    ICampaignMissionDataProvider campaignMissionDataProvider,
    ICampaignStatsProvider campaignStatsProvider,
    IPriceModel priceModel,
    IContentModel contentModel,
    ICharacterUnlockPartsApplier characterUnlockPartsApplier) : ICampaignService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ICampaignProgressProvider _campaignProgressProvider = AssertUtils.Required(campaignProgressProvider);
    private readonly ICampaignMissionDataProvider _missionDataProvider = AssertUtils.Required(campaignMissionDataProvider);
    private readonly ICampaignStatsProvider _campaignStatsProvider = AssertUtils.Required(campaignStatsProvider);
    private readonly IPriceModel _priceModel = AssertUtils.Required(priceModel);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);

    private CampaignProgress Progress => _campaignProgressProvider.Get();

    public bool CanAcceptLastChestReward() =>
        _priceModel.CanPayPrice(new Inventory(_gameStateStorage.Get().Inventory), Progress.LastChestRewardPrice);

    public void CompleteLevel() => FinishLevel(isMissionSuccess: true);

    /// <summary>
    /// A lost level moves the campaign on just as a won one does; the flag only changes which
    /// reward the mission data gives.
    /// </summary>
    public void FailLevel() => FinishLevel(isMissionSuccess: false);

    /// <summary>
    /// Index 0 is returned without being granted, because FinishLevel has already paid the free
    /// case. Higher indexes are granted and saved.
    /// </summary>
    public ContentItem CollectLastCaseReward(int caseIndex) =>
        CaseRewards.Collect(Progress.LastCasesReward, caseIndex, _gameStateStorage, _contentModel);

    public Cash MultiplyLastRegularCashReward(int multiplier)
    {
        // The level's cash has been paid once, so just the rest is added: 100 with a multiplier of
        // 3 grants 200. The returned amount is this addition, not the total.
        var cash = new Cash(Progress.GetLastRegularResourceReward<Cash>().Amount * (multiplier - 1));
        Grant(new Game(_gameStateStorage.Get()), [new ResourceContent(cash)]);
        return cash;
    }

    public void AcceptLastChestReward()
    {
        var chest = new ChestSet(Progress.LastChestReward, 1);
        var game = new Game(_gameStateStorage.Get());
        // Payment and chest change the same Game, and the save in Grant stores both together.
        _priceModel.PayPrice(game.Inventory, Progress.LastChestRewardPrice);
        Grant(game, [new ResourceContent(chest)]);
    }

    private void FinishLevel(bool isMissionSuccess)
    {
        var progress = Progress;
        var screen = _missionDataProvider.CompleteScreenType;
        // Must run before the grant: it stores the loot and draws the cases that are paid below.
        progress.CompleteLevel(_missionDataProvider.GetReward(isMissionSuccess), _missionDataProvider.IsBoss, screen);
        // The stored cases may be filled for other screens too, so the free one is paid just when
        // the case screen is shown.
        var freeCase = screen == CompleteScreenType.Cases ? CaseRewards.GetFree(progress.LastCasesReward) : [];
        Grant(new Game(_gameStateStorage.Get()), progress.LastRegularReward.Select(item => item.Content).Concat(freeCase));

        _campaignStatsProvider.IncrementLevelInSession();
        // Unlock parts are applied after the reward is granted and saved, and not at all without a
        // complete screen.
        if (_missionDataProvider.HasCompleteScreen)
        {
            characterUnlockPartsApplier.ApplyUnlockParts();
        }
    }

    private void Grant(Game game, IEnumerable<IContent> contents)
    {
        _contentModel.ApplyContent(game, contents);
        _gameStateStorage.Save(game.State);
    }
}
