using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.TestSupport;
using Skyline.Ui.Shop;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Rewards;

public sealed class ShopScenarios
{
    private readonly GameDriver _game = new();

    private static bool IsPaused => Runtime.Current.Clock.TimeScale == 0f;

    private static ShopProductView Chest => Shown<ShopProductView>().Single();

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    private int SavedCash => Saved.Inventory.Cash.Amount;

    private int ShownCash => _game.Service<IInventoryDecorator>().Cash.Value;

    [Fact]
    public void The_free_chest_pays_once_for_a_whole_bulletin_and_then_waits_one_cooldown_at_most()
    {
        var cash = 0;
        _game.Begin("shop")
            .Do("count the cash", () => cash = SavedCash)
            .Tap(Key.B).Wait(0.4)
            .Screenshot("shop")
            .Click(() => Chest.AdsButton).Wait(1.5)
            .Screenshot("bulletin")
            .Tap(Key.Escape)
            .Expect("leaving early pays nothing and keeps the shop open", () => SavedCash == cash && IsPaused && Chest.AdsButton.IsRunning)
            .Tap(Key.Enter).Tap(Key.Enter)
            .Until("the chest has paid", () => SavedCash == cash + 250)
            .Expect("it is saved before the coins land, and play goes on", () => ShownCash == cash && !IsPaused && _game.HasControl)
            .Wait(0.5)
            .Screenshot("shop-coins")
            .Until("the counter has caught up", () => ShownCash == cash + 250, within: 2)
            .Do("set the clock back by a day", () => Saved.ShopState.AdRefreshTime += TimeSpan.FromDays(1))
            .Tap(Key.B).Wait(0.4)
            .Screenshot("shop-waiting")
            .Expect("the chest is shut for one cooldown", () => !Chest.AdsButton.IsRunning
                && Saved.ShopState.AdRefreshTime - Runtime.Current.Clock.UtcNow <= TimeSpan.FromMinutes(5))
            .Tap(PadButton.East)
            .Do("let the cooldown nearly pass", () => Saved.ShopState.AdRefreshTime = Runtime.Current.Clock.UtcNow.AddSeconds(3))
            .Tap(Key.B)
            .Until("the chest is ready again while the shop is open", () => Chest.AdsButton.IsRunning, within: 4)
            .Expect("nothing more was paid", () => SavedCash == cash + 250 && ShownCash == SavedCash)
            .Run();
    }
}
