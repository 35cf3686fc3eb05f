using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;

namespace Skyline.Ui.Hud.Input;

/// <summary>Swaps two parts of the HUD as the pointer is freed and captured, and shows a third on touchscreens only.</summary>
public sealed class FreePointerOverlay : Component
{
    private IInputFocus _inputFocus = null!;
    private PlayerInputSettings _settings = null!;

    public required SceneObject WhileFree { get; init; }

    public required SceneObject WhileCaptured { get; init; }

    public required SceneObject OnTouchscreen { get; init; }

    [Inject]
    public void Construct(IInputFocus inputFocus, IConfigProviderService configProvider)
    {
        _inputFocus = inputFocus;
        _settings = configProvider.Get<PlayerInputSettings>()!;
    }

    protected override void OnLateFrame()
    {
        WhileFree.IsActive = _inputFocus is { IsPlaying: true, IsCaptured: false };
        WhileCaptured.IsActive = _inputFocus.IsCaptured;
        OnTouchscreen.IsActive = _settings.InputType == InputType.TOUCHSCREEN;
    }
}
