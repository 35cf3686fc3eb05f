using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Engine.Navigation;
using Skyline.Metagame.Core.Configuration;
using Skyline.Play.Tests.Hud;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Hud.LootBoxes;
using Skyline.Utilities.Geometry;
using Skyline.World.HeroSense;
using Skyline.World.LootBoxes;

namespace Skyline.Play.Tests.Loot;

/// <summary>Velkar goes to every loot box with a gamepad, from the crossings around it.</summary>
[Trait("Length", "Long")]
public sealed class LootTour
{
    private const float SecondsForAnAttempt = 15f;

    private readonly GameDriver _game = new();
    private readonly Random _random = new(1);
    private readonly GamepadBot _bot;
    private readonly List<BaseLootBoxObject> _sensed = [];
    private CampaignAutopilot? _answering;

    public LootTour() => _bot = new GamepadBot(_game, _random);

    private static bool IsPrompted => HudDriver.Shown<OpenBoxInputView>().Length == 1;

    private static double Now => Runtime.Current.Clock.GameTime;

    private GameConfig Config => _game.Service<IConfigProviderService>().Get<GameConfig>()!;

    [Fact]
    public void Every_box_is_reached_opened_and_stays_open_and_every_chest_is_sensed_on_the_way()
    {
        var (boxes, opened, trip, start) = (Array.Empty<BaseLootBoxObject>(), 0, default(Coroutine), 0d);
        _game.Begin("Loot tour")
            .Do("make all free", () =>
                Config.LootBoxesConfig.FreeLootBoxesCount = (boxes = HudDriver.Shown<BaseLootBoxObject>()).Length)
            .Until("all are open", IsLastOpen, within: double.MaxValue)
            .Do("the chests were sensed", () => Assert.Equal(boxes.Where(static box => box is ChestLootBox), _sensed))
            .Until("he has control", () => HasEnded(trip!) && _game.HasControl)
            .Restart(_game)
            .Do("only painted graffiti are left", () => Assert.Equal(
                boxes.OfType<GraffitiLootBox>().Select(static _ => false),
                HudDriver.Shown<BaseLootBoxObject>().Select(static box => box.IsActive)))
            .Run();

        bool IsLastOpen()
        {
            if (trip is null || (HasEnded(trip) && !boxes[opened].IsActive && ++opened < boxes.Length))
            {
                trip = Start(Reach(boxes[opened]));
                start = Runtime.Current.Clock.UnscaledTime;
            }

            Assert.True(Runtime.Current.Clock.UnscaledTime - start < 16 * SecondsForAnAttempt, $"Box {opened} isn't reached.");
            return opened == boxes.Length;
        }
    }

    private static Coroutine Start(IEnumerator routine) => Runtime.Current.Coroutines.Start(routine);

    private bool HasEnded(Coroutine trip)
    {
        // The chests earn a skin, whose screen pauses the game until it is answered.
        if (!_game.HasControl)
        {
            (_answering ??= new CampaignAutopilot(_game)).Tick();
        }
        else
        {
            _answering?.Stop();
            _answering = null;
        }

        return trip.State != CoroutineState.Running;
    }

    /// <summary>
    /// The bot sometimes runs up an alley's wall or over a roof's edge, and then starts again from the next crossing: some roofs are hardly
    /// reached from one side.
    /// </summary>
    private IEnumerator Reach(BaseLootBoxObject box)
    {
        var goal = box.Object.Position;
        var crossings = new Queue<Vector3>(
            GameDriver.Plan.Crossings.Select(static crossing => crossing.Position.ToVector3()).OrderBy(DistanceToGoal).Take(4));
        var landmark = GameDriver.Plan.Props
            .Where(static prop => prop.Kind is PropKind.Crane or PropKind.Wheel or PropKind.Lighthouse)
            .MinBy(prop => DistanceToGoal(prop.Position));
        Coroutine? scan = null;

        // The zip to the last box would pull him back there.
        while (_game.Skill != "")
        {
            yield return null;
        }

        do
        {
            var street = crossings.Dequeue();
            crossings.Enqueue(street);
            _game.Teleport(street + new Vector3(_random.Next(-4, 5), 0f, _random.Next(-4, 5)), goal - street);
            yield return Wait.Seconds(0.3f);
            scan ??= box is ChestLootBox ? Start(Scan(box)) : null;
            var attempt = Start(
                box is GraffitiLootBox ? Walk(goal + box.Object.Forward)
                : DistanceToGoal(landmark.Position) < 21f ? Climb(landmark, goal)
                : _bot.GoTo(goal.ToHorizontalVector2(), within: 1f));
            for (var end = Now + SecondsForAnAttempt; Now < end && box.IsActive;)
            {
                yield return IsPrompted ? GamepadBot.Tap(PadButton.DirectionUp) : null;
            }

            attempt.Stop();
            GamepadBot.LetGo();
        }
        while (box.IsActive);

        scan?.Stop();

        float DistanceToGoal(Vector3 position) => (position - goal).Flat().Length();
    }

    private IEnumerator Scan(BaseLootBoxObject chest)
    {
        while (Vector3.Distance(_game.Position, chest.Object.Position) > 60f)
        {
            yield return null;
        }

        GameDriver.Press(Key.V);
        yield return Wait.Seconds(0.1f);
        GameDriver.Release(Key.V);
        while (!chest.Object.Require<HeroSenseLootBox>().IsHighlighted)
        {
            yield return null;
        }

        _sensed.Add(chest);
    }

    private IEnumerator Walk(Vector3 goal)
    {
        var path = new NavPath();
        Runtime.Current.Navigation.FindPath(_game.Position, goal, NavAreas.All, path);
        foreach (var corner in path.Corners.ToArray())
        {
            yield return _bot.GoTo(corner.ToHorizontalVector2(), within: 1f);
        }
    }

    private IEnumerator Climb(Prop landmark, Vector3 goal)
    {
        var foot = landmark.Position.ToHorizontalVector2();
        if (landmark.Kind == PropKind.Wheel)
        {
            yield return _bot.GoTo(foot, within: 32f);
            // To and fro: a cabin hides its own roof from those below it.
            yield return _bot.ZipTo(landmark.Position + new Vector3(20.5f, 20f, 0f), within: 3f);
            yield return Wait.Seconds(0.5f);
            yield return _bot.ZipTo(landmark.Position + new Vector3(-16.4f, 37.7f, 0f), within: 3f);
            yield return Wait.Seconds(0.5f);
        }
        else
        {
            yield return _bot.GoTo(foot, within: 0.5f);
        }

        yield return _bot.ZipTo(goal, within: 3f);
    }
}
