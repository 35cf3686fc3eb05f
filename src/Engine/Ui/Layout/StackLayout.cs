namespace Skyline.Engine.Ui.Layout;

/// <summary>Places children one after the other, in a row from the left or in a column from the top.</summary>
public sealed class StackLayout : LayoutGroup
{
    private bool _isColumn;
    private float _spacing;
    private bool _stretches;

    public bool IsColumn
    {
        get => _isColumn;
        set => SetLayout(ref _isColumn, value);
    }

    public float Spacing
    {
        get => _spacing;
        set => SetLayout(ref _spacing, value);
    }

    /// <summary>True makes the children of a column as wide as it is, and those of a row as high.</summary>
    public bool Stretches
    {
        get => _stretches;
        set => SetLayout(ref _stretches, value);
    }

    private int MainAxis => _isColumn ? 1 : 0;

    protected internal override float Measure(Element element, int axis)
    {
        var (sum, widest, count) = (0f, 0f, 0);
        foreach (var child in ChildrenOf(element))
        {
            var wanted = child.DesiredSize(axis);
            sum += wanted;
            widest = MathF.Max(widest, wanted);
            count++;
        }

        return PaddingAlong(axis) + (axis == MainAxis ? sum + _spacing * Math.Max(count - 1, 0) : widest);
    }

    protected internal override void Arrange(Element element, int axis)
    {
        float low = element.Rect.Min[axis] + PaddingBefore(axis), room = element.Size[axis] - PaddingAlong(axis);
        if (axis == MainAxis)
        {
            ArrangeAlong(element, axis, low, room);
            return;
        }

        foreach (var child in ChildrenOf(element))
        {
            var size = _stretches || child.Hint?.Flexible[axis] > 0f ? room : MathF.Min(child.DesiredSize(axis), room);
            child.SetExtent(axis, low + (room - size) * Alignment[axis], size);
        }
    }

    private void ArrangeAlong(Element element, int axis, float low, float room)
    {
        float flexible = 0f, shrinkable = 0f;
        foreach (var child in ChildrenOf(element))
        {
            flexible += child.Hint?.Flexible[axis] ?? 0f;
            shrinkable += child.Shrinkable(axis);
        }

        var left = room - Measure(element, axis) + PaddingAlong(axis);
        var perShare = flexible > 0f ? left / flexible : 0f;
        var shrink = flexible == 0f && left < 0f && shrinkable > 0f ? left / shrinkable : 0f;
        var free = flexible > 0f || shrink < 0f ? 0f : left;
        var at = _isColumn ? low + room - free * (1f - Alignment.Y) : low + free * Alignment.X;
        foreach (var child in ChildrenOf(element))
        {
            var size = child.DesiredSize(axis) + perShare * (child.Hint?.Flexible[axis] ?? 0f) + shrink * child.Shrinkable(axis);
            size = MathF.Max(size, 0f);
            child.SetExtent(axis, _isColumn ? at - size : at, size);
            at += (size + _spacing) * (_isColumn ? -1f : 1f);
        }
    }
}
