/*
 * Plays the game through a simulated gamepad and prints what its frames cost in time and garbage.
 * Print and PrintStreet each set up a runtime and call Start, which plays an opening scenario,
 * waits for background work and spawns four gangs. They then hand coroutines to Measure, which
 * runs frame after frame until the coroutine ends and keeps the frames its filter accepts. The
 * game, the hero and the first gangs are shared, so what one measurement leaves behind carries
 * over to the next.
 */
using System.Collections;
using System.Diagnostics;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Framework.Usage;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Events;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;
using Skyline.World.Cars;
using Skyline.World.Crowd;
using Skyline.World.Streaming.Objects;

namespace Skyline.Benchmarks.Frames;

/// <summary>Plays the real game by gamepad, and tells what its frames cost in a fight, in full swing and in an ultimate.</summary>
internal sealed class PlayedFrames
{
    private const string Budget = "Budget: half of the frames up to 4 ms, 99 of 100 up to 8 ms, 16 KB of garbage a frame.";
    /// <summary>
    /// The hero's speed has to exceed this for a frame of Swing to count, so slower stretches stay
    /// out of the figures.
    /// </summary>
    private const float FullSwing = 25f;
    private const int SkillPresses = 150;
    private const int UltimatesPerHero = 3;
    private const int StreetBodies = 60;
    private const int StreetFrames = 1200;

    /// <summary>On an avenue, facing its crossing with another.</summary>
    private static readonly Vector3 BusiestStreet = new(-175f, 0f, -45f);

    /// <summary>
    /// Used in two ways: Swing travels to them as places, while SpawnGangs takes only their
    /// directions.
    /// </summary>
    private static readonly Vector2[] Corners = [new(600f, 0f), new(-600f, 312f), new(35f, -600f), new(412f, 600f)];

    /// <summary>
    /// West and North stand here twice, so a random pick gives each of them 2 times in 6 and each
    /// shoulder button once in 6.
    /// </summary>
    private static readonly PadButton[] FightButtons =
        [PadButton.West, PadButton.West, PadButton.North, PadButton.North, PadButton.LeftShoulder, PadButton.RightShoulder];

    /// <summary>Four such gangs fight at once.</summary>
    private static readonly UnitId[] Kinds =
        [ThugDefinition.Red, GunnerDefinition.Pistol, ThugDefinition.Blue, JockDefinition.City, ThugDefinition.Green];

    private readonly GameDriver _player = new() { WarmsUpAssets = true, HasStreetLife = true };
    private readonly Runtime _game;
    private readonly GamepadBot _pilot;
    private readonly GameWindow? _window;
    /// <summary>
    /// Those whom KeepUp heals in each frame; empty until Start has spawned them. The gangs of
    /// FellGang aren't stored here, or they would be healed before they could fall.
    /// </summary>
    private IUnit[] _enemies = [];
    /// <summary>
    /// Set just before the ultimate's button is pressed and cleared four seconds after its release;
    /// the filter in Print counts frames by it.
    /// </summary>
    private bool _isUltimateOn;

    private PlayedFrames(Runtime game, GameWindow? window = null)
    {
        _game = game;
        _window = window;
        _pilot = new GamepadBot(_player, new Random(1));
    }

    /// <summary>
    /// The order matters, because all four measurements share one game: the skills the hero learns
    /// for the second one are still his in the third.
    /// </summary>
    public static void Print()
    {
        using var game = new Runtime(new ManualTimeSource(), seed: Scenario.Seed);
        var frames = new PlayedFrames(game);
        frames.Start(frames._player.Begin("Start"));
        Console.WriteLine(Budget);
        frames.Measure("A fight with 20 enemies", frames._pilot.Fight(), static () => true);
        frames.Measure("The same with every skill", frames.FightWithEverySkill(), static () => true);
        frames.Measure("Swinging at full speed", frames.Swing(), () => frames._player.Hero.Body.Velocity.Length() > FullSwing);
        frames.Measure("Ultimates that fell 20 enemies at once", frames.FellGangs(), () => frames._isUltimateOn);
    }

    /// <summary>A fight among 60 cars and 60 pedestrians, either without drawing or in a window.</summary>
    public static void PrintStreet(bool isDrawn)
    {
        using var game = new Runtime(new ManualTimeSource(), seed: Scenario.Seed);
        var settings = new WindowSettings { FrameTime = Scenario.FrameTime, HasFixedResolution = true, IsSilent = true };
        // A using variable may be null, so nothing is disposed when nothing is drawn. Otherwise
        // the window goes before the game, as the later of the two declarations.
        using var window = isDrawn ? new GameWindow(game, settings) : null;
        var frames = new PlayedFrames(game, window);
        // FillStreet runs as a step of the opening, so the hero already stands in the street when
        // Start spawns the gangs near him.
        frames.Start(frames._player.Begin("The busiest street").Do("go there", frames.FillStreet));
        Console.WriteLine(isDrawn ? "Budget: 33 ms a frame, drawn by software at 1280 x 720." : Budget);
        frames.Measure("The busiest street", frames.FightFor(StreetFrames), static () => true);
        Console.WriteLine(
            $"At the end: {frames._player.Service<ICarTrafficService>().TrafficCars.Count} cars, "
            + $"{frames._player.Service<ICityCrowdService>().Units.Count} pedestrians");
    }

