using Skyline.Engine.Numerics;
using Skyline.Engine.Windows.Painting;

namespace Skyline.Engine.Windows.Elements;

/// <summary>Something to see that fills an element. Several on one element lie over each other in the order they were added.</summary>
public abstract class Graphic : ElementPart
{
    private Color _color = Color.White;

    /// <summary>Multiplies the graphic's own colours.</summary>
    public Color Color
    {
        get => _color;
        set => SetLook(ref _color, value);
    }

    /// <summary>Whether pointers meet it, or reach what lies below.</summary>
    public bool IsTarget { get; set; } = true;

    /// <summary>The width that shows all of it; 0 without a wish.</summary>
    protected internal virtual float PreferredWidth => 0f;

    /// <summary>The height that shows all of it in a given width.</summary>
    protected internal virtual float PreferredHeight(float width) => 0f;

    /// <summary>Whether it stays readable in less room than it wants.</summary>
    protected internal virtual bool CanShrink => false;

    /// <summary>Asked every frame: looks whether something changed that tells nobody.</summary>
    protected internal virtual void Follow()
    {
    }

    protected internal abstract void Paint(Brush brush, Rect area);
}
