using Skyline.Configuration;
using Skyline.Content.City;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Guidance;
using Skyline.Guidance.Tutorials;
using Skyline.Guidance.Tutorials.Actions;
using Skyline.Guidance.Tutorials.Conditions;
using Skyline.Guidance.Tutorials.Conditions.Heroes;
using Skyline.Guidance.Tutorials.Conditions.Play;
using Skyline.Guidance.Tutorials.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Missions.Phases;
using Skyline.Play.Tests.Hud;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Settings;

namespace Skyline.Play.Tests.Tutorials;

/// <summary>The controllers' rules, with made-up sequences in the real game.</summary>
public sealed class TutorialRuleTests
{
    private readonly GameDriver _game = new();
    private readonly List<string> _actions = [];

    private Container Container => _game.Service<Container>();

    private IReadOnlyList<string> Completed => _game.Service<ITutorialService>().GetCompletedSequences();

    [Fact]
    public void Sequences_and_steps_follow_their_conditions() => _game.Begin("tutorial rules")
        .Do("the last open step of the first open sequence is current", CheckMetaTutorial)
        .Do("conditions that no shipped tutorial uses answer", CheckConditions)
        .Run();

    [Fact]
    public void A_skill_tutorial_fails_on_a_window_or_a_lost_condition_and_starts_over()
    {
        Flag possible = new(), done = new();
        _game.Begin("skill tutorial")
            .Do("start it twice", () =>
            {
                var controller = Container.Instantiate<SkillTutorialController>(Config(skills: new()
                {
                    Name = "Lesson",
                    Steps =
                    [
                        new() { Name = "First", ActivationConditions = [possible], CompleteActions = [Note("first")] },
                        new() { Name = "Second", ActivationConditions = [possible], CompletionConditions = [done] },
                    ],
                    FailActions = [Note("fail")],
                    CompleteActions = [Note("complete")],
                }));
                controller.Start();
                controller.Start();
            })
            .Do("allow it", () => possible.Holds = true).Wait(0.1)
            .Do("forbid it", () => possible.Holds = false).Wait(0.1)
            .Do("allow it again", () => possible.Holds = true).Wait(0.1)
            .Do("open a window", () => _game.Service<IUINavigator>().Show<SettingsPopupViewModel>(asSingle: true)).Wait(0.1)
            .Expect("a failure is not recorded", () => !Completed.Contains("Lesson"))
            .Do("finish it", () => done.Holds = true).Wait(0.1)
            .Expect("it is recorded", () => Completed.Contains("Lesson"))
            .Run();

        Assert.Equal(["first", "fail", "first", "fail", "first", "complete"], _actions);
    }

    [Fact]
    public void A_skill_that_the_player_has_used_is_not_taught_any_more()
    {
        var game = new GameDriver { PlaysTutorials = true };
        var progress = () => game.Service<IGameStateStorage>().Get().TutorialProgress.CompletedSequences;
        var isHinted = () => game.Service<ITutorialTargetObjectRegistry>().FindTargetObjects("Gadget")
            .Any(static hint => hint.IsActiveInScene);
        game.Begin("known skills")
            .Do("equip the gadget before a fight", () =>
            {
                progress().AddRange(game.Service<IConfigProviderService>().Get<TutorialConfiguration>()!.Skills.TutorialSequences
                    .Select(static lesson => lesson.Name).Where(static name => name != "Gadget"));
                game.Service<IGadgetService>().AddGadget(new GadgetId("VelkarGadgetWebShot"));
                game.Service<IGadgetService>().ForceEquipGadget(new GadgetId("VelkarGadgetWebShot"));
                game.Teleport(game.Position, game.Hero.Body.Forward);
                game.SpawnEnemy(ThugDefinition.Red, game.Position + game.Hero.Body.Forward * 5f, -game.Hero.Body.Forward, fights: true);
            })
            .Tap(PadButton.LeftShoulder)
            .Always("he knows it", 2, () => !isHinted())
            .Do("forget it", () => progress().Remove("Gadget"))
            .Until("it is taught", isHinted).Wait(0.3)
            .Tap(PadButton.LeftShoulder).Wait(0.2)
            .Expect("it is learnt, and the hint that was read goes at once", () => progress().Contains("Gadget") && !isHinted())
            .Run();
    }

