using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;
using Skyline.Units;

namespace Skyline.Content.Tests.City;

public sealed class CitySceneTests : GameTest
{
    private static readonly CityPlan Plan = CityPlanner.Generate();

    private readonly LayerMask _walls;

    public CitySceneTests()
    {
        CityScene.Declare(Runtime.Current, () => Plan, new CityPalettes().Day);
        var loading = Runtime.Current.Scenes.LoadAsync(CityScene.Name);
        while (!loading.IsCompleted)
        {
            Runtime.Current.Frame(1f / 60f);
        }

        Assert.True(loading.IsCompletedSuccessfully, loading.Exception?.ToString());
        _walls = Runtime.Current.Physics.Layers.MaskOf(WorldLayers.Environment);
    }

    [Fact]
    public void Along_every_street_a_swinging_hero_finds_a_wall_or_a_swing_volume()
    {
        foreach (var street in Plan.Streets.Where(s => !s.IsBridge))
        {
            var roadway = street.Roadway;
            var roofs = Plan.Buildings.Where(b => b.Lot.Area.DistanceTo(roadway.Center) < street.Length * 0.5f + 10f).Select(b => b.Height)
                .DefaultIfEmpty(0f).Average();
            for (var distance = 5f; distance < street.Length; distance += 15f)
            {
                var spot = street.IsAlongX
                    ? new Vector2(roadway.MinX + distance, roadway.Center.Y)
                    : new Vector2(roadway.Center.X, roadway.MinZ + distance);
                for (var height = 6f; height <= MathF.Max(6f, roofs * 2f / 3f); height += 8f)
                {
                    AssertCanSwing(new Vector3(spot.X, height, spot.Y), new Vector3(street.Direction.X, 0f, street.Direction.Y), street);
                    AssertCanSwing(new Vector3(spot.X, height, spot.Y), -new Vector3(street.Direction.X, 0f, street.Direction.Y), street);
                }
            }
        }
    }

    [Fact]
    public void Nobody_falls_out_of_the_city_and_every_shore_can_be_walked_up()
    {
        var hero = new SceneObject("Hero") { Position = new Vector3(-560f, 1.5f, 610f) };
        hero.Layer = Runtime.Current.Physics.Layers[WorldLayers.Player];
        var body = hero.Add(new CharacterController { Height = 1.8f, Radius = 0.35f, Center = new Vector3(0f, 0.9f, 0f) });
        Runtime.Current.Scenes.Add(hero);

        foreach (var (edge, outward) in Shores())
        {
            hero.Position = edge + outward * 20f + Vector3.UnitY * CityPlan.WaterHeight;
            Walk(-outward, 5f);
            Assert.InRange(hero.Position.Y, CityPlan.WaterHeight - 0.7f, CityPlan.WaterHeight - 0.5f);
            Walk(-outward, 20f);
            Assert.True(hero.Position.Y > -0.05f, $"The way out of the water at {edge} ends at {hero.Position}");
        }

        hero.Position = new Vector3(-560f, 0.1f, 612f);
        Walk(Vector3.UnitZ, 400f);
        Assert.True(hero.Position.Z < Plan.FullArea.MaxZ);
        hero.Position = new Vector3(0f, 300f, 0f);
        body.Move(new Vector3(0f, 500f, 2000f));
        Assert.True(hero.Position.Y < CityPlan.Ceiling && hero.Position.Z < Plan.FullArea.MaxZ);

        void Walk(Vector3 direction, float length)
        {
            for (var distance = 0f; distance < length; distance += 0.1f)
            {
                body.Move(direction * 0.1f - Vector3.UnitY * 0.5f);
            }
        }
    }

    [Fact]
    public void No_collider_blocks_a_spawn_location_or_a_waypoint()
    {
        var solid = Runtime.Current.Physics.Layers.MaskOf(WorldLayers.Environment, WorldLayers.EnvironmentDecor);
        Assert.All(Plan.SpawnLocations.Select(p => p.Position).Concat(Plan.Walkways.Select(w => w.Position)), position => Assert.False(
            Runtime.Current.Physics.CheckSphere(position + Vector3.UnitY * 0.4f, 0.1f, solid), $"{position} is taken"));
    }

    [Fact]
    public void All_ground_that_carries_a_walker_is_seen()
    {
        var floors = Runtime.Current.Rendering.InstanceSets.ToArray().SelectMany(set => set.Batches.ToArray())
            .SelectMany(batch => batch.Cells.ToArray()).SelectMany(cell => cell.InstanceBounds.ToArray())
            .Where(b => b.Size.Y < 0.01f && MathF.Abs(b.Min.Y) < 0.01f).Select(b => b.Expanded(0.01f)).ToArray();
        Assert.All(Plan.WalkingAreas, walk => Assert.True(floors.Any(f => f.Contains(walk.Area.At(0f))), $"{walk} is not drawn"));
    }

    /// <summary>The camera itself sees to it that nothing as broad as a house hides him.</summary>
    [Fact]
    public void Whatever_could_hide_a_hero_to_the_waist_fades_before_him()
    {
        const float waist = 0.9f;
        const float house = 5f;
        var solids =
            from set in Runtime.Current.Rendering.InstanceSets.ToArray()
            from batch in set.Batches.ToArray()
            where batch.Material.Shader == ShaderKind.Matte
            from cell in batch.Cells.ToArray()
            from bounds in cell.InstanceBounds.ToArray()
            where bounds.Min.Y > -0.1f && bounds.Size.Y > waist && MathF.Min(bounds.Size.X, bounds.Size.Z) < house
            select $"{batch.Lods.Finest.Name} at {bounds.Center}";
        Assert.Empty(solids);
    }

