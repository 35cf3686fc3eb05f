using System.Numerics;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Content.City;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Conversations;
using Skyline.Localization;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Dialogue;
using Skyline.Play.Tests.Hud;
using Skyline.Play.Tests.Skills;
using Skyline.Presentation.Cameras;
using Skyline.TestSupport;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.Interactions;
using Skyline.Units;
using Skyline.World.Interaction;
using Skyline.World.Interaction.Indicators;

namespace Skyline.Play.Tests.Talks;

/// <summary>Talks to a unit that a dialogue phase has placed.</summary>
[Trait("Length", "Long")]
public sealed class TalkScenarios
{
    private const string Question = "I have been standing here since Tuesday with these pears, and nobody will sign for them. Will you?";

    private static readonly UnitId Giver = ThugDefinition.Red;
    private static readonly Talk Offer = new("Test", Talk.Says(Giver), Talk.Offer(Giver, ActionType.AcceptMission));

    private readonly GameDriver _game = new();
    private IPhase _phase = null!;

    private static ConversationScreenView? Screen => HudDriver.Shown<ConversationScreenView>().SingleOrDefault();

    private static bool IsPrompted => HudDriver.Shown<InteractionsPopupView>() is [{ Button.IsRunning: true }];

    private static bool IsAsked => Screen?.AnswerButtons[1].Button.IsRunning ?? false;

    private static bool IsChoosing => IsAsked && !Runtime.Current.Ui.IsLocked;

    private bool IsGesturing => Vector3.Dot(
        _game.Hero.Animator.GetBone(HumanBone.RightFingers)!.Position - _game.Position, _game.Hero.Body.Forward) > 0.3f;

    private bool IsPassingTime => _game.Hero.Animator.SkinTransform!.Require<Animator>().IsPlayingAction;

    private bool IsBackInPlay => _game.HasControl && _game.Hero is { IsActive: true, State.DisableSkillInput: false }
        && _game.Service<ICameraManager>().GetCamera(CameraType.Game)!.IsActive && HudDriver.Shown<InputPopupView>().Length == 1;

    [Fact]
    public void An_offer_can_be_hurried_declined_and_accepted_and_gives_back_camera_input_and_hud() => Begin(startsByItself: false)
        .Until("the prompt shows", static () => IsPrompted)
        .Screenshot("prompt")
        .Tap(Key.G)
        .Until("he speaks", static () => Screen is not null)
        .Wait(0.8)
        .Screenshot("typing")
        .Tap(Key.G)
        .Always("the whole line stays", 4, static () => Screen!.MessageLabel.Text == Question && !IsAsked)
        .Expect("the camera frames the two", () => _game.Service<ICameraManager>().GetCamera(CameraType.Static)!.IsActive)
        .Tap(Key.G)
        .Until("the question stays above the answers", static () => IsChoosing && Screen!.Dialog.IsActive, within: 1)
        .Screenshot("choice")
        .Click(static () => Screen!.AnswerButtons[1].Button)
        .Until("the rest plays by itself", () => IsBackInPlay && IsPrompted, within: 15)
        .Expect("the phase still waits", () => _phase.State == MissionState.InProgress)
        .Tap(PadButton.DirectionUp)
        .Until("he asks again", static () => IsChoosing, within: 15)
        .Tap(PadButton.South)
        .Until("the phase is done", () => _phase.State == MissionState.CompleteWithSuccess, within: 15)
        .Expect("he has no more to say", () => IsBackInPlay && !IsPrompted)
        .Run();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_hurries_does_not_answer_unread_and_walks_on_with_the_key_that_he_holds(bool isPad)
    {
        var scenario = Begin(startsByItself: false)
            .Until("the prompt shows", static () => IsPrompted)
            .Tap(Key.G)
            .Until("he speaks", static () => Screen is not null)
            .Do("keep walking", static () => GameDriver.Press(Key.S));
        Push().Expect("he has not asked yet", static () => !IsAsked);
        Push().Expect("he asks", static () => IsAsked);
        Push().Expect("nothing is answered", static () => IsAsked);
        scenario.Until("the answers listen, whatever is held", static () => IsChoosing, within: 0.7);
        Push()
            .Expect("it is answered", static () => !IsAsked)
            .Until("play goes on", () => IsBackInPlay, within: 15)
            .Until("he walks", () => _game.Hero.Body.HorizontalVelocity.Length() > 3f, within: 1)
            .Run();

        Scenario Push() => isPad ? scenario.Tap(PadButton.South).Wait(0.05) : scenario.Tap(Key.Space).Wait(0.05);
    }

