using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.City.Solids;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.TestSupport;
using Skyline.Utilities.Geometry;

namespace Skyline.Content.Tests.City;

public sealed class CityNavigationTests : GameTest
{
    private readonly CityPlan _plan = CityPlanner.Generate();
    private readonly NavPath _path = new();

    public CityNavigationTests() => Game.Scenes.Add(NavMeshBuilder.Build(_plan));

    [Fact]
    public void Every_spawn_location_and_arena_is_on_the_mesh_and_has_complete_paths_to_its_surroundings() => Assert.All(
        _plan.SpawnLocations.Select(static place => place.Position).Concat(_plan.Arenas.Select(static a => a.Area.At(a.Height))),
        AssertWalkable);

    [Fact]
    public void Every_street_and_bridge_joins_its_crossings() =>
        Assert.All(_plan.Streets, street => AssertConnected(street.From.Position.ToVector3(), street.To.Position.ToVector3()));

    private void AssertWalkable(Vector3 position)
    {
        Assert.True(Game.Navigation.TryFindNearest(position, 1.5f, NavAreas.All, out _), "It is off the mesh.");
        for (var heading = 0f; heading < 360f; heading += 45f)
        {
            var around = position + Vector3.Transform(Maths.Forward * 8f, Maths.Euler(0f, heading, 0f));
            if (Game.Navigation.TryFindNearest(around, 0.1f, NavAreas.All, out var point) && IsOpen(position, point))
            {
                AssertConnected(point, position);
            }
        }

        if (position.Y == 0f)
        {
            var crossings = _plan.Crossings.Select(static crossing => crossing.Position.ToVector3());
            AssertConnected(position, crossings.MinBy(crossing => Vector3.Distance(crossing, position)));
        }
    }

    /// <summary>False where a wall or a gap between roofs separates two points.</summary>
    private bool IsOpen(Vector3 from, Vector3 to) => Enumerable.Range(0, 41)
        .All(i => _plan.HeightAt(Vector3.Lerp(from, to, i / 40f).ToHorizontalVector2()) == from.Y);

    private void AssertConnected(Vector3 from, Vector3 to) =>
        Assert.True(Game.Navigation.FindPath(from, to, NavAreas.All, _path) == NavPathStatus.Complete, $"No path from {from} to {to}.");
}
