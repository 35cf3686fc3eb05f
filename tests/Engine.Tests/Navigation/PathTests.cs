using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Navigation;

public sealed class PathTests : NavigationScene
{
    private readonly NavPath _path = new();

    private float Length => _path.Corners.Skip(1).Select((corner, i) => Vector3.Distance(corner, _path.Corners[i])).Sum();

    [Fact]
    public void A_path_is_straight_across_tiles_and_hugs_the_corners_of_an_obstacle()
    {
        AddGround();
        Mesh.AddObstacle(Box(-5f, -1f, 2f, 1f, top: 3f));

        Assert.Equal(NavPathStatus.Complete, Find(At(-40f, 5f), At(43f, 37f)));
        Assert.Equal([At(-40f, 5f), At(43f, 37f)], _path.Corners);

        Find(At(0f, -10f), At(0f, 10f));
        Assert.Equal([0f, 2.4f, 2.4f, 0f], _path.Corners.Select(static corner => corner.X));
        Assert.Equal(20.66f, Length, 0.05f);
    }

    [Fact]
    public void Random_paths_keep_clear_of_clutter_are_nearly_straight_and_allocate_nothing()
    {
        var random = new Random(3);
        var boxes = Enumerable.Range(0, 300).Select(_ => RandomPoint())
            .Select(p => Box(p.X, p.Z, p.X + 1.5f, p.Z + 0.7f, top: 1f)).ToList();
        AddGround();
        boxes.ForEach(Mesh.AddObstacle);
        var detours = 0f;

        for (var i = 0; i < 300; i++)
        {
            Assert.Equal(NavPathStatus.Complete, Find(RandomPoint(), RandomPoint()));
            detours += Length / Vector3.Distance(_path.Corners[0], _path.Corners[^1]);
            for (var t = 0f; t < _path.Corners.Count - 1; t += 0.02f)
            {
                var point = Vector3.Lerp(_path.Corners[(int)t], _path.Corners[(int)t + 1], t % 1f);
                Assert.False(boxes.Exists(box => box.Expanded(NavMesh.AgentRadius - 0.01f).Contains(point)), $"Path {i} at {point}");
            }
        }

        Assert.InRange(detours / 300f, 1f, 1.04f);
        Assert.Equal(0, Garbage.Of(() => Find(At(-40f, -30f), At(40f, 45f))));

        Vector3 RandomPoint() => At(random.NextSingle() * 90f - 45f, random.NextSingle() * 90f - 45f);
    }

    [Fact]
    public void Steps_are_climbed_but_a_roof_is_reached_only_from_itself()
    {
        var house = Box(10f, -5f, 20f, 5f, top: 12f);
        AddGround();
        Mesh.AddStep(Box(-4f, -4f, 4f, 4f, top: 0.5f));
        Mesh.AddObstacle(house);
        Mesh.AddSurface(house, NavAreas.Walkable);
        var roof = new Vector3(12f, 12f, 0f);

        Assert.Equal(NavPathStatus.Complete, Find(At(-10f, 0f), At(0f, 0f)));
        Assert.Equal(0.5f, _path.Corners[^1].Y);
        Assert.Equal(NavPathStatus.Complete, Find(roof + At(6f, 3f), roof));
        Assert.Equal(NavPathStatus.Partial, Find(At(-10f, 0f), roof));
        Assert.Equal(At(9.6f, 0f), _path.Corners[^1]);
        Assert.Equal(NavPathStatus.Invalid, Find(At(-10f, 0f), roof + Maths.Up * 5f));
        Assert.Empty(_path.Corners);
    }

    [Fact]
    public void Queries_see_only_the_areas_of_their_mask()
    {
        Mesh.AddSurface(Box(-9f, -9f, -2f, 9f), NavAreas.Walkable);
        Mesh.AddSurface(Box(-2f, -9f, 2f, 9f), NavAreas.Road);
        Mesh.AddSurface(Box(2f, -9f, 9f, 9f), NavAreas.Walkable);

        Assert.Equal(NavPathStatus.Complete, Find(At(-5f, 0f), At(5f, 0f)));
        Assert.Equal(NavPathStatus.Partial, Find(At(-5f, 0f), At(5f, 0f), NavAreas.Walkable));
        Assert.True(Game.Navigation.TryFindNearest(At(1f, 3f), 2f, NavAreas.Walkable, out var nearest));
        Assert.Equal(At(2f, 3f), nearest);
        Assert.False(Game.Navigation.TryFindNearest(At(1f, 3f), 0.9f, NavAreas.Walkable, out _));
    }

    [Fact]
    public void An_obstacle_blocks_while_it_is_enabled_and_where_it_is()
    {
        Mesh.AddSurface(Box(-40f, -1f, 40f, 1f), NavAreas.Walkable);
        var crate = Put(new NavMeshObstacle { Size = new Vector3(2f) }, At(-2f, 0f));
        Assert.Equal(NavPathStatus.Partial, Find(At(-20f, 0f), At(20f, 0f)));

        crate.IsEnabled = false;
        Assert.Equal(NavPathStatus.Complete, Find(At(-20f, 0f), At(20f, 0f)));

        crate.IsEnabled = true;
        crate.Object.Position = At(30f, 0f);
        Frames(1);
        Assert.Equal(NavPathStatus.Complete, Find(At(-20f, 0f), At(20f, 0f)));
        Assert.Equal(NavPathStatus.Partial, Find(At(-20f, 0f), At(38f, 0f)));
    }

    private NavPathStatus Find(Vector3 from, Vector3 to, NavAreas areas = NavAreas.All) => Game.Navigation.FindPath(from, to, areas, _path);
}
