/*
 * Polls one key on each tick and flips a flag kept here, which it then hands to the camera
 * manager.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Input;
using Skyline.Presentation.Cameras;

namespace Skyline.Debugging;

/// <summary>Switches the side view on and off.</summary>
public sealed class Camera2DPresenter(Runtime runtime, ICameraManager cameraManager) : ITick
{
    public const Key ShowAction = Key.F2;

    /// <summary>
    /// Never read back from the camera manager, so a switch made elsewhere doesn't show here.
    /// </summary>
    private bool _isEnabled;

    public void Tick()
    {
        if (runtime.Input.WasPressed(ShowAction))
        {
            _isEnabled = !_isEnabled;
            cameraManager.EnableCamera2D(_isEnabled);
        }
    }
}