    [Fact]
    public void Every_anchor_and_both_ends_of_every_ledge_can_be_stood_on() =>
        Assert.All(Plan.Anchors.Concat(Plan.Ledges.SelectMany(EndsOf)), anchor =>
        {
            Assert.True(Runtime.Current.Physics.Raycast(anchor + Vector3.UnitY * 1.5f, -Vector3.UnitY, 2f, _walls, out var hit),
                $"{anchor} hangs in the air");
            Assert.InRange(hit.Point.Y, anchor.Y - 0.1f, anchor.Y + 0.1f);
        });

    /// <summary>Looks down on a ring around its middle, or around a point to the east of it.</summary>
    [Theory]
    [InlineData(PropKind.WaterTank, 0f, 0.1f, 1.5f)]
    [InlineData(PropKind.ClockTower, 0f, 0.1f, 3.2f)]
    [InlineData(PropKind.Lighthouse, 0f, 0.1f, 1.2f)]
    [InlineData(PropKind.Fountain, 0f, 1.5f, 5f)]
    [InlineData(PropKind.Arch, 23f, 0.1f, 0.2f)]
    public void What_is_drawn_is_solid_and_nothing_else(PropKind kind, float east, float from, float to)
    {
        var solid = Runtime.Current.Physics.Layers.MaskOf(WorldLayers.Environment, WorldLayers.EnvironmentDecor, WorldLayers.AreaCollider);
        var prop = Plan.Props.First(prop => prop.Kind == kind);
        var drawn = TrianglesAt(prop.Position).ToArray();
        for (var distance = from; distance <= to; distance += 0.1f)
        {
            for (var heading = 1f; heading < 360f; heading += 10f)
            {
                var spot = prop.Position + Vector3.UnitX * east + Vector3.Transform(Maths.Forward, Maths.Euler(0f, heading, 0f)) * distance;
                Assert.True(Runtime.Current.Physics.Raycast(spot + Maths.Up * 40f, -Maths.Up, 41f, solid, out var hit, withTriggers: false));
                Assert.InRange(hit.Point.Y - drawn.Max(triangle => HeightOf(triangle, spot)), -0.5f, 0.5f);
            }
        }
    }

    private static IEnumerable<Vector3[]> TrianglesAt(Vector3 position) =>
        from set in Runtime.Current.Rendering.InstanceSets.ToArray()
        from batch in set.Batches.ToArray()
        from cell in batch.Cells.ToArray()
        from instance in cell.Instances.ToArray()
        where instance.Transform.Translation == position
        let mesh = batch.Lods.Finest
        from corners in mesh.Indices.Chunk(3)
        select Array.ConvertAll(corners, corner => Vector3.Transform(mesh.Positions[corner], instance.Transform));

    /// <summary>Of a triangle above a spot; that of the spot if it isn't below it.</summary>
    private static float HeightOf(Vector3[] triangle, Vector3 spot)
    {
        var (a, b, c) = (triangle[0] - spot, triangle[1] - spot, triangle[2] - spot);
        var (ofA, ofB, ofC) = (Vector3.Cross(b, c).Y, Vector3.Cross(c, a).Y, Vector3.Cross(a, b).Y);
        return ofA >= 0f && ofB >= 0f && ofC >= 0f && ofA + ofB + ofC > 0f ? spot.Y + (a.Y * ofA + b.Y * ofB + c.Y * ofC) / (ofA + ofB + ofC) : spot.Y;
    }

    private static Vector3[] EndsOf(Ledge ledge)
    {
        var end = Vector3.Transform(Vector3.UnitX, Maths.Euler(0f, ledge.Heading, 0f)) * (ledge.Length * 0.5f - 0.1f);
        return [ledge.Position - end, ledge.Position + end];
    }

    /// <summary>Points along all shores, away from piers, bridges and boats.</summary>
    private static IEnumerable<(Vector3 Edge, Vector3 Outward)> Shores()
    {
        var boats = Plan.Props.Where(p => p.Kind == PropKind.Boat).Select(p => Area.Around(new(p.Position.X, p.Position.Z), 20f, 10f));
        var hindrances = Plan.Bastions.Concat(Plan.Bridges).Concat(boats).ToArray();
        return
            from land in Plan.Land
            from outward in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ }
            from step in Enumerable.Range(-9, 19)
            let along = Vector3.Cross(outward, Vector3.UnitY) * step / 10f
            let edge = land.At(0f) + (outward + along) * new Vector3(land.Width, 0f, land.Depth) / 2f
            where hindrances.All(h => h.DistanceTo(new Vector2(edge.X, edge.Z)) > 2f)
            select (edge, outward);
    }

    private void AssertCanSwing(Vector3 head, Vector3 ahead, StreetSection street)
    {
        if (Plan.SwingVolumes.Any(v => v.Contains(head)))
        {
            return;
        }

        var high = head + Vector3.UnitY * 5f;
        for (var degrees = -85; degrees <= 85; degrees += 5)
        {
            var direction = Vector3.Transform(ahead, Quaternion.CreateFromAxisAngle(Vector3.UnitY, degrees * MathF.PI / 180f));
            if (Runtime.Current.Physics.Raycast(high, direction, 40f, _walls, out _))
            {
                return;
            }
        }

        Assert.Fail($"No wall ahead from {head} toward {ahead} on {street}");
    }
}
