using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Economy;
using Skyline.Services.Ads;
using Skyline.Ui.Rewards.Flight;

namespace Skyline.Ui.Rewards.Results;

/// <summary>The steps that the screens which count a mission's cash share.</summary>
public sealed class LevelRewardsPresenter(
    FinishedMission mission, IAdsService adsService, IInventoryDecorator inventoryDecorator, ResourceFlights flights)
{
    public void Open(LevelRewardsViewModel screen)
    {
        adsService.ThrottleInterstitial(ThrottleReason.ThrottleByRewardedScreen);
        screen.Type.Value = mission.CompleteType;
        screen.Header.IsFail.Value = mission.CompleteType == MissionCompleteType.Failed;
        screen.Header.IsDeliveryMission.Value = mission.Info.Type == MissionType.Delivery;
        screen.Header.Icon.Value = mission.Icon;
        screen.Show.Execute(null);
    }

    /// <summary>Counts cash that is already saved into the counter, with coins flying from the source if there is one.</summary>
    /// <param name="hidesRest">Whether there is more saved cash that the player doesn't know of yet.</param>
    public void CountCash(LevelRewardsViewModel screen, int amount, Element? source, bool hidesRest = false)
    {
        screen.LevelReward.Execute(amount, inventoryDecorator.AddCash, hidesRest ? null : inventoryDecorator.Reset);
        flights.FlyTo(screen.CashTransform.Value, new Cash(amount), source);
    }
}
