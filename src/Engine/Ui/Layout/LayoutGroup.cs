using System.Numerics;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Engine.Ui.Layout;

/// <summary>Places the children of its element by a rule instead of by their anchors.</summary>
public abstract class LayoutGroup : UiComponent
{
    private Margins _padding;
    private Vector2 _alignment = new(0f, 1f);

    public Margins Padding
    {
        get => _padding;
        set => SetLayout(ref _padding, value);
    }

    /// <summary>Alignment of the children in spare space: 0 left or bottom, 1 right or top.</summary>
    public Vector2 Alignment
    {
        get => _alignment;
        set => SetLayout(ref _alignment, value);
    }

    /// <summary>The size that the children need, as of the last layout.</summary>
    public Vector2 PreferredSize => Element.PreferredSize;

    protected internal abstract float Measure(Element element, int axis);

    protected internal abstract void Arrange(Element element, int axis);

    protected float PaddingAlong(int axis) => axis == 0 ? _padding.Horizontal : _padding.Vertical;

    protected float PaddingBefore(int axis) => axis == 0 ? _padding.Left : _padding.Bottom;

    protected static Children ChildrenOf(Element element) => new(element.FirstChild);

    /// <summary>Enumerates the children that take part in the layout.</summary>
    protected struct Children(Element? first)
    {
        private Element? _next = first;

        public Element Current { get; private set; } = null!;

        public readonly Children GetEnumerator() => this;

        public bool MoveNext()
        {
            while (_next is not null)
            {
                Current = _next;
                _next = _next.NextSibling;
                if (Current.Hint is not { IsIgnored: true })
                {
                    return true;
                }
            }

            return false;
        }
    }
}