    private void FillStreet()
    {
        var streaming = _player.Service<IDynamicObjectsCheatService>();
        streaming.CarsMaxAmount = streaming.CarsTargetAmount = streaming.NPCMaxAmount = streaming.NPCTargetAmount = StreetBodies;
        _player.Teleport(BusiestStreet, Maths.Forward);
        // Comes after the new limits and the teleport, so that whatever is streamed in next
        // follows both.
        _player.Service<IDynamicObjectsService>().Clear();
    }

    /// <summary>
    /// The fight runs as a coroutine of its own while this one counts frames beside it, and ends
    /// after the given number or sooner if the fight is over.
    /// </summary>
    private IEnumerator FightFor(int frames)
    {
        var fight = _game.Coroutines.Start(_pilot.Fight());
        for (var frame = 0; frame < frames && fight.State == CoroutineState.Running; frame++)
        {
            yield return null;
        }
    }

    private void LearnEverySkill()
    {
        var hero = _player.Hero;
        // The hero's preset must have its entry in the configuration: the ! only quiets the
        // compiler, and a null would throw here or in the loop.
        var decoder = _player.Service<IConfigProviderService>().Get<UnitsSkillsDictionary>()!.GetDecoder(hero.Stats.Preset).Decoder!;
        // Takes the last level of each skill, so a skill without levels would throw.
        foreach (var model in decoder.DecodedSkills.SelectMany(static entry => entry.SkillLevels[^1].ActiveSkills))
        {
            hero.CombatManager.ActiveSkills.Add(model);
        }
    }

    private IEnumerator FightWithEverySkill()
    {
        LearnEverySkill();
        var hero = _player.Hero;
        // The fixed seed repeats the same run of buttons and holds each time, which keeps the
        // results comparable.
        var (random, started) = (new Random(1), new List<string>());
        // Notes the skills that really started, since a press need not set one off; they are
        // counted after the last press.
        hero.Events.Subscribe<SkillStartSignal>(signal => started.Add(signal.Skill.TypeName));
        for (var press = 0; press < SkillPresses; press++)
        {
            var button = FightButtons[random.Next(FightButtons.Length)];
            // Restored before each press, so that damage doesn't add up over the 150 presses.
            hero.Health.Normalize = 1f;
            hero.State.ReceiveAttackPower(5f);
            _game.Input.Set(button, true);
            // On average one press in three is held for 0.5 s and the others for 0.06 s. With the
            // pauses of 0.1 s, the whole run waits for about 46 s.
            yield return Wait.RealSeconds(random.Next(3) == 0 ? 0.5f : 0.06f);
            _game.Input.Set(button, false);
            yield return Wait.RealSeconds(0.1f);
        }

        Console.WriteLine(string.Join(", ", started.CountBy(static skill => skill).Select(static uses => $"{uses.Value} {uses.Key}")));
    }

    private void Start(Scenario beginning)
    {
        using var start = new ScenarioPlayer(beginning.Wait(1), _game);
        while (!start.IsOver)
        {
            Frame();
        }

        // A failed opening ends the run here, before anything is measured.
        start.ThrowIfFailed();
        // No game frame runs during this wait, and the gangs come after it, so they are fresh when
        // the measuring begins.
        WaitForQuiet();
        _enemies = SpawnGangs(ahead: 13f, spread: 6f);
        // Added once the enemies are there; from now on it runs in the input phase of each frame,
        // whichever measurement is on.
        _game.On(FramePhase.Input, KeepUp);
        Frame();
    }

    /// <summary>
    /// Makes one gang of five for each corner, 20 units in all, around a point ahead of the hero.
    /// Normalizing leaves the corner's direction alone: (600, 0) becomes (1, 0), so a spread of 6
    /// puts that gang 6 m from the point.
    /// </summary>
    private IUnit[] SpawnGangs(float ahead, float spread) => [.. Corners.SelectMany(corner =>
        _player.SpawnGang(_player.Position + Maths.Forward * ahead + Vector2.Normalize(corner).ToVector3() * spread, Kinds))];

    /// <summary>Nobody is beaten, so that the last frame of the fight is as crowded as the first.</summary>
    private void KeepUp()
    {
        foreach (var enemy in _enemies)
        {
            enemy.Health.Normalize = 1f;
        }
    }