    [Fact]
    public void Menus_that_open_as_a_talk_begins_and_ends_leave_the_hud_as_it_was() => Begin(startsByItself: false)
        .Until("the prompt shows", static () => IsPrompted)
        .Do("talk to him", static () => GameDriver.Press(Key.G))
        .Do("let go", static () => GameDriver.Release(Key.G))
        .VisitMenu(_game)
        .Until("he speaks", static () => Screen is not null)
        .Always("nothing lies over the talk", 1, static () => !HudDriver.IsHudShown)
        .Until("he asks", static () => IsChoosing, within: 15)
        .Click(static () => Screen!.AnswerButtons[1].Button)
        .Until("he has said the rest", static () => Screen is null, within: 15)
        .VisitMenu(_game)
        .Until("play goes on", () => IsBackInPlay && HudDriver.IsHudShown)
        .Run();

    [Fact]
    public void Whoever_comes_up_in_a_fight_can_talk_once_it_is_over()
    {
        var (position, enemy) = (Vector3.Zero, default(IUnit)!);
        Begin(startsByItself: false)
            .Until("the prompt shows", static () => IsPrompted)
            .Do("walk away and into a fight", () =>
            {
                position = Porter().Position;
                _game.Teleport(position + Maths.Right * 12f, -Maths.Right);
                UnitUtils.MadeInvulnerable(_game.Hero);
                enemy = _game.SpawnEnemy(Giver, position + Maths.Right * 15f, -Maths.Right, fights: true);
            })
            .Until("it has begun", () => _game.Hero.State.InBattle.Value && !IsPrompted, within: 10)
            .Do("come back", () => _game.Teleport(position + Maths.Right * 2.2f, -Maths.Right))
            .Always("there is no talking now", 1, static () => !IsPrompted)
            .Do("the enemy is gone", () => enemy.Body.Destroy())
            .Until("the prompt shows again", static () => IsPrompted, within: 3)
            .Run();
    }

    [Fact]
    public void The_hero_steps_back_to_talk_and_the_camera_finds_a_free_side() => Begin(startsByItself: false)
        .Until("the prompt shows", static () => IsPrompted)
        .Do("stand in his way, beside a wall", () =>
        {
            var porter = Porter();
            _game.Teleport(porter.Position + Maths.Right * 0.3f, -Maths.Right);
            var wall = new SceneObject("Wall")
            {
                Position = porter.Position + new Vector3(1f, 1f, 2f), Layer = UnitUtils.EnvironmentDecorLayer,
            };
            wall.Add(new BoxCollider { Size = new Vector3(6f, 2f, 0.3f) });
            Runtime.Current.Scenes.Add(wall);
        })
        .Wait(0.1)
        .Tap(Key.G)
        .Until("he speaks", static () => Screen is not null)
        .Wait(1)
        .Screenshot("beside a wall")
        .Do("they stand apart", () => Assert.InRange(Vector3.Distance(Porter().Position, _game.Position), 1.8f, 2.2f))
        .Expect("both are in view", () => IsSeen(Porter().Position) && IsSeen(_game.Position))
        .Expect("his badge is gone", static () => HudDriver.Shown<WorldSpaceIndicator>().All(static badge => !badge.Face.IsActive))
        .Run();

    [Fact]
    public void The_camera_does_not_come_through_somebody_whom_the_hero_has_run_past() => Begin(startsByItself: false)
        .Until("the prompt shows", static () => IsPrompted)
        .Do("run past him", () => _game.Teleport(Porter().Position + Maths.Right * 3.2f, Maths.Right))
        .Wait(0.5)
        .Tap(Key.G)
        .Until("he speaks", static () => Screen is not null)
        .Always("the camera keeps away from him", 1,
            () => Vector3.Distance(Runtime.Current.Cameras.Output.Position, Porter().Position + Maths.Up * 1.3f) > 1.5f)
        .Until("he asks", static () => IsChoosing, within: 15)
        .Wait(0.8)
        .Click(static () => Screen!.AnswerButtons[1].Button)
        .Until("play goes on", () => IsBackInPlay, within: 15)
        .Wait(1)
        .Screenshot("afterwards")
        .Do("the view is as before, and he doesn't stand before the lens", () =>
        {
            var view = Runtime.Current.Cameras.Output;
            Assert.InRange(Maths.Heading(view.Forward), 85f, 95f);
            Assert.True(Vector3.Distance(view.Position, Porter().Position + Maths.Up) > 3.2f);
        })
        .Run();

