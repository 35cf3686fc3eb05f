using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Content.City;
using Skyline.Content.Missions.Campaign;
using Skyline.Content.Missions.Side;
using Skyline.Debugging;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Districts;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Chain;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Flow.Encounters;
using Skyline.Missions.Flow.Encounters.Database;
using Skyline.Missions.Flow.Side;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Side.QuestGivers;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;
using Skyline.Play.Tests.Hud;
using Skyline.Services.Audio;
using Skyline.Services.Scenes;
using Skyline.TestSupport;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.LootBoxes;
using Skyline.Ui.Rewards.Results;
using Skyline.Ui.SideMissions;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Randomness;
using Skyline.World.Interaction;
using Skyline.World.Interaction.Indicators;
using Skyline.World.LootBoxes;

namespace Skyline.Play.Tests.Missions;

/// <summary>The side missions between two chains of the campaign, from the offer to the way back.</summary>
[Trait("Length", "Long")]
public sealed class SideMissionScenarios
{
    private const string Soup = "DeliverySide";
    private const string Defence = "YlvraProtectionSide";
    private const string Banker = "BusinessmanSide";

    private readonly SideRun _run = new();

    private GameDriver Game => _run.Game;

    private IEncounterMissionInfoProvider Encounters => Game.Service<IEncounterMissionInfoProvider>();

    private static bool IsTalking => Runtime.Current.Scenes.Find<ConversationScreenView>() is not null;

    [Theory]
    [InlineData(Banker, 0)]
    [InlineData("CatSavingSide", 3, 80)]
    [InlineData(Defence, 0)]
    [InlineData("CarChaseSide", 0)]
    public void A_mission_is_accepted_won_and_paid_by_input(string chain, int done, int freeCase = 0)
    {
        var cash = 0;
        Stage.Play(_run.Begin(chain, done)
            .Do("go there", _run.Approach)
            .Wait(0.6)
            .Screenshot("arrival")
            .Until("it starts", () => _run.PlayUntil(_run.Mission is not null && Game.HasControl), within: 30)
            .Do("count the cash", () => cash = _run.Saved.Inventory.Cash.Amount)
            .Until("it is won", () =>
            {
                KeepAllyAlive();
                return _run.PlayUntil(_run.Completed(chain) > done || _run.IsSelecting);
            }, within: 400)
            .Do("it has paid", () =>
                Assert.Equal((done + 1, cash + 300 + freeCase), (_run.Completed(chain), _run.Saved.Inventory.Cash.Amount)))
            .Do("he has handed over what he carried", () => Assert.Empty(Game.Hero.Equipment.GetEquipment()))
            .Screenshot("won")
            .Until("the next are proposed", () => _run.PlayUntil(_run.IsSelecting), within: 30)
            .Wait(0.5)
            .Screenshot("selection")
            .Expect("it gave its experience", () => _run.Saved.MissionChainState.CollectedProgressionExperience == 1500)
            .Expect("nothing is left of it", static () => Runtime.Current.Scenes.Find<MissionEnvironment>() is null
                && Runtime.Current.Scenes.Find<InteractableObject>() is null));
    }

    [Fact]
    public void The_pin_of_whoever_offers_work_stands_over_his_head_and_leans_aside_only_while_the_hero_hides_him()
    {
        Stage.Play(_run.Begin(Soup)
            .Do("see him beside the hero", () => Look(degreesAside: 12f))
            .Wait(1)
            .Screenshot("beside")
            .Do("compare", static () => Assert.InRange(MeasureAside(), -15f, 15f))
            .Do("stand before him", () => Look(degreesAside: 0f))
            .Wait(1)
            .Screenshot("hidden")
            .Do("compare again", static () => Assert.InRange(MeasureAside(), 40f, 120f)));

        void Look(float degreesAside)
        {
            var giver = Runtime.Current.Scenes.Find<InteractableObject>()!;
            Game.Teleport(giver.Position + giver.Forward * 8f, Vector3.Transform(-giver.Forward, Maths.Euler(0f, degreesAside, 0f)));
        }

        // In pixels, from his head to the icon.
        static float MeasureAside()
        {
            var head = Runtime.Current.Scenes.Find<InteractableObject>()!.Position + Maths.Up * 1.7f;
            return HudDriver.CenterOf(HudDriver.Shown<IndicatorView>().Single().IconImage).X - Runtime.Current.Cameras.Output.WorldToScreen(head).X;
        }
    }

