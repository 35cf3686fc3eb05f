using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Guidance.Actions;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Offers;
using Skyline.Metagame.Features.Skills;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Offers.Previews;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Heroes;

public sealed class OfferScenarios
{
    private readonly GameDriver _game = new() { PlaysCampaign = true, OffersTrials = true };

    private CampaignAutopilot _autopilot = null!;

    private GameConfig Config => _game.Service<IConfigProviderService>().Get<GameConfig>()!;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    [Fact]
    public void A_hero_is_lent_for_a_bulletin_and_gone_after_the_mission() => _game.Begin("trial")
        .Do("reach the mission that lends a hero", () => Announce(Config.PromoCharacterSet.First().CampaignLevel - 1))
        .Wait(0.4)
        .Screenshot("1 try hero")
        .Expect("the game waits", static () => Runtime.Current.Clock.TimeScale == 0f)
        .Tap(Key.Enter)
        .Until("he is played", () => _game.HasControl && _game.HeroName == "Quillon" && Runtime.Current.Clock.TimeScale == 1f)
        .Do("win", () => _game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal()))
        .Until("he is presented", static () => Shown<PromoCharacterOfferView>().Length == 1, within: 20)
        .Wait(0.4)
        .Screenshot("2 promo")
        .Do("play on", () => _autopilot = new CampaignAutopilot(_game))
        .Until("Velkar plays the next mission", () =>
        {
            _autopilot.Tick();
            return _game.HasControl && _game.HeroName == "Velkar";
        }, within: 40)
        .Expect("the loan has ended", () => _game.Service<ICharacterProvider>().GetObtained().Count == 1)
        .Run();

    [Fact]
    public void A_skill_is_lent_once_and_the_starter_pack_is_marked_as_shown() => _game.Begin("trial")
        .Do("reach the mission that lends a skill", () => Announce(Config.TrySkillSet.First().CampaignLevel))
        .Wait(0.6)
        .Screenshot("3 try skill")
        .Tap(PadButton.South)
        .Until("it is lent", () => _game.Service<ICharacterSkillService>().IsObtained(Config.TrySkillSet.First().SkillId))
        .Do("start again", () => Announce(Config.TrySkillSet.First().CampaignLevel))
        .Expect("nothing is left to try", () => _game.HasControl && Runtime.Current.Clock.TimeScale == 1f)
        .Do("present the starter pack", () =>
        {
            _game.Service<IStarterPackOfferService>().TryActivate();
            _game.Service<IPopupProvider>().Show<StarterPackHyperCasualViewModel>();
        })
        .Wait(0.6)
        .Screenshot("4 starter pack")
        .Tap(Key.Escape)
        .Expect("it won't return", () => _game.HasControl && _game.Service<IStarterPackOfferService>().Get().IsForciblyShown)
        .Run();

    private void Announce(int level)
    {
        Saved.CampaignProgress.CurrentLevel = level;
        _ = _game.Service<ITriggerableActionsQueueController>().Trigger(TriggerableActionTriggerType.CampaignMissionStart);
    }
}
