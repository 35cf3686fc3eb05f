using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Input;

namespace Skyline.Presentation.Cameras;

/// <summary>Reads this frame's look input from the mouse, the right stick or the on-screen camera area.</summary>
public sealed class RotationInput(
    IDevelopmentSettings developmentSettings,
    IWindowModelsFactory windowModelsFactory,
    IPlayerInputActivator playerInputActivator,
    IInputFocus inputFocus) : IRotationInput, IInitialize, ITick
{
    private const float ReferenceFrameRate = 60f;

    /// <summary>Degrees per pixel of mouse movement.</summary>
    private const float PointerSpeed = 0.07f;

    /// <summary>Degrees for 1/60 s with the stick held fully.</summary>
    private const float StickSpeed = 2.2f;

    private readonly ReactiveProperty<bool> _isScreenTouched = new();
    private InputPopupViewModel _inputViewModel = null!;

    public IReactiveProperty<Vector2> Swipe { get; } = new ReactiveProperty<Vector2>();

    public IReactiveProperty<bool> IsScreenTouched => _isScreenTouched;

    public bool IsActive { get; set; } = true;

    public void Initialize() => _inputViewModel = windowModelsFactory.Build<InputPopupViewModel>(asSingle: true);

    /// <summary>Disabling drops this frame's input.</summary>
    public void SetActive(bool state)
    {
        IsActive = state;
        if (!state)
        {
            Clear();
        }
    }

    public void Tick()
    {
        if (playerInputActivator.IsActivePlayerInput)
        {
            UpdateCameraRotation();
        }
        else
        {
            Clear();
        }
    }

    /// <summary>The mouse gives a delta per frame, the stick a rate. The camera scales the horizontal axis by the frame time.</summary>
    public void UpdateCameraRotation()
    {
        var (input, clock) = (Runtime.Current.Input, Runtime.Current.Clock);
        var frames = clock.FrameTime > 0f ? clock.FrameTime * ReferenceFrameRate : 1f;
        var mouse = inputFocus.IsCaptured ? input.PointerDelta * PointerSpeed : Vector2.Zero;

        // Slow motion, such as that of each blow, doesn't slow the player's thumb.
        var stickSpeed = StickSpeed * clock.UnslowedFrameTime * ReferenceFrameRate;
        var stick = inputFocus.IsPlaying ? input.RightStick * stickSpeed : Vector2.Zero;
        var look = mouse + stick;
        var rotation = look == Vector2.Zero ? _inputViewModel.Rotation.Value : look with { Y = -look.Y };
        Swipe.Value = rotation with { X = rotation.X * (1f + developmentSettings.CameraSensitivity) / frames };
        _isScreenTouched.Value = look != Vector2.Zero || _inputViewModel.IsScreenTouched.Value;
    }

    private void Clear()
    {
        Swipe.Value = Vector2.Zero;
        _isScreenTouched.Value = false;
    }
}
