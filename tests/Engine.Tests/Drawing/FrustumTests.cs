/*
 * Checks which boxes a frustum built from a camera's combined view and projection matrix reports
 * as visible. The camera is moved and turned, so ignoring either would show.
 */
using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Tests.Drawing;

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
    public void SeesWhatTheCameraShows(float x, float y, float z, bool isSeen)
    {
        // Facing +x, which the test cases treat as forward.
        var camera = new Camera { Position = new Vector3(5f, 2f, 3f), Rotation = Maths.Euler(0f, 90f, 0f), Far = 100f };
        // The cases are offsets as the camera sees them: -10 lies behind it and 120 beyond Far,
        // even with the box's margin.
        var center = camera.Position + Vector3.Transform(new Vector3(x, y, z), camera.Rotation);
        Assert.Equal(isSeen, new Frustum(camera.View * camera.Projection).Sees(new Bounds(center, center).Grown(1f)));
    }
}
