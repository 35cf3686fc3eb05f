using System.Numerics;
using BenchmarkDotNet.Attributes;
using Skyline.Ai;
using Skyline.Content.City;
using Skyline.Content.Startup;
using Skyline.Engine.Running;
using Skyline.Engine.Time;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Units.Presets;

namespace Skyline.Benchmarks.Units;

/// <summary>One frame of the whole game without drawing, with units that stand in the street around the hero and are seen.</summary>
[MemoryDiagnoser]
public class StreetOfUnitsBenchmark
{
    private const float FrameTime = 1f / 60f;

    private Runtime _game = null!;

    [Params(0, 200)]
    public int Units { get; set; }

    [GlobalSetup]
    public void Fill()
    {
        _game = new Runtime(new ManualTimeSource());
        var start = new GameStart(_game);
        start.Begin();
        while (_game.Scenes.Current.Name != CityScene.Name || start.Services!.Resolve<IPlayerProvider>().Player is not { IsActive: true })
        {
            _game.Frame(FrameTime);
        }

        var units = start.Services!.Resolve<IUnitFactory>();
        var preset = start.Services!.Resolve<IUnitsDatabase>().Get(new UnitId("City_Melee_GangRed"));
        var hero = start.Services!.Resolve<IPlayerProvider>().Player!.Body.Position;
        for (var i = 0; i < Units; i++)
        {
            var place = hero + new Vector3(i % 20 * 1.2f - 12f, 0f, i / 20 * 1.2f - 6f);
            units.SpawnEnemy(preset, place, Quaternion.Identity, new BotsBrainId("Crowd"), new EnemyGroupId("Crowd"), true).IsActive = true;
        }

        for (var frame = 0; frame < 120; frame++)
        {
            _game.Frame(FrameTime);
        }
    }

    [GlobalCleanup]
    public void Leave() => _game.Dispose();

    [Benchmark]
    public void Frame()
    {
        _game.Frame(FrameTime);
        // Poses are worked out for whoever looks at them, as drawing does.
        foreach (var skin in _game.Drawing.Bodies)
        {
            _ = skin.Palette.Length;
        }
    }
}
