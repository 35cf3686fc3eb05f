using Skyline.Engine.Scenes;

namespace Skyline.Engine.Ui.Elements;

/// <summary>A component that gives a UI element its appearance, layout or behaviour.</summary>
public abstract class UiComponent : Component
{
    private Element? _element;

    public Element Element => _element ??= Object.Require<Element>();

    protected override void OnEnabled() => Element.FindCanvas()?.InvalidateHierarchy();

    protected override void OnDisabled() => Element.FindCanvas()?.InvalidateHierarchy();

    /// <summary>Sets a field and schedules a repaint.</summary>
    protected void SetVisual<T>(ref T field, T value) => Set(ref field, value, changesLayout: false);

    /// <summary>Sets a field and schedules a layout.</summary>
    protected void SetLayout<T>(ref T field, T value) => Set(ref field, value, changesLayout: true);

    protected void Invalidate(bool changesLayout)
    {
        if (Object is not null)
        {
            Element.Invalidate(changesLayout);
        }
    }

    private void Set<T>(ref T field, T value, bool changesLayout)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Invalidate(changesLayout);
        }
    }
}