    [Fact]
    public void Whoever_swings_in_the_first_missions_is_not_taught_it_later()
    {
        var game = new GameDriver { PlaysTutorials = true };
        game.Begin("swing untaught")
            .Do("fall", () => game.Teleport(game.Position + Maths.Up * 25f, game.Hero.Body.Forward))
            .Tap(PadButton.South, seconds: 0.8)
            .Expect("it counts", () => game.Service<ITutorialService>().GetCompletedSequences().Contains("Swing"))
            .Run();
    }

    [Fact]
    public void The_swing_lesson_reports_its_taps_and_holds()
    {
        using var log = new LogLines();
        _game.Begin("lesson analytics")
            .Do("a stray signal", () => Fire(TutorialState.Complete))
            .Do("the lesson starts", () => Fire(TutorialState.Start))
            .Tap(PadButton.South).Wait(0.1).Tap(PadButton.South).Wait(0.1).Tap(PadButton.South, seconds: 1).Wait(0.1)
            .Do("it ends", () => Fire(TutorialState.Complete))
            .Wait(0.1)
            .Run();

        var line = Assert.Single(log, static line => line.Contains(AnalyticEvent.WebSwingBlockingTutorialCompleted));
        Assert.Matches(@"WebSwingTaps\W+2\W+WebSwingHolds\W+1\W", line);
    }

    private static FixedConfig Config(
        MetaTutorialConfiguration.TutorialSequence[]? meta = null, SkillTutorialConfiguration.TutorialSequence? skills = null) =>
        new(new TutorialConfiguration(
            new() { TutorialSequences = meta ?? [] }, new() { TutorialSequences = skills is null ? [] : [skills] }));

    private void CheckMetaTutorial()
    {
        Flag earlyDone = new(), lateDone = new(), finished = new();
        MetaTutorialConfiguration.TutorialStep early = new() { CompletionConditions = [earlyDone] };
        MetaTutorialConfiguration.TutorialStep late = new() { CompletionConditions = [lateDone], ActivateActions = [Note("late")] };
        using var controller = Container.Instantiate<TutorialController>(Config(
        [
            new() { Name = "Empty" },
            new() { Name = "Main", CompletionConditions = [finished], Steps = [early, late, new()], ActivateActions = [Note("main")] },
        ]));
        List<MetaTutorialConfiguration.TutorialStep?> steps = [];
        controller.StepUpdate += steps.Add;
        controller.Initialize();

        foreach (var flag in new[] { new(), new(), lateDone, earlyDone, finished })
        {
            Assert.False(controller.IsTutorialComplete("Main"));
            flag.Holds = true;
            controller.Update();
        }

        Assert.Equal([late, early, null], steps);
        Assert.Equal(["main", "late"], _actions);
        Assert.True(controller.IsTutorialComplete("Empty") && controller.IsTutorialComplete("Main"));
    }

    private void CheckConditions()
    {
        var (velkar, park) = (new CharacterId("Velkar"), Places.LindenPark.Arena());
        (ITutorialCondition Condition, bool Holds)[] cases =
        [
            (new AndCondition(), true), (new OrCondition(), false),
            (new CharacterLevelCondition(velkar, 1), true), (new CharacterLevelCondition(velkar, 0), false),
            (new CanLevelUpCharacter(velkar), true),
            (new CharactersObtainedCountCondition(2), true), (new CharactersObtainedCountCondition(1), false),
            (new CharacterSkinSelectedCondition(new CharacterSkinId("velkar_default")), true),
            (new CheckButtonState("Attack", ButtonState.Press), false),
            (new IsActiveSkillUsed("NoSuchSkill"), false), (new IsCarTargetCondition(), false),
            (new IsPlayerInRangeToPointCondition(park, 5000f), true), (new IsPlayerInRangeToPointCondition(park, 0f), false),
            (new IsPlayerInRangeToPointCondition(new SpawnPointId("Nowhere"), 5000f), false),
        ];
        Assert.All(cases, each => Assert.Equal(each.Holds, each.Condition.Check(Container)));
    }

    private void Fire(TutorialState state) => _game.Service<SignalBus>().Fire(new WebSwingTutorialSignal(state));

    private Recorder Note(string name) => new(_actions, name);

    private sealed class Flag : ITutorialCondition
    {
        public bool Holds { get; set; }

        public bool Check(Container container) => Holds;
    }

    private sealed class Recorder(List<string> actions, string name) : ITutorialAction
    {
        public void Execute(Container container) => actions.Add(name);
    }

    private sealed class FixedConfig(object asset) : IConfigProviderService
    {
        public T? Get<T>() where T : class => asset as T;
    }
}
