using Skyline.Engine.Cameras;
using Skyline.Engine.Input;
using Skyline.Engine.Scenes;

namespace Skyline.Content.StreetCorner;

/// <summary>Orbits a camera with mouse drag or the right stick.</summary>
internal sealed class CameraHand(FreeLookCamera camera) : Component
{
    private const float DegreesAPixel = 0.25f;
    private const float StickSpeed = 2.4f;

    protected override void OnFrame()
    {
        var input = Runtime.Input;
        var turn = input.RightStick * StickSpeed;
        if (input.IsDown(MouseButton.Left))
        {
            turn += input.PointerMove * DegreesAPixel;
        }

        (camera.HorizontalInput, camera.VerticalInput) = (turn.X, -turn.Y);
    }
}
