/*
 * Starts the game on a manual clock, waits for the city and an active player, and then spawns the
 * wanted number of enemies around the hero. The constructor does all of this, so an instance is
 * ready for measuring once it exists. Benchmarks then advance it with Play, and Dispose ends the
 * runtime.
 */
using System.Numerics;
using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Content.City;
using Skyline.Content.Startup;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Metagame.Core.Identifiers;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Units.Presets;

namespace Skyline.Benchmarks.Game;

/// <summary>The whole game without drawing, with enemies that stand in the street around the hero and are seen.</summary>
internal sealed class CrowdedStreet : IDisposable
{
    private const float FrameTime = 1f / 60f;

    private readonly Runtime _game = new(new ManualTimeSource());

    public CrowdedStreet(int enemies)
    {
        var start = new GameStart(_game);
        start.Begin();
        // Both conditions are needed: the current scene must be the city, and its player must
        // exist and be active, because Hero is read right after the loop.
        while (_game.Scenes.Current.Name != CityScene.Name || start.Services!.Resolve<IPlayerProvider>().Player is not { IsActive: true })
        {
            _game.Frame(FrameTime);
        }

        Hero = start.Services!.Resolve<IPlayerProvider>().Player!;
        var units = start.Services!.Resolve<IUnitFactory>();
        var preset = start.Services!.Resolve<IUnitsDatabase>().Get(new UnitId("City_Melee_GangRed"));
        var brain = TestBrain.Start(start.Services!.Resolve<IBotsBrainFactory>(), start.Services!.Resolve<IBotsBrainProvider>());
        Enemies = new IUnit[enemies];
        for (var i = 0; i < enemies; i++)
        {
            // Rows of 20, 1.2 apart: enemy 25 stands at x = 5 * 1.2 - 12 = -6 and z = 1 * 1.2 - 6
            // = -4.8 from the hero.
            var position = Hero.Body.Position + new Vector3(i % 20 * 1.2f - 12f, 0f, i / 20 * 1.2f - 6f);
            Enemies[i] = units.SpawnEnemy(preset, position, Quaternion.Identity, brain.Id, new EnemyGroupId("Crowd"), true);
            Enemies[i].IsActive = true;
        }

        UnitUtils.MadeInvulnerable(Hero);
        // 120 frames of 1/60 s let two seconds of game time pass before anything is measured.
        Play(120);
    }

    public IUnit Hero { get; }

    public IUnit[] Enemies { get; }

    public void Play(int frames)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            _game.Frame(FrameTime);
            // Poses are worked out for whoever looks at them, as drawing does.
            foreach (var skin in _game.Rendering.SkinnedMeshes)
            {
                _ = skin.BoneMatrices.Length;
            }
        }
    }

    public void Dispose() => _game.Dispose();
}