    [Fact]
    public void Every_offer_can_be_declined_and_then_accepted_and_every_mission_fits_its_place()
    {
        var scenario = _run.Begin(Soup);
        foreach (var chain in SideRoster.Create())
        {
            foreach (var (index, side) in chain.CreateMissions().Index())
            {
                scenario
                    .Do($"choose {side.Mission.Id}", () =>
                    {
                        _run.Choose(chain.Id, index);
                        _run.Fire(new SetMissionCheatSignal(SideRun.Level));
                    })
                    .Wait(0.3)
                    .Until("the hero has control", () => Game.HasControl);
                if (side.Giver is { } giver)
                {
                    Negotiate(scenario, giver, canDecline: chain.Id != "CatSavingSide");
                }

                scenario
                    .Until($"{side.Mission.Id} runs", () => _run.Mission?.Name == side.Mission.Id && Game.HasControl)
                    .Wait(0.2)
                    .Do($"check {side.Mission.Id}", () => CheckPlace(side, mustBeInBusiness: index < 3));
            }
        }

        Stage.Play(scenario);
    }

    [Fact]
    public void Odd_jobs_follow_the_first_chain_but_not_the_ending()
    {
        Stage.Play(_run.Begin(Soup)
            .Do("check", () =>
            {
                Assert.False(AreAvailable(CampaignRoster.LevelOf("OtherBusiness")));
                Assert.True(AreAvailable(CampaignRoster.LevelOf("OtherBusiness") + 1));
                Assert.True(Game.Service<ICampaignMissionDatabase>().HasNextMissionInChain(CampaignRoster.LevelOf("SignHere")));
            }));

        bool AreAvailable(int level)
        {
            _run.Saved.CampaignProgress.CurrentLevel = level;
            return Game.Service<ISideMissionsConfiguration>().IsSideMissionsAvailable(Game.Service<Container>());
        }
    }

    [Fact]
    public void A_delivery_that_ran_out_of_time_pays_nothing_and_the_next_in_time_pays_extra()
    {
        var cash = 0;
        Stage.Play(_run.Begin(Soup)
            .Do("go there", _run.Approach)
            .Do("count the cash", () => cash = _run.Saved.Inventory.Cash.Amount)
            .Until(
                "he carries the soup", () => _run.PlayUntil(Game.Hero.State.Attributes.Has(UnitAttributesUtility.InDelivery)), within: 40)
            .Until("the time is up", () => !Game.HasControl, within: 150)
            .Until("the next are proposed", () => _run.PlayUntil(_run.IsSelecting), within: 30)
            .Expect("nothing was earned", () => _run.Saved.Inventory.Cash.Amount == cash && _run.Completed(Soup) == 0)
            .Expect("the first card is the replay", static () =>
                SideRun.Cards is [{ ChainId.Value: Soup, CardType.Value: SideMissionCartType.Replay }, _, _])
            .Wait(0.8).Tap(Key.Escape).Wait(0.5)
            .Expect("one has to be taken", () => _run.IsSelecting)
            .Until(
                "he carries it again", () => _run.PlayUntil(Game.Hero.State.Attributes.Has(UnitAttributesUtility.InDelivery)), within: 60)
            .Until("he is in time", () => _run.PlayUntil(_run.Completed(Soup) == 1), within: 60)
            .Expect("punctuality is paid", () => _run.Saved.Inventory.Cash.Amount == cash + 300 + 100)
            .Wait(2)
            .Screenshot("the cook says so"));
    }

