using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Services.Badges;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Common.Badges;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.Squad;
using Skyline.Ui.Rewards.Daily;
using Skyline.Ui.Rewards.InstantMoney;
using Skyline.Ui.Shop;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Rewards;

public sealed class FreeCashScenarios
{
    private readonly GameDriver _game = new();
    private int _cash;

    private static bool IsClockShown => Shown<InstantMoneyView>().Single().WatchButton.IsRunning;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    private int Earned => Saved.Inventory.Cash.Amount - _cash;

    private DailyRewardsController Daily => _game.Service<DailyRewardsController>();

    [Fact]
    public void Daily_rewards_are_claimed_in_order_across_the_end_of_the_day_and_a_clock_set_back_earns_nothing() => Begin("daily rewards")
        .Screenshot("hud-badges")
        .Tap(Key.N).Wait(0.4).Tap(PadButton.South)
        .Until("the first reward is paid", () => Earned == 100).Wait(0.5)
        .Screenshot("daily")
        .Do("set the clock back by a year", () => Saved.DailyRewards.Timer.StartTime += TimeSpan.FromDays(365))
        .Wait(0.6)
        .Expect("the set stays, for a day at most", () => Daily.ClaimedCount == 1 && Daily.RefreshTimer.RemainingTime.TotalDays <= 1)
        .Tap(PadButton.South)
        .Do("the day ends during the bulletin", () => Saved.DailyRewards.Timer.StartTime -= TimeSpan.FromDays(2))
        .Until("it pays the new day's first reward", () => Earned == 200 && Daily.ClaimedCount == 1)
        .Until("the counter ends at the saved cash", () => Shown<CashPopupView>().Single().CashLabel.Text == $"{_cash + 200}", within: 3)
        .Tap(PadButton.East)
        .Expect("play goes on, without the badge", () => _game.HasControl && Runtime.Current.Clock.TimeScale == 1f
            && _game.Service<IVisualNotificationsService>().GetAmount(VisualNotificationsList.DailyRewardReset).Value == 0)
        .Run();

    [Fact]
    public void The_alarm_clock_pays_once_for_a_bulletin_and_nothing_when_its_time_runs_out()
    {
        _game.Starting = () =>
        {
            var config = _game.Service<IConfigProviderService>().Get<GameConfig>()!.InstantMoney;
            config.MinCooldownTime = 2f;
            config.MaxCooldownTime = 2f;
            config.CollectRewardTime = 3f;
        };
        Begin("instant money")
            .Do("fill the squad", () => Array.ForEach(["Valdric", "Ylvra", "Tolvark", "Gromdar"], id => _game.Hire(new CharacterId(id))))
            .Until("the clock rings", static () => IsClockShown, within: 3).Wait(1)
            .Screenshot("instant-money")
            .Expect("it is clear of a full squad's cards and of the controls' texts", static () =>
                Shown<HeroSquadMemberView>() is { Length: 5 } cards
                && !cards.Cast<Component>()
                    .Concat(Shown<Label>().Where(static label => label.Object.GetInParents<InputPopupView>() is not null))
                    .Any(static other => AreaOf(other).Overlaps(AreaOf(Shown<InstantMoneyView>().Single().AlarmClockFadeGroup))))
            .Until("its time runs out", static () => !IsClockShown, within: 3)
            .Tap(Key.G)
            .Always("it cools down, unpaid", 1.5, () => !IsClockShown && Earned == 0 && _game.HasControl)
            .Until("it rings again", static () => IsClockShown, within: 1).Wait(0.1)
            .Tap(PadButton.DirectionUp)
            .Until("it pays", () => Earned == 120)
            .Tap(Key.G)
            .Always("the fading clock can't be used again", 1, () => Earned == 120 && _game.HasControl)
            .Run();
    }

    [Fact]
    public void The_heroes_button_counts_what_the_cash_can_buy()
    {
        var badge = static () =>
            Shown<BattleScreenView>().Single().SkillsBtn.Object.FindDescendant("Badge")!.Require<AnimatedVisualNotificationView>();
        Begin("upgrade badge")
            .Do("spend all cash", () => _game.Service<IInventoryService>().GetCash().Subtract(new Cash(_cash)))
            .Expect("there is no badge", () => !badge().IsRunning)
            .Do("earn a fortune", () => _game.Service<IInventoryService>().AddCash(new Cash(5000)))
            .Expect("it counts several upgrades", () => badge().IsRunning && badge().CountLabel!.Text is not ("0" or "1"))
            .Run();
    }

    private Scenario Begin(string name) => _game.Begin(name).Do("count the cash", () => _cash = Saved.Inventory.Cash.Amount);

    private static Rect AreaOf(Component component)
    {
        var element = component.Object.Require<Element>();
        return Rect.Between(element.ToScreen(element.Rect.Min), element.ToScreen(element.Rect.Max));
    }
}
