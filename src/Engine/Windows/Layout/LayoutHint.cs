using System.Numerics;
using Skyline.Engine.Windows.Elements;

namespace Skyline.Engine.Windows.Layout;

/// <summary>What an element wants from the layout group that it lies in.</summary>
public sealed class LayoutHint : ElementPart
{
    private Vector2 _preferred;
    private Vector2 _flexible;
    private bool _isIgnored;

    /// <summary>The size to plan for; 0 leaves it to the element and its content.</summary>
    public Vector2 Preferred
    {
        get => _preferred;
        set => SetLayout(ref _preferred, value);
    }

    /// <summary>The share of the room left over, or lacking, that the element takes along each axis.</summary>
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
