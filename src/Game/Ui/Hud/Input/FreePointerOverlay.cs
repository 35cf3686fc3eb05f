using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;

namespace Skyline.Ui.Hud.Input;

/// <summary>Swaps two parts of the HUD as the pointer is freed and captured.</summary>
public sealed class FreePointerOverlay : Component
{
    private IInputFocus _inputFocus = null!;

    public required SceneObject WhileFree { get; init; }

    public required SceneObject WhileCaptured { get; init; }

    [Inject]
    public void Construct(IInputFocus inputFocus) => _inputFocus = inputFocus;

    protected override void OnLateFrame()
    {
        WhileFree.IsActive = _inputFocus is { IsPlaying: true, IsCaptured: false };
        WhileCaptured.IsActive = _inputFocus.IsCaptured;
    }
}
