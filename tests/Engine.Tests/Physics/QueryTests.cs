using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Physics;

public class QueryTests : PhysicsScene
{
    private static readonly LayerMask All = LayerMask.All;

    [Fact]
    public void A_ray_finds_the_nearest_thing_of_its_layers()
    {
        PutBox(new Vector3(0f, 0f, 5f), Vector3.One, layer: 3);
        var far = PutBox(new Vector3(0f, 0f, 10f), new Vector3(2f), layer: 4);

        Assert.True(World.Raycast(Vector3.Zero, new Vector3(0f, 0f, 7f), 20f, LayerMask.Of(4), out var hit));

        Assert.Equal((far, 9f), (hit.Collider, hit.Distance));
        Assert.Equal(new Vector3(0f, 0f, 9f), hit.Point);
        Assert.Equal(-Vector3.UnitZ, hit.Normal);
        Assert.False(World.Raycast(Vector3.Zero, Vector3.UnitZ, 20f, LayerMask.Of(5), out _));
        Assert.False(World.Raycast(Vector3.Zero, Vector3.UnitZ, 4f, All, out _));
    }

    [Fact]
    public void Initial_overlaps_are_ignored_except_by_multi_hit_sweeps()
    {
        var around = PutBox(Vector3.Zero, new Vector3(2f));
        var ahead = Put(new SphereCollider(), new Vector3(0f, 0f, 6f));
        var hits = new CastHit[4];

        Assert.True(World.Raycast(Vector3.Zero, Vector3.UnitZ, 10f, All, out var hit));
        Assert.Same(ahead, hit.Collider);
        Assert.Equal(1, World.RaycastAll(Vector3.Zero, Vector3.UnitZ, 10f, All, hits));
        Assert.True(World.SphereCast(Vector3.Zero, 0.5f, Vector3.UnitZ, 10f, All, out hit));
        Assert.Equal(5f, hit.Distance, 3);
        Assert.Same(ahead, hit.Collider);

        Assert.Equal(2, World.SphereCastAll(Vector3.Zero, 0.5f, Vector3.UnitZ, 10f, All, hits));
        Assert.Equal((around, 0f, Vector3.Zero), (hits[0].Collider, hits[0].Distance, hits[0].Point));
        Assert.Same(ahead, hits[1].Collider);
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(1700f)]
    public void A_ray_that_ends_on_a_surface_finds_it(float far)
    {
        var ground = PutBox(new Vector3(far, -0.5f, far), new Vector3(10f, 1f, 10f));

        for (var height = 0.1f; height < 3f; height += 0.0371f)
        {
            Assert.True(World.Raycast(new Vector3(far, height, far), -Vector3.UnitY, height, All, out var hit));
            Assert.Same(ground, hit.Collider);
            Assert.True(hit.Distance <= height);
        }
    }

    [Fact]
    public void Many_hits_come_nearest_first_and_a_full_list_drops_the_farthest()
    {
        foreach (var z in new[] { 8f, 2f, 6f, 4f })
        {
            PutBox(new Vector3(0f, 0f, z), Vector3.One);
        }

        var hits = new CastHit[3];
        Assert.Equal(3, World.RaycastAll(Vector3.Zero, Vector3.UnitZ, 20f, All, hits));
        Assert.Equal([1.5f, 3.5f, 5.5f], hits.Select(static hit => hit.Distance));

        var found = new Collider[2];
        Assert.Equal(2, World.OverlapSphere(Vector3.Zero, 20f, All, found));
        Assert.Equal([2f, 4f], found.Select(static collider => collider.Object.Position.Z));
    }

    [Fact]
    public void Trigger_volumes_are_found_unless_a_query_leaves_them_out()
    {
        var volume = Put(new SphereCollider { IsTrigger = true }, new Vector3(0f, 0f, 3f));

        Assert.True(World.Raycast(Vector3.Zero, Vector3.UnitZ, 5f, All, out var hit));
        Assert.Same(volume, hit.Collider);
        Assert.False(World.Raycast(Vector3.Zero, Vector3.UnitZ, 5f, All, out _, withTriggers: false));
        Assert.True(World.CheckSphere(new Vector3(0f, 0f, 2f), 0.6f, All));
        Assert.False(World.CheckSphere(new Vector3(0f, 0f, 2f), 0.6f, All, withTriggers: false));
    }

