using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Tests.Cameras;

public class CameraTests
{
    [Theory]
    [InlineData(0f)]
    [InlineData(12f)]
    public void What_stands_at_the_right_is_seen_at_the_right_and_found_there(float flatHalfHeight)
    {
        var camera = new Camera { Position = new Vector3(0f, 2f, -5f), OrthographicHalfHeight = flatHalfHeight };
        var thing = new Vector3(3f, 3f, 4f);

        var seen = camera.WorldToScreen(thing);

        Assert.True(seen.X > camera.Size.X / 2f && seen.Y > camera.Size.Y / 2f);
        Assert.Equal(9f, seen.Z, 4);
        Assert.True(Vector3.Distance(thing, camera.ScreenToWorld(new Vector2(seen.X, seen.Y), seen.Z)) < 1e-3f);
    }

    [Fact]
    public void The_matrices_agree_with_the_camera_transform()
    {
        var camera = new Camera { Position = new Vector3(7f, 8f, 9f), Rotation = Maths.Euler(20f, 130f, 0f) };

        var ahead = Vector3.Transform(camera.Position + camera.Forward * 10f + camera.Right, camera.View);

        Assert.True(Vector3.Distance(new Vector3(1f, 0f, 10f), ahead) < 1e-4f);
        Assert.True(camera.WorldToViewport(camera.Position - camera.Forward).Z < 0f);
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(12f)]
    public void Depth_falls_from_1_at_the_near_plane_to_0_at_the_far_one(float flatHalfHeight)
    {
        var camera = new Camera { OrthographicHalfHeight = flatHalfHeight };
        foreach (var (distance, depth) in new[] { (camera.Near, 1f), (camera.Far, 0f) })
        {
            var seen = Vector4.Transform(new Vector4(0f, 0f, distance, 1f), camera.Projection);
            Assert.Equal(depth, seen.Z / seen.W, 5);
        }
    }
}
