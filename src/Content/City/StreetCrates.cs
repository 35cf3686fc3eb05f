using System.Numerics;
using Skyline.Content.Combat.Breakables;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.World;

namespace Skyline.Content.City;

/// <summary>Crates that stand around where gangs hang about, to be broken on the way.</summary>
public sealed class StreetCrates(Runtime runtime, SignalBus signalBus, ISpawnPointsProvider places) : IInitialize, IDisposable
{
    private static readonly string[] Places = ["MeridianPlaza", "LindenPark", "FerrySquare", "LanternMarket"];

    /// <summary>Seen from a place: beside the way to its gang.</summary>
    private static readonly Vector3[] Spots = [new(-5f, 0f, 10f), new(-5.7f, 0f, 11.6f), new(5.2f, 0f, 12f)];

    private readonly BreakableTemplates _breakables = new();

    public void Initialize() => signalBus.Subscribe<LoginCompleteSignal>(SetOut);

    public void Dispose() => signalBus.Unsubscribe<LoginCompleteSignal>(SetOut);

    private void SetOut()
    {
        var solid = runtime.Physics.Layers.MaskOf(WorldLayers.Environment, WorldLayers.EnvironmentDecor, WorldLayers.Stage);
        foreach (var id in Places)
        {
            var place = places.Get(new SpawnPointId(id));
            for (var i = 0; i < Spots.Length; i++)
            {
                var above = place.Position + Vector3.Transform(Spots[i], place.Rotation) + Maths.Up;
                if (!runtime.Physics.CheckSphere(above, BreakableTemplates.CrateSize * 0.7f, solid, withTriggers: false)
                    && runtime.Physics.Raycast(above, -Maths.Up, 1.3f, solid, out var ground, withTriggers: false))
                {
                    var middle = ground.Point + Maths.Up * (BreakableTemplates.CrateSize * 0.5f);
                    runtime.Scenes.Instantiate(_breakables.Crate, middle, Maths.Euler(0f, 25f * (i + 1), 0f));
                }
            }
        }
    }
}
