using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Engine.Ui.Controls;
using Skyline.Metagame.Core.Configuration;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Hud.Respawn;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Endurance;

public sealed class RandomInputScenarios(ITestOutputHelper output)
{
    private static readonly Key[] Keys =
    [
        Key.Escape, Key.Escape, Key.P, Key.Enter, Key.Up, Key.Down, Key.Left, Key.Right, Key.Space, Key.W, Key.E, Key.LeftShift,
        Key.One, Key.Two, Key.Tab,
    ];

    private GameDriver _game = new();

    private static InputSystem Input => Runtime.Current.Input;

    private IInputFocus Focus => _game.Service<IInputFocus>();

    [Theory]
    [Trait("Length", "Long")]
    [InlineData(1)]
    [InlineData(2)]
    public void A_thousand_random_presses_leave_no_pause_lock_or_held_button_behind(int seed)
    {
        var (random, presses, pausedFrames) = (new Random(seed), 0, 0);
        _game.Begin("random presses")
            .Until("press at random", () =>
            {
                Assert.Equal(Focus.IsCaptured, Input.CapturesPointer);
                pausedFrames += Runtime.Current.Clock.TimeScale == 0f ? 1 : 0;
                DisarmLeaving();
                presses += Act(random) ? 1 : 0;
                return presses == 1000;
            }, within: 200)
            .Expect("windows were opened", () => pausedFrames > 100)
            .Do("let go", () => Input.ReleaseAll())
            .Until("back out of all windows", BackOut, within: 20)
            .Do("let go", () => Input.ReleaseAll())
            .Until("the game runs at full speed", () => Runtime.Current.Clock.TimeScale == 1f)
            .Wait(0.1)
            .Expect("nothing is locked or held", () => !Runtime.Current.Ui.IsLocked && Input.CapturesPointer
                && _game.Service<IInputManager>().States.Inputs.Values.All(static action => action.State == ButtonState.None))
            .Play();
    }

    [Fact]
    [Trait("Length", "Long")]
    public void Random_input_with_the_whole_squad_in_the_campaign_ends_in_play_with_a_steady_heap()
    {
        _game = new GameDriver { PlaysCampaign = true, OffersTrials = true, WarmsUpAssets = true };
        var random = new Random(Effort.Seed);
        var heaps = new List<long>();
        CampaignAutopilot autopilot = null!;
        _game.Starting = () => autopilot = new CampaignAutopilot(_game, Effort.Seed);
        var scenario = _game.Begin("random input")
            .Do("hire everybody", () => _game.Service<IConfigProviderService>().Get<GameConfig>()!.CharacterSet
                .Skip(1).ToList().ForEach(hero => _game.Hire(hero.Id)))
            .Do("all meshes are generated", () => _game.MeshWarmup.Wait());
        for (var minute = 1; minute <= Effort.Minutes; minute++)
        {
            // The autopilot's turns prove that nothing hangs, and carry the random input into new missions.
            scenario
                .Always($"minute {minute}: press at random", 40, () => ActWildly(random))
                .Do("let go", LetGo)
                .Until("back out of all windows", () => BackOut() || Play(autopilot, onlyWindows: true), within: 90)
                .Do("let go", LetGo)
                .Always("play", 20, () => !Play(autopilot, onlyWindows: false))
                .Do("measure the heap", () =>
                {
                    autopilot.Stop();
                    heaps.Add(GC.GetTotalMemory(forceFullCollection: true) - Runtime.Current.Ui.AtlasSizeInBytes);
                });
        }

        scenario.Play();
        output.WriteLine($"Heap in MB, by minute: {string.Join(' ', heaps.Select(static heap => heap >> 20))}");

        // Not one sample: the heap drops for a while whenever the runtime trims its idle array pools.
        Assert.InRange(heaps[^1], 0, heaps.Take(heaps.Count / 2 + 1).Max() * 1.1);
    }

    private static void LetGo()
    {
        Input.ReleaseAll();
        Input.LeftStick = Input.RightStick = Vector2.Zero;
    }

    private bool Play(CampaignAutopilot autopilot, bool onlyWindows)
    {
        if (!onlyWindows || !_game.HasControl)
        {
            autopilot.Tick();
        }

        return false;
    }

    /// <summary>Adds all other keys, the sticks and the mouse to <see cref="Act"/>.</summary>
    private static bool ActWildly(Random random)
    {
        DisarmLeaving();
        switch (random.Next(12))
        {
            case 0:
                Input.Set(random.GetItems(Enum.GetValues<Key>(), 1)[0], random.Next(2) == 0);
                break;
            case 1:
                Input.Set(random.GetItems(Enum.GetValues<MouseButton>(), 1)[0], random.Next(2) == 0);
                break;
            case 2:
                (Input.LeftStick, Input.RightStick) = (Tilt(), Tilt());
                break;
            case 3 or 4:
                Act(random);
                break;
        }

        return true;

        Vector2 Tilt() => new(random.NextSingle() * 2f - 1f, random.NextSingle() * 2f - 1f);
    }

    /// <summary>Leaving the game would end the test.</summary>
    private static void DisarmLeaving()
    {
        foreach (var button in Shown<Button>().Where(static button => button.Object.Name == "Leave"))
        {
            button.IsInteractable = false;
        }
    }

    private static bool Act(Random random)
    {
        switch (random.Next(8))
        {
            case 0:
                Input.Set(Keys[random.Next(Keys.Length)], true);
                return true;
            case 1:
                Input.Set(random.GetItems(Enum.GetValues<PadButton>(), 1)[0], true);
                return true;
            case 2 when Shown<Control>() is [_, ..] controls:
                PointAt(controls[random.Next(controls.Length)]);
                Input.Set(MouseButton.Left, true);
                return true;
            case 3 or 4:
                Input.ReleaseAll();
                return false;
            default:
                return false;
        }
    }

    private bool BackOut()
    {
        var isTapFrame = Runtime.Current.Clock.Frame % 30 == 0;
        var key = Shown<RespawnView>().Length > 0 ? Key.Enter : Key.Escape;
        Input.ReleaseAll();
        Input.Set(key, isTapFrame && !Focus.IsCaptured);
        return Focus.IsCaptured && _game.HasControl;
    }
}
