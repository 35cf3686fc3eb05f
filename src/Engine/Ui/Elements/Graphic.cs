using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Batching;

namespace Skyline.Engine.Ui.Elements;

/// <summary>A visual that fills an element. Several on one element are drawn in the order they were added.</summary>
public abstract class Graphic : UiComponent
{
    private Color _color = Color.White;

    /// <summary>Multiplies the graphic's own colours.</summary>
    public Color Color
    {
        get => _color;
        set => SetVisual(ref _color, value);
    }

    /// <summary>False lets pointers pass through.</summary>
    public bool IsHitTestable { get; set; } = true;

    /// <summary>Set on an opaque graphic that fills the screen: the world is not rendered behind it, except while it fades.</summary>
    public bool HidesWorld { get; set; }

    /// <summary>The width needed to show all of it; 0 for no preference.</summary>
    protected internal virtual float PreferredWidth => 0f;

    /// <summary>The height that shows all of it in a given width.</summary>
    protected internal virtual float PreferredHeight(float width) => 0f;

    /// <summary>Whether it stays readable below its preferred size.</summary>
    protected internal virtual bool CanShrink => false;

    /// <summary>Called every frame to detect changes that raise no event.</summary>
    protected internal virtual void PollChanges()
    {
    }

    protected internal abstract void Paint(UiPainter brush, Rect area);
}
