/*
 * Times path searches, a nearest-point query and the building of the mesh on one generated city
 * plan. Load puts a built mesh into the runtime and chooses the end points that the queries share.
 * The queries only use that mesh, and BuildMesh makes another one from the same plan.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Skyline.Content.City.Planning;
using Skyline.Content.City.Solids;
using Skyline.Engine.Core;
using Skyline.Engine.Navigation;
using Skyline.Engine.Scenes;

namespace Skyline.Benchmarks.Game;

/// <summary>The city's navigation mesh. Budgets: 0.2 ms and no garbage for a path across a block, 0.3 s for building the mesh.</summary>
[MemoryDiagnoser]
public class NavigationBenchmark
{
    private readonly CityPlan _plan = CityPlanner.Generate();
    /// <summary>
    /// Passed to each search for its result, so that the benchmark itself allocates no path per
    /// call.
    /// </summary>
    private readonly NavPath _path = new();
    private Runtime _runtime = null!;
    private Vector3 _from;
    private Vector3 _to;
    private Vector3 _roof;

    [GlobalSetup]
    public void Load()
    {
        _runtime = new Runtime();
        _runtime.Scenes.Add(NavMeshBuilder.Build(_plan));
        var block = _plan.Blocks.First(static block => block.Use == BlockUse.Buildings);
        // The building must stand on the chosen block, so that the roof target is near the start;
        // its last volume gives the height.
        var roof = _plan.Buildings.First(building => building.Lot.Block == block).Volumes[^1];
        _from = new Vector3(block.Area.MinX, 0f, block.Area.MinZ);
        _to = new Vector3(block.Area.MaxX, 0f, block.Area.MaxZ);
        _roof = roof.Area.At(roof.Top);
    }

    [GlobalCleanup]
    public void Leave() => _runtime.Dispose();

    [Benchmark]
    public NavPathStatus PathAcrossBlock() => _runtime.Navigation.FindPath(_from, _to, NavAreas.All, _path);

    /// <summary>The worst case: the search runs until its node limit.</summary>
    [Benchmark]
    public NavPathStatus PathToUnreachableRoof() => _runtime.Navigation.FindPath(_from, _roof, NavAreas.All, _path);

    [Benchmark]
    public bool NearestPoint() => _runtime.Navigation.TryFindNearest(_from, NavigationSystem.SnapDistance, NavAreas.All, out _);

    /// <summary>
    /// The new mesh is returned but not added to the scenes, so the queries' runtime stays as Load
    /// left it.
    /// </summary>
    [Benchmark]
    public SceneObject BuildMesh() => NavMeshBuilder.Build(_plan);
}
