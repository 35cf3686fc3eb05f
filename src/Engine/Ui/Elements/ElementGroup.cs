namespace Skyline.Engine.Ui.Elements;

/// <summary>Fades an element and its descendants, or disables their input.</summary>
public sealed class ElementGroup : UiComponent
{
    private float _opacity = 1f;
    private bool _isInteractable = true;
    private bool _blocksInput = true;
    private bool _ignoresParents;

    public float Opacity
    {
        get => _opacity;
        set => SetVisual(ref _opacity, Math.Clamp(value, 0f, 1f));
    }

    /// <summary>False disables all controls inside; they still block pointers.</summary>
    public bool IsInteractable
    {
        get => _isInteractable;
        set => SetVisual(ref _isInteractable, value);
    }

    /// <summary>False lets pointers pass through to what lies below.</summary>
    public bool BlocksInput
    {
        get => _blocksInput;
        set => SetVisual(ref _blocksInput, value);
    }

    public bool IgnoresParents
    {
        get => _ignoresParents;
        set => SetVisual(ref _ignoresParents, value);
    }
}