    [Fact]
    public void The_first_table_keeps_its_marker_when_a_gang_leaves_it()
    {
        var table = Places.Corner(Content.City.Planning.District.Business, 56);
        Stage.Play(_run.Begin(Soup)
            .Do("a gang stands there", () => SpawnGang(table))
            .Do("go to the kitchen", _run.Approach)
            .Until(
                "he carries the soup", () => _run.PlayUntil(Game.Hero.State.Attributes.Has(UnitAttributesUtility.InDelivery)), within: 40)
            .Expect("the gang is still there", () => Encounters.CurrentEncounterStatus == EncounterStatus.Active)
            .Wait(0.5)
            .Screenshot("the gang at the table")
            .Do("it goes", () => Game.Service<IEncounterMissionService>().SkipCurrentMission(EncounterSkipReason.SideMissionConflict))
            .Wait(0.5)
            .Screenshot("the table")
            .Expect("the table is marked", () => HudDriver.Shown<IndicatorView>().Any(marker => Vector3.Distance(
                marker.ViewModel.Target.Value!.Position, Game.Service<ISpawnPointsProvider>().Get(table).Position) < 0.1f)));
    }

    [Fact]
    public void A_gang_on_the_roof_of_the_next_campaign_mission_makes_way_and_leaves_the_mission_its_marker()
    {
        var roof = Places.Roof(80).Arena();
        Stage.Play(_run.Begin(Soup)
            .Do("a gang stands there", () =>
            {
                _run.Saved.CampaignProgress.CurrentLevel = CampaignRoster.LevelOf("TopFloor");
                return SpawnGang(roof);
            })
            .Do("come near", () => Game.Teleport(
                Game.Service<ISpawnPointsProvider>().Get(roof).Position with { Y = 0f } + Maths.Right * 70f, Maths.Forward))
            .Until("it waits", () => Encounters.CurrentEncounterStatus == EncounterStatus.Active)
            .Do("earn the way back", () => _run.Fire(new DistrictProgressionCounterExperienceEarnedSignal(
                new("Business"), SideMissionInterlude.ProgressionExperienceCap, new("ChestProgressionCounter"))))
            .Until("the mission runs", () => _run.PlayUntil(_run.CampaignStarts > 0 && Game.HasControl), within: 60)
            .Wait(0.5)
            .Expect("the gang has gone", () => Encounters.CurrentMissionInfo is null)
            .Expect("the mission is marked", () => HudDriver.Shown<IndicatorView>().Any(marker => marker.ViewModel.Id.Value == $"{roof}")));
    }

