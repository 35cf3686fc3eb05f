using System.Numerics;

namespace Skyline.Engine.Ui.Layout;

/// <summary>Places children in cells of one size, row by row from the top left.</summary>
public sealed class GridLayout : LayoutGroup
{
    private Vector2 _cellSize = new(100f);
    private Vector2 _spacing;
    private int _columns;

    public Vector2 CellSize
    {
        get => _cellSize;
        set => SetLayout(ref _cellSize, value);
    }

    public Vector2 Spacing
    {
        get => _spacing;
        set => SetLayout(ref _spacing, value);
    }

    /// <summary>How many cells make a row; 0 takes as many as fit.</summary>
    public int Columns
    {
        get => _columns;
        set => SetLayout(ref _columns, value);
    }

    protected internal override float Measure(Element element, int axis)
    {
        var count = Count(element);
        var columns = axis == 0 && _columns == 0 ? count : ColumnsIn(element);
        return PaddingAlong(axis) + Span(axis == 0 ? Math.Min(columns, count) : Rows(count, columns), axis);
    }

    protected internal override void Arrange(Element element, int axis)
    {
        int count = Count(element), columns = ColumnsIn(element), cells = axis == 0 ? Math.Min(columns, count) : Rows(count, columns);
        var free = element.Size[axis] - PaddingAlong(axis) - Span(cells, axis);
        var low = element.Rect.Min[axis] + PaddingBefore(axis) + free * Alignment[axis];
        var index = 0;
        foreach (var child in ChildrenOf(element))
        {
            var cell = axis == 0 ? index % columns : cells - 1 - index / columns;
            child.SetExtent(axis, low + cell * (_cellSize[axis] + _spacing[axis]), _cellSize[axis]);
            index++;
        }
    }

    private static int Rows(int count, int columns) => (count + columns - 1) / columns;

    private static int Count(Element element)
    {
        var count = 0;
        foreach (var _ in ChildrenOf(element))
        {
            count++;
        }

        return count;
    }

    private int ColumnsIn(Element element) => _columns > 0
        ? _columns
        : Math.Max(1, (int)((element.Size.X - PaddingAlong(0) + _spacing.X + 0.01f) / (_cellSize.X + _spacing.X)));

    private float Span(int cells, int axis) => cells == 0 ? 0f : cells * (_cellSize[axis] + _spacing[axis]) - _spacing[axis];
}