    [Fact]
    public void A_large_hero_has_a_head_and_leaves_room_for_the_other() => Begin(startsByItself: false)
        .Until("Gromdar takes over", SkillArena.Run(new SkillArena(_game).Become("Gromdar")))
        .Until("the prompt shows", static () => IsPrompted)
        .Tap(Key.G)
        .Until("he speaks", static () => Screen is not null)
        .Wait(1)
        .Screenshot("large hero")
        .Do("both heads are seen, one beside the other", () =>
        {
            var camera = Runtime.Current.Cameras.Output;
            var (own, other) = (_game.Hero.Animator.GetBone(HumanBone.Head)!.Position, Porter().Position + Maths.Up * 1.6f);
            Assert.True(camera.Shows(own + Maths.Up * 0.2f) && camera.Shows(other));
            Assert.True(MathF.Abs(camera.WorldToViewport(own).X - camera.WorldToViewport(other).X) > 0.15f);
        })
        .Run();

    [Fact]
    public void Nobody_comes_through_the_wall_that_the_hero_leans_against()
    {
        var house = GameDriver.Plan.Buildings[0].Lot.Area;
        _game.Begin("Against a wall")
            .Do("lean against a house", () =>
            {
                var street = new Vector3(house.MinX - 2f, 1f, house.Center.Y);
                Assert.True(Runtime.Current.Physics.Raycast(street, Maths.Right, 5f, UnitUtils.EnvironmentLayers, out var wall));
                _game.Teleport(wall.Point.Flat() - Maths.Right * 0.36f, Maths.Right);
            })
            .Wait(0.3)
            .Expect("there is no way on", () => OpenGround.MeasureFreeDistance(_game.Position, Maths.Right, 9f) < 0.5f)
            .Expect("but one back", () => OpenGround.MeasureFreeDistance(_game.Position, -Maths.Right, 2f) >= 2f)
            .Run();
    }

    [Fact]
    public void A_declined_talk_that_started_by_itself_can_be_asked_for_until_the_phase_is_cleared() => Begin(startsByItself: true)
        .Until("he asks", static () => IsChoosing, within: 15)
        .Always("the hero stands still until he answers", 8, () => !IsGesturing && !IsPassingTime)
        .Click(static () => Screen!.AnswerButtons[1].Button)
        .Until("his hands help him to answer", () => IsGesturing, within: 1)
        .Until("he waits under his marker", () => IsPrompted && HudDriver.Shown<WorldSpaceIndicator>().Length == 1, within: 15)
        .Until("his hands rest", () => !IsGesturing, within: 0.6)
        .Do("clear the phase", () => Runtime.Current.Coroutines.Start(_phase.Clear()))
        .Until("prompt and marker are gone", () => IsBackInPlay && !IsPrompted && HudDriver.Shown<WorldSpaceIndicator>().Length == 0)
        .Run();

    [Fact]
    public void A_marker_is_reused_and_comes_back_when_its_object_changes_state()
    {
        WorldSpaceIndicator? first = null;
        Begin(startsByItself: false)
            .Do("mark him twice", () =>
            {
                Markers().SpawnWorldSpaceIndicator(Porter(), IndicatorType.Fight);
                Markers().SpawnWorldSpaceIndicator(Porter(), IndicatorType.SideMission);
                first = Assert.Single(HudDriver.Shown<WorldSpaceIndicator>());
            })
            .Screenshot("marker")
            .Do("hide all", () => Markers().HideAll())
            .Expect("it is hidden", () => !first!.IsRunning)
            .Do("his state changes", () => Markers().SetActiveWorldSpaceIndicator(Porter(), isInteractable: true))
            .Expect("it is back", () => first!.IsRunning)
            .Do("return it", () => Markers().DestroyAll())
            .Do("mark him again", () => Markers().SpawnWorldSpaceIndicator(Porter(), IndicatorType.SideMission))
            .Expect("it is the same one", () => HudDriver.Shown<WorldSpaceIndicator>().Single() == first)
            .Run();

        IInteractableObjectIndicatorsService Markers() => _game.Service<IInteractableObjectIndicatorsService>();
    }