    [Fact]
    public void The_banker_comes_over_the_roof_once_the_hero_has_landed_at_its_edge()
    {
        InteractableObject? banker = null;
        var (edge, lastFall) = (Vector3.Zero, 0.0);
        Stage.Play(_run.Begin(Banker, 1)
            .Do("go there", _run.Approach)
            .Until("it starts", () => _run.PlayUntil(_run.Mission is not null && Game.HasControl), within: 30)
            .Do("find the roof's edge", () =>
            {
                edge = Game.Service<ISpawnPointsProvider>().Get(_run.Mission!.MissionStartPoint).Position;
                while (HasFloor(edge + Maths.Right * 0.5f))
                {
                    edge += Maths.Right * 0.5f;
                }
            })
            .Do("go there", _run.Approach)
            .Until("the thieves are there", () => Game.Service<IActiveEnemyProvider>().AliveEnemies.Count > 0, within: 20)
            .Until("all thieves have fallen while he is in the air", WinFromAbove, within: 60)
            .Expect("he is still free", () => Find() is null && !HasNoSkills())
            .Until("the banker is coming", () => (banker = Find()) is not null, within: 5)
            .Expect("to a hero who stands", () => Game.Hero.State.IsOnGround && HasNoSkills())
            .Screenshot("banker")
            .Always("with a floor under his feet", 2, () => HasFloor(banker!.Object.GetInChildren<Animator>()!.Object.Position)));

        static InteractableObject? Find() =>
            Runtime.Current.Scenes.FindAll<InteractableObject>().Find(static person => person.Object.Name == "BriefcaseThanks2");

        static bool HasFloor(Vector3 position) =>
            Runtime.Current.Physics.Raycast(position + Maths.Up, -Maths.Up, 1.4f, UnitUtils.EnvironmentLayers, out _, withTriggers: false);

        bool HasNoSkills() => Game.Hero.State.Attributes.Has(UnitAttributesUtility.DisableSkills);

        bool WinFromAbove()
        {
            Game.Teleport(edge + Maths.Up * 8f, Maths.Right);
            foreach (var enemy in Game.Service<IActiveEnemyProvider>().AliveEnemies.ToList())
            {
                lastFall = Runtime.Current.Clock.GameTime;
                enemy.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } });
            }

            return lastFall > 0 && Runtime.Current.Clock.GameTime > lastFall + 6;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_talk_and_the_results_never_lie_over_each_other(bool isTalkFirst)
    {
        var scenario = _run.Begin("GeneratorSide")
            .Do("accept", () => _run.Fire(new AcceptSideMissionCheatSignal()))
            .Until("it runs", () => _run.Mission is not null && Game.HasControl)
            .Do("go back to the meter reader", () =>
                Game.Teleport(Runtime.Current.Scenes.Find<InteractableObject>()!.Position - Maths.Forward * 2f, Maths.Forward))
            .Wait(1);
        scenario = isTalkFirst
            ? scenario.Tap(Key.G).Until("he talks", static () => IsTalking).Do("win", Win)
            : scenario.Do("win", Win).Wait(0.5).Tap(Key.G);
        Stage.Play(scenario
            .Until("the results come", () =>
            {
                Assert.True(isTalkFirst || !IsTalking);
                return _run.PlayUntil(Runtime.Current.Scenes.Find<MissionCompleteView>() is not null);
            }, within: 20)
            .Expect("over no talk", static () => !IsTalking)
            .Until("the next are proposed", () => _run.PlayUntil(_run.IsSelecting), within: 30));

        void Win() => _run.Fire(new SideMissionCompleteCheatSignal());
    }

    [Fact]
    public void A_lost_defence_can_be_taken_up_again() => Stage.Play(_run.Begin(Defence)
        .Until("she waits under her marker", static () => HudDriver.Shown<WorldSpaceIndicator>().Length == 1)
        .Do("go there", _run.Approach)
        .Until("the enemies come", () => _run.PlayUntil(Game.Service<IActiveEnemyProvider>().AliveEnemies.Count > 0), within: 40)
        .Until("she falls", StrikeYlvra, within: 20)
        .Until("the next are proposed", () => _run.PlayUntil(_run.IsSelecting), within: 30)
        .Expect("it was lost", () => _run.Completed(Defence) == 0 && SideRun.Cards[0].CardType.Value == SideMissionCartType.Replay)
        .Do("take it up again", static () => SideRun.Cards[0].Accept.Execute(SideRun.Cards[0].ChainId.Value))
        .Until("it runs again", () => _run.PlayUntil(_run.Mission?.Type == MissionType.DefendObject && Game.HasControl)));

    [Theory]
    [InlineData(1499, false)]
    [InlineData(1500, true)]
    public void A_side_mission_that_completes_the_experience_starts_the_campaign_once(int experience, bool isEnough) =>
        Stage.Play(ExpectCampaign(
            _run.Begin(Soup, experience: experience)
                .Do("accept", () => _run.Fire(new AcceptSideMissionCheatSignal()))
                .Wait(0.5)
                .Do("win", () => _run.Fire(new SideMissionCompleteCheatSignal())),
            isEnough));

    [Fact]
    public void An_encounter_that_completes_the_experience_starts_the_campaign_once() => Stage.Play(ExpectCampaign(
        _run.Begin(Banker, experience: 2500)
            .Do("go there", _run.Approach)
            .Wait(0.5)
            .Do("ask for an encounter", () => _run.Fire(new ForceSpawnEncounterSignal()))
            .Until("it is there", () => Encounters.CurrentEncounterStatus == EncounterStatus.Active)
            .Do("go and fight", () =>
                Game.Teleport(Game.Service<IActiveEnemyProvider>().AliveEnemies[0].Body.Position + Maths.Up * 3f, Maths.Forward)),
        isEnough: true));

    [Theory]
    [InlineData(0, false)]
    [InlineData(0, true)]
    [InlineData(1500, false)]
    public void An_encounter_in_which_the_hero_fights_outlasts_a_side_mission(int experience, bool isWonMeanwhile)
    {
        var health = 0f;
        var scenario = _run.Begin(Banker, experience: experience)
            .Do("accept", () => _run.Fire(new AcceptSideMissionCheatSignal()))
            .Until("it runs", () => _run.Mission is not null && Game.HasControl)
            .Do("go away", () => Game.Teleport(Game.Service<ISpawnPointsProvider>().Get(Places.GasworksYard).Position, Maths.Forward))
            .Until("there is an encounter", () =>
            {
                _run.Fire(new ForceSpawnEncounterSignal());
                return Encounters.CurrentEncounterStatus == EncounterStatus.Active;
            }, within: 20)
            .Do("go there", () => Game.Teleport(
                Game.Service<ISpawnPointsProvider>().Get(Encounters.CurrentMissionInfo!.MissionStartPoint).Position, Maths.Forward))
            .Until("they hurt him", () => Game.Hero.Health.Normalize < 1f, within: 20)
            .Do("win the side mission", () => _run.Fire(new SideMissionCompleteCheatSignal()))
            .Wait(0.1)
            .Do("look at his health", () => health = Game.Hero.Health.Normalize)
            .Until("the game goes on", () => _run.PlayUntil(_run.IsSelecting || (_run.CampaignStarts > 0 && Game.HasControl)), within: 40);
        if (isWonMeanwhile)
        {
            scenario.Do("his turret wins meanwhile", () => Game.Service<IActiveEnemyProvider>().AliveEnemies.ToList()
                .ForEach(static enemy => enemy.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } })));
        }

        if (experience == 0)
        {
            scenario.Always("nothing covers the next proposals", 5, () => _run.IsSelecting)
                .Expect("nobody has hurt him", () => Game.Hero.Health.Normalize >= health)
                .Do("take a card", static () => SideRun.Cards[0].Accept.Execute(SideRun.Cards[0].ChainId.Value));
        }

        Stage.Play(scenario
            .Wait(0.1)
            .Expect("it is marked", () => isWonMeanwhile || HudDriver.Shown<IndicatorView>()
                .Any(marker => marker.ViewModel.Id.Value == Encounters.CurrentMissionInfo!.MissionStartPoint.ToString()))
            .Until("it is over", () => _run.PlayUntil(Encounters.CurrentMissionInfo is null && Game.HasControl), within: 150)
            .Expect("it was won", () => _run.Saved.DistrictProgressionSet.Districts[0].Counters
                .Single(static counter => counter.Id == "EncounterProgressionCounter").Current == 1));
    }

    [Fact]
    public void Two_chests_that_complete_the_experience_during_a_side_mission_start_the_campaign_once()
    {
        var chest = new DistrictProgressionCounterExperienceEarnedSignal(new("Business"), 250, new("ChestProgressionCounter"));
        Stage.Play(ExpectCampaign(
            _run.Begin(Banker, experience: 2900)
                .Do("accept", () => _run.Fire(new AcceptSideMissionCheatSignal()))
                .Wait(0.5)
                .Do("go to a chest", () => Game.Teleport(HudDriver.Shown<ChestLootBox>()[6].Object.Position, Maths.Forward))
                .Until("it is offered", static () => HudDriver.Shown<OpenBoxInputView>().Length == 1)
                .Do("open it", () => Game.Service<ILootBoxService>().OpenCurrentLootBox())
                .Expect("it counts", () => _run.Saved.MissionChainState.CollectedProgressionExperience != 2900)
                .Do("and another", () => _run.Fire(chest)),
            isEnough: true));
    }

    [Fact]
    public void A_game_that_was_left_during_the_last_results_goes_on_with_the_campaign() => Stage.Play(
        _run.Begin(Banker, experience: 3000)
            .Until("the campaign goes on without another job", () => _run.CampaignStarts == 1, within: 20)
            .Expect("the experience is spent, and the chosen job given up", () => _run.Saved is
            {
                MissionChainState: { IsSideMissionChainActive: false, CollectedProgressionExperience: 0 },
                SideMissionProgress.CurrentSideMissionChainId: null,
            }));

    [Fact]
    public void A_restart_drops_the_chosen_chain_and_the_next_run_proposes_the_same()
    {
        var (preferences, proposed) = (new Preferences(), "");
        _run.Begin(Banker)
            .Do("go to the quest giver", _run.Approach)
            .Do("accept", () => _run.Fire(new AcceptSideMissionCheatSignal()))
            .Do("restart while it is prepared", () => _run.Fire(new MissionRestartSignal()))
            .Until("the selection opens", () => _run.IsSelecting)
            .Wait(1)
            .Expect("nothing is left", () => _run.Mission is null && Game.Service<IActiveEnemyProvider>().AllEnemies.Count == 0)
            .Do("note the cards", () => proposed = Proposed())
            .Play(preferences);
        Game.Starting = null;
        Game.Launch("The next run")
            .Until("the selection opens", () => _run.IsSelecting, within: 60)
            .Expect("with the same cards", () => Proposed() == proposed)
            .Do("take the first", static () => SideRun.Cards[0].Accept.Execute(SideRun.Cards[0].ChainId.Value))
            .Until("the hero has control", () => Game.HasControl)
            .Play(preferences);

        static string Proposed() => string.Join(", ", SideRun.Cards.Select(static card => card.ChainId.Value));
    }

    [Theory]
    [InlineData(Soup)]
    [InlineData("CarChaseSide")]
    public void A_game_that_starts_in_a_side_mission_shows_the_hero_from_behind_and_plays_its_music(string chain)
    {
        _run.Begin(chain);
        Stage.Play(Game.Launch($"Back in {chain}")
            .Until("the loading screen closes", () => Game.Service<GameOpening>().IsOver, within: 60)
            .Always("the view stays behind him", 0.5, () => !Runtime.Current.Cameras.IsBlending
                && Vector3.Dot(Runtime.Current.Cameras.Output.Forward.Flat().Normalized(), Game.Hero.Body.Forward) > 0.9f)
            .Wait(1)
            .Expect("the music is as loud as in any mission", () =>
                Game.Service<MusicManager>().Sources.Max(static source => source.Volume)
                == Game.Service<IConfigProviderService>().Get<MainThemesSettings>()!.BattleVolume));
    }

    [Fact]
    public void The_next_start_of_the_game_is_somewhere_else_in_the_city()
    {
        Assert.NotEqual(Begin(seed: 1), Begin(seed: 2));

        static Vector3 Begin(int seed)
        {
            var (run, position) = (new SideRun(), Vector3.Zero);
            var scenario = run.Begin(Soup);
            run.Game.Starting += () => RandomSeedProvider.GuidSeed = new Guid(seed, 0, 0, new byte[8]);
            Stage.Play(scenario.Do("look where he is", () => position = run.Game.Position));
            return position;
        }
    }

    [Fact]
    public void The_rematches_wait_for_the_last_finite_chain_and_an_unknown_proposal_is_replaced() =>
        Stage.Play(_run.Begin(Soup, completed: 5)
        .Do("check", () =>
        {
            var provider = Game.Service<IInteractableSideMissionProvider>();
            Assert.True(provider.TryGetSideMissionDatabaseEntry(Soup, out var next) && next.Name == "DeliverySide2");
            foreach (var chain in Game.Service<ISideMissionDatabase>().GetAllChainsByType(ChainType.Finite))
            {
                Assert.DoesNotContain(provider.GetAvailable(), static available => available.Name == "FightSide");
                _run.Saved.SideMissionProgress.SequenceCompleteAmountSet[chain.Id] = chain.MissionCount;
            }

            _run.Saved.SideMissionProgress.ProposedSideMissionChains = [new("Gone")];
            var proposed = Game.Service<IProposedSideMissionService>().Get().Select(static chain => chain.ChainId!.ToString()).Order();
            Assert.Equal(["CarChaseSide", Soup, "FightSide"], proposed);
        }));

    [Fact]
    public void With_the_teleport_switched_on_the_talk_starts_by_itself() => Stage.Play(_run.Begin(Soup)
        .Do("switch it on", () =>
            Game.Service<IConfigProviderService>().Get<GameConfig>()!.GameFeatures.IsAutoTeleportToSideMissionEnabled = true)
        .Do("restart", () => _run.Fire(new MissionRestartSignal()))
        .Until("the selection opens", () => _run.IsSelecting)
        .Wait(1)
        .Do("take the soup", static () => SideRun.Cards[0].Accept.Execute(Soup))
        .Until("the cook talks", () => IsTalking, within: 3)
        .Until("the mission starts", () => _run.PlayUntil(_run.Mission is not null && Game.HasControl), within: 20));

    /// <summary>How well the scripted player defends somebody doesn't matter here.</summary>
    private void KeepAllyAlive()
    {
        foreach (var ally in Game.Service<IBotTargetsStorage>().Targets.Where(static unit => unit.Team == UnitType.Neutral))
        {
            ally.Health.Normalize = 1f;
        }
    }

    private bool StrikeYlvra()
    {
        var ylvra = Runtime.Current.Scenes.FindAll<AbstractUnit>().FirstOrDefault(
            static unit => unit.Stats.Preset.Id == new UnitId("Ylvra"));
        ylvra?.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } });
        return Game.Service<ICurrentMissionLoopProvider>().CurrentMissionLoop!.State == MissionState.CompleteWithFail;
    }

    private Scenario ExpectCampaign(Scenario scenario, bool isEnough) => scenario
        .Until("the game goes on", () => _run.PlayUntil(_run.IsSelecting || (_run.CampaignStarts > 0 && Game.HasControl)), within: 200)
        .Wait(3)
        .Do("in the right place", () =>
        {
            var state = _run.Saved.MissionChainState;
            Assert.Equal(
                isEnough ? (1, false, 0) : (0, true, 2999),
                (_run.CampaignStarts, state.IsSideMissionChainActive, state.CollectedProgressionExperience));
            Assert.Null(Game.Service<ISideMissionInfoProvider>().CurrentMissionInfo);
            Assert.Null(Runtime.Current.Scenes.Find<InteractableObject>());
        });

    private void Negotiate(Scenario scenario, QuestGiver giver, bool canDecline)
    {
        scenario.Do("step up", () =>
        {
            var place = Game.Service<ISpawnPointsProvider>().Get(giver.Config.SpawnPointId);
            MissionPlaceAssert.IsWalkable(place.Position - Maths.Forward * 6f, place);
            Game.Teleport(place.Position - Maths.Forward * 2.2f, Maths.Forward);
        });
        if (canDecline)
        {
            scenario
                .Until("he is asked", () => _run.PlayUntil(Answers() is [{ Button.Object.IsActive: true }, ..]), within: 20)
                .Wait(0.5)
                .Screenshot(giver.Config.Name)
                .Do("decline", () => Answers()[1].Button.Focus())
                .Until("the talk is over", () => _run.PlayUntil(Game.HasControl), within: 20)
                .Wait(0.3)
                .Expect("nothing has started", () => _run.Mission is null);
        }

        scenario.Until("he accepts", () => _run.PlayUntil(_run.Mission is not null), within: 30);

        static IReadOnlyList<ShortAnswerButtonView> Answers() => Runtime.Current.Scenes.Find<ConversationScreenView>()?.AnswerButtons ?? [];
    }

    /// <summary>Lets an encounter begin at a place, wherever the hero is.</summary>
    private Task SpawnGang(SpawnPointId place)
    {
        var (kind, point) = (
            from entity in Game.Service<IEncounterMissionDatabase>().Get(new SceneId(CityScene.Name))
            from each in entity.MissionPointSet
            where each.PointId == place
            select (entity, each)).First();
        return Game.Service<IEncounterMissionService>().CheatSpawn(Game.Service<IEncounterMissionGenerator>().TryGenerate(kind, point));
    }

    private void CheckPlace(SideMission side, bool mustBeInBusiness)
    {
        var points = Game.Service<ISpawnPointsProvider>();
        MissionPlaceAssert.IsPlayable(Runtime.Current.Scenes.Find<MissionEnvironment>()!, points, side.Mission.Place);
        SpawnPointId[] places = [side.Mission.Place, side.Giver?.Config.SpawnPointId ?? side.Mission.Place];
        Assert.All(places, place => Assert.True(!mustBeInBusiness || points.Get(place).DistrictId == new DistrictId("Business")));
    }
}
