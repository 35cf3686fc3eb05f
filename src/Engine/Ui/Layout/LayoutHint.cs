using System.Numerics;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Engine.Ui.Layout;

/// <summary>Per-element overrides for the parent layout group.</summary>
public sealed class LayoutHint : UiComponent
{
    private Vector2 _preferred;
    private Vector2 _flexible;
    private bool _isIgnored;

    /// <summary>Preferred size; 0 uses the element's own.</summary>
    public Vector2 Preferred
    {
        get => _preferred;
        set => SetLayout(ref _preferred, value);
    }

    /// <summary>Weight by which the element takes spare or missing space along each axis.</summary>
    public Vector2 Flexible
    {
        get => _flexible;
        set => SetLayout(ref _flexible, value);
    }

    /// <summary>True leaves the element to its own anchors.</summary>
    public bool IsIgnored
    {
        get => _isIgnored;
        set => SetLayout(ref _isIgnored, value);
    }
}