    /// <summary>The two widest ultimates, each measured from the press until the fallen have come to rest.</summary>
    private IEnumerator FellGangs()
    {
        foreach (var hero in (CharacterId[])[new("Tolvark"), new("Gromdar")])
        {
            _player.Teleport(BusiestStreet, Maths.Forward);
            _player.Hire(hero);
            yield return Wait.RealSeconds(4f);
            _player.Service<IHeroesSquadService>().TrySelectMember(hero);
            yield return Wait.RealSeconds(4f);
            // Has to wait until the switch is done, because it gives the skills to whoever is the
            // hero at that moment.
            LearnEverySkill();
            for (var use = 0; use < UltimatesPerHero; use++)
            {
                yield return FellGang();
            }
        }
    }

    private IEnumerator FellGang()
    {
        // Each use starts from the same spot, and with nothing ahead the gangs stand in a ring of
        // 3 m around the hero.
        _player.Teleport(BusiestStreet, Maths.Forward);
        var gang = SpawnGangs(ahead: 0f, spread: 3f);
        yield return Wait.RealSeconds(0.3f);
        // Leaves each enemy a twentieth of its health, so that a single ultimate can fell the
        // whole gang at once.
        Array.ForEach(gang, static enemy => enemy.Health.Normalize = 0.05f);
        _player.Hero.Health.Normalize = 1f;
        _player.Hero.State.ReceiveAttackPower(1000f);
        _isUltimateOn = true;
        _game.Input.Set(PadButton.RightShoulder, true);
        yield return Wait.RealSeconds(0.1f);
        _game.Input.Set(PadButton.RightShoulder, false);
        yield return Wait.RealSeconds(4f);
        _isUltimateOn = false;
        // Counts those of this gang whose health is gone; it shows whether the ultimate did strike
        // 20 at once.
        Console.WriteLine($"{_player.HeroName} felled {gang.Count(static enemy => enemy.State.Health.Value <= 0)}");
        // These seconds are played but not counted, as _isUltimateOn is off again.
        yield return Wait.RealSeconds(8f);
    }

    /// <summary>A player takes some seconds to reach his first fight; meanwhile other threads finish what is made ahead.</summary>
    private static void WaitForQuiet()
    {
        // Since used starts at zero, the first test compares all CPU time so far with 50 ms. Each
        // round then notes the total, sleeps 500 ms and tests again, so the loop ends once the
        // process has used 50 ms or less over such a pause, about a tenth of one core.
        for (var used = TimeSpan.Zero; Environment.CpuUsage.TotalTime - used > TimeSpan.FromMilliseconds(50); Thread.Sleep(500))
        {
            used = Environment.CpuUsage.TotalTime;
        }
    }

    /// <summary>
    /// Yields each trip, so the next one begins when the bot is done with the last.
    /// </summary>
    private IEnumerator Swing()
    {
        foreach (var corner in Corners)
        {
            yield return _pilot.Travel(corner);
        }
    }

    /// <summary>
    /// The filter is asked after each frame and so judges the state that the frame left. It has to
    /// accept at least one frame, because the longest time and the average can't be taken from
    /// empty lists.
    /// </summary>
    private void Measure(string what, IEnumerator play, Func<bool> counts)
    {
        var (times, garbage) = (new List<double>(), new List<long>());
        // The loop only calls Frame; the runtime moves the coroutine on inside it, and the state
        // tells when to stop.
        for (var playing = _game.Coroutines.Start(play); playing.State == CoroutineState.Running;)
        {
            // Time is measured by the wall clock, so pauses of the collector are in it, while
            // garbage is counted for this thread alone.
            var (began, bytes) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            Frame();
            var (time, left) = (Stopwatch.GetElapsedTime(began), GC.GetAllocatedBytesForCurrentThread() - bytes);
            if (counts())
            {
                times.Add(time.TotalMilliseconds);
                garbage.Add(left);
            }
        }

        // Share and the longest time read by position, so the lists have to be in order first.
        times.Sort();
        garbage.Sort();
        Console.WriteLine(
            $"{what}, {times.Count} frames: half up to {Share(times, 0.5):F2} ms, 99 of 100 up to {Share(times, 0.99):F2} ms, "
            + $"the longest {times[^1]:F1} ms; garbage {garbage.Average() / 1024:F1} KB a frame, "
            + $"99 of 100 up to {Share(garbage, 0.99) / 1024d:F1} KB");
    }

    /// <summary>
    /// The index is rounded down: of 250 values, a share of 0.5 reads index 125 and 0.99 reads
    /// index 247. The share must stay below 1, or the index falls behind the end.
    /// </summary>
    private static T Share<T>(List<T> sorted, double share) => sorted[(int)(sorted.Count * share)];

    /// <summary>
    /// The window's own frame does the whole job, drawing included. Without a window the game
    /// advances by the scenario's frame time, and the bone matrices are read by hand so that posing
    /// is still paid for.
    /// </summary>
    private void Frame()
    {
        if (_window is not null)
        {
            _window.Frame();
            return;
        }

        _game.Frame(Scenario.FrameTime);

        // Poses are worked out for whoever looks at them, as drawing does.
        foreach (var skin in _game.Rendering.SkinnedMeshes)
        {
            _ = skin.BoneMatrices.Length;
        }
    }
}
