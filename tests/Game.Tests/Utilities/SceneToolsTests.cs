/*
 * Checks three scene helpers by their results: the geometry of a generated cube, the floors a
 * generator puts under its child objects and takes away again, and the choice among variants when
 * their root enters the game. The two tests on live objects use the game held by the base class.
 */
using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;
using Skyline.Utilities.SceneTools;

namespace Skyline.Tests.Utilities;

public sealed class SceneToolsTests : GameTest
{
    [Fact]
    public void Every_triangle_of_a_cube_faces_along_its_normal()
    {
        var cube = MeshBuilderUtility.CreateCube(2f, 4f, 6f);

        // Sizes are full edge lengths around the origin, so 2, 4 and 6 put the corners at ±1, ±2
        // and ±3.
        Assert.Equal((new Vector3(-1f, -2f, 3f), new Vector3(-1f, 2f, 3f)), (cube.Positions[0], cube.Positions[23]));
        Assert.All(cube.Indices.Chunk(3), triangle =>
        {
            var (a, b, c) = (cube.Positions[triangle[0]], cube.Positions[triangle[1]], cube.Positions[triangle[2]]);
            // Reversed winding would turn the cross product round, so this catches a flipped
            // triangle as well as a wrong normal.
            Assert.Equal(cube.Normals[triangle[0]], Vector3.Normalize(Vector3.Cross(b - a, c - a)));
        });
    }

    [Fact]
    public void Each_building_gets_a_floor_until_they_are_removed()
    {
        var generator = Place<FloorGenerator>();
        SceneObject[] buildings = [new("Bank", generator.Object), new("Hotel", generator.Object)];

        generator.FloorsGenerationUnderBuildings();
        Assert.Equal(["floor_clone_0", "floor_clone_1"], buildings.Select(static building => Assert.Single(building.Children).Name));

        generator.RemoveFloors();
        Frames(1);
        Assert.All(buildings, static building => Assert.Empty(building.Children));
    }

    [Fact]
    public void One_variant_stays_active()
    {
        var root = new SceneObject("Bin");
        SceneObject[] variants = [new("Full", root), new("Empty", root), new("Toppled", root)];
        // The variants are set before the root enters the game, because the choice has been made
        // by the time Add returns.
        root.Add(new RandomObjectActivator { ObjectVariants = variants });

        Game.Scenes.Add(root);

        Assert.Single(variants, static variant => variant.IsActive);
    }
}