    [Fact]
    public void Moved_colliders_are_synced_before_the_next_query()
    {
        var box = PutBox(new Vector3(0f, 0f, 5f), Vector3.One);
        var parent = new Skyline.Engine.Scenes.SceneObject("parent");
        Game.Scenes.Add(parent);
        box.Object.SetParent(parent);

        for (var x = 1f; x < 40f; x += 7f)
        {
            parent.Position = new Vector3(x, 0f, 0f);
            Assert.Equal(x, box.Bounds.Center.X, 4);
            Assert.True(World.Raycast(new Vector3(x, 0f, 0f), Vector3.UnitZ, 10f, All, out _));
        }

        Assert.False(World.Raycast(Vector3.Zero, Vector3.UnitZ, 10f, All, out _));
        box.Size = new Vector3(200f, 1f, 1f);
        Assert.True(World.Raycast(Vector3.Zero, Vector3.UnitZ, 10f, All, out _));
        box.IsEnabled = false;
        Assert.False(World.Raycast(Vector3.Zero, Vector3.UnitZ, 10f, All, out _));
    }

    /// <summary>
    /// A box and a convex body with the same corners are measured in two different ways, which must agree;
    /// and a sweep must stop where an overlap begins.
    /// </summary>
    [Fact]
    public void Sweeps_overlaps_and_closest_points_agree_for_rotated_shapes()
    {
        var random = new Random(5);
        var hits = 0;
        for (var i = 0; i < 400; i++)
        {
            var (position, rotation, size) = (Point(3f), Turn(), new Vector3(0.5f) + Vector3.Abs(Point(2f)));
            var box = PutBox(position, size, rotation, layer: 1);
            var hull = Put(new ConvexCollider { Vertices = Corners(size) }, position, rotation, layer: 2);
            var (from, radius) = (Vector3.Normalize(Point(1f)) * 9f, 0.1f + random.NextSingle());
            var (half, direction) = (Point(1f), Vector3.Normalize(position + Point(2f) - from));

            var meetsBox = World.CapsuleCast(from - half, from + half, radius, direction, 20f, LayerMask.Of(1), out var onBox);
            var meetsHull = World.CapsuleCast(from - half, from + half, radius, direction, 20f, LayerMask.Of(2), out var onHull);
            var point = Point(6f);

            Assert.True(Vector3.Distance(box.ClosestPoint(point), hull.ClosestPoint(point)) < 0.01f);
            Assert.Equal(meetsBox, meetsHull);
            if (meetsBox)
            {
                hits++;
                Assert.Equal(onBox.Distance, onHull.Distance, 0.01f);
                Assert.Equal(1f, onBox.Normal.Length(), 1e-3f);
                var (before, after) = (from + direction * (onBox.Distance - 0.01f), from + direction * (onBox.Distance + 0.02f));
                Assert.Equal(0, World.OverlapCapsule(before - half, before + half, radius, All, new Collider[2]));
                if (Vector3.Dot(onBox.Normal, direction) < -0.2f)
                {
                    Assert.Equal(2, World.OverlapCapsule(after - half, after + half, radius, All, new Collider[2]));
                }
            }

            box.Object.Destroy();
            hull.Object.Destroy();
            Game.Frame(0f);
        }

        Assert.InRange(hits, 200, 399);

        Vector3 Point(float reach) =>
            new Vector3(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * 2f * reach;

        Quaternion Turn() => Maths.Euler(random.Next(360), random.Next(360), random.Next(360));
    }

    [Fact]
    public void Overlaps_of_rotated_boxes_are_exact()
    {
        PutBox(Vector3.Zero, new Vector3(2f));
        var found = new Collider[1];
        var rotation = Maths.Euler(0f, 45f, 0f);

        Assert.Equal(1, World.OverlapBox(new Vector3(2.40f, 0f, 0f), new Vector3(2f), rotation, All, found));
        Assert.Equal(0, World.OverlapBox(new Vector3(2.43f, 0f, 0f), new Vector3(2f), rotation, All, found));
        Assert.Equal(0, World.OverlapBox(new Vector3(2f, 0f, 2f), new Vector3(2f), rotation, All, found));
    }

    [Fact]
    public void Queries_allocate_nothing()
    {
        for (var i = 0; i < 50; i++)
        {
            PutBox(new Vector3(i * 3f, 0f, 0f), Vector3.One);
        }

        var mover = PutBox(Vector3.UnitY * 9f, Vector3.One).Object;
        var (hits, found) = (new CastHit[8], new Collider[8]);
        Assert.Equal(0, Garbage.Of(Query));

        void Query()
        {
            mover.Position += Vector3.UnitX;
            World.Raycast(new Vector3(-9f, 0f, 0f), Vector3.UnitX, 500f, All, out _);
            World.CapsuleCastAll(new Vector3(-9f, 0f, 0f), new Vector3(-9f, 1f, 0f), 0.5f, Vector3.UnitX, 500f, All, hits);
            World.OverlapBox(Vector3.Zero, new Vector3(9f), Quaternion.Identity, All, found);
        }
    }

    private static Vector3[] Corners(Vector3 size) =>
        [.. Enumerable.Range(0, 8).Select(i => size * (new Vector3(i & 1, i >> 1 & 1, i >> 2) - new Vector3(0.5f)))];
}
