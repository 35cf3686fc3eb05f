/*
 * Each frame adds the right stick and, while the left button is held, the pointer movement into
 * one turn for the camera it was given.
 */
using Skyline.Engine.Cameras;
using Skyline.Engine.Input;
using Skyline.Engine.Scenes;

namespace Skyline.Showroom.StreetCorner;

/// <summary>Orbits a camera with mouse drag or the right stick.</summary>
internal sealed class OrbitCameraInput(FreeLookCamera camera) : Component
{
    private const float DegreesPerPixel = 0.25f;
    private const float StickSpeed = 2.4f;

    protected override void OnFrame()
    {
        var input = Runtime.Input;
        var turn = input.RightStick * StickSpeed;
        if (input.IsDown(MouseButton.Left))
        {
            turn += input.PointerDelta * DegreesPerPixel;
        }

        // Assigned even when the turn is zero, so an earlier turn is not left in the inputs.
        camera.HorizontalInput = turn.X;
        camera.VerticalInput = -turn.Y;
    }
}
