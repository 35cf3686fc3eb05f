/*
 * Checks that a frustum built from a moved and turned camera accepts just the boxes which that
 * camera can see.
 */
using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Tests.Rendering;

public class FrustumTests
{
    [Theory]
    [InlineData(0, 0, 10, true)]
    [InlineData(0, 0, -10, false)]
    [InlineData(30, 0, 10, false)]
    [InlineData(-30, 0, 10, false)]
    [InlineData(0, 20, 10, false)]
    [InlineData(10.5f, 0, 10, true)]
    [InlineData(0, 0, 120, false)]
    public void Contains_what_the_camera_shows(float x, float y, float z, bool isSeen)
    {
        // Facing +x, which the test cases treat as forward.
        var camera = new Camera { Position = new Vector3(5f, 2f, 3f), Rotation = Maths.Euler(0f, 90f, 0f), Far = 100f };
        // The cases are given in camera space, so they are rotated and shifted into the world
        // first.
        var center = camera.Position + Vector3.Transform(new Vector3(x, y, z), camera.Rotation);
        // The box reaches 1 to each side of its centre. At depth 120 it starts at 119, still
        // beyond the far plane at 100.
        Assert.Equal(isSeen, new Frustum(camera.View * camera.Projection).Intersects(new Bounds(center, center).Expanded(1f)));
    }
}