    [Fact]
    public void A_conversation_without_lines_ends_at_once_every_time()
    {
        var empty = new Conversation(new ConversationId("Empty"), [], []);
        _game.Begin("Empty talk")
            .Do("add it", () => Config<ConversationDatabaseConfig>().Conversations.Add(empty))
            .Do("show it", () => _game.Service<IConversationService>().ShowConversation(empty.ConversationId), within: 1)
            .Do("show it again", () => _game.Service<IConversationService>().ShowConversation(empty.ConversationId), within: 1)
            .Expect("play goes on", () => IsBackInPlay)
            .Run();
    }

    [Theory]
    [InlineData(SystemLanguage.English)]
    [InlineData(SystemLanguage.Russian)]
    public void Every_line_and_answer_of_the_game_fits(SystemLanguage language)
    {
        var lines = new Queue<UnitResponse>();
        Begin(startsByItself: true)
            .Until("he asks", static () => IsChoosing, within: 15)
            .Do("collect the lines", () =>
            {
                _game.Service<LanguageController>().SetLanguage(language);
                lines = new(Config<ConversationDatabaseConfig>().Conversations
                    .SelectMany(static talk => talk.AllUnitResponses).OrderBy(static line => line.LineLocalized!.Value.Length));
            })
            .Until("all have fitted", () =>
            {
                HudDriver.AssertTextsFit(Screen!);
                if (!lines.TryDequeue(out var line))
                {
                    return true;
                }

                Screen!.NameLabel.Text = _game.Service<IConversationInfoProvider>().GetUnitName(line.UnitType, line.UnitId);
                Screen.MessageLabel.Text = line.LineLocalized!.Value;
                Screen.AnswerButtons[0].Label.Text = line.ShortLineLocalized?.Value ?? Screen.AnswerButtons[0].Label.Text;
                return false;
            })
            .Screenshot($"{language}")
            .Run();
    }

    private static UnitInteractionController Porter() => HudDriver.Shown<UnitInteractionController>().Single();

    private static bool IsSeen(Vector3 person)
    {
        var (runtime, head) = (Runtime.Current, person + Maths.Up * 1.6f);
        var offset = head - runtime.Cameras.Output.Position;
        return !runtime.Physics.Raycast(runtime.Cameras.Output.Position, offset, offset.Length(), runtime.Cameras.ObstacleLayers, out _);
    }

    private static LocalizedFrase Phrase(string key, string text) => new() { FraseKey = key, DefaultStr = text };

    private T Config<T>() where T : class => _game.Service<IConfigProviderService>().Get<T>()!;

    private Scenario Begin(bool startsByItself)
    {
        var place = Places.LindenPark.Arena();
        var scenario = _game.Begin("Talk");
        return _game
            .Stand(scenario, () => _game.Service<ISpawnPointsProvider>().Get(place).Position + Maths.Right * 2.2f, () => -Maths.Right)
            .Do("the phase starts", () =>
            {
                AddOffer();
                _phase = _game.Service<IPhaseFactory>().Build(new AcceptDialogPhaseConfig
                {
                    AutoStartDialogue = startsByItself,
                    DialogueUnit = Config<LevelsGeneratorConfig>().Units.Get(Giver),
                    UnitPosition = place,
                    Interaction = new UnitInteractionConfiguration { StartActions = TalkSteps.For(Offer) },
                })!;
                _phase.Enter();
            });
    }

    private void AddOffer()
    {
        var phrases = new LocalizedFrasesDatabase(
            Phrase($"speaker.{Giver}", "Porter"), Phrase("talk.Test.1", Question),
            Phrase("talk.Test.2.short", "Sign"), Phrase("talk.Test.2", "Gladly."), Phrase("talk.Test.3", "At last."),
            Phrase("talk.Test.4.short", "Not now"), Phrase("talk.Test.4", "Later."), Phrase("talk.Test.5", "They ripen."));
        var talks = new TalkCatalogue(phrases, [Offer]);
        Config<ConversationDatabaseConfig>().Conversations.AddRange(talks.Conversations.Conversations);
        Config<UnitNamesConfig>().UnitNames.AddRange(talks.Names.UnitNames);
    }
}
