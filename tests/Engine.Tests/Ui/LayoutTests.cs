/*
 * Checks how elements get their size and position: canvas scaling, anchors, reparenting, stacks,
 * grids and content fitting. The tests build their trees through UiFixture.Put, let a frame or
 * LayoutNow do the layout, then read sizes and positions back. Expected values are sums done by
 * hand, with y running up from the parent's lower left corner. The last test watches the draw
 * list's version and the allocated bytes instead.
 */
using System.Numerics;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;

namespace Skyline.Engine.Tests.Ui;

public class LayoutTests
{
    /// <summary>
    /// The scale is the smaller of width / 1920 and height / 1080, and the canvas size is the
    /// screen divided by it. For 3440 x 1440 that is min(1.79, 1.33), which gives 2580 x 1080
    /// units.
    /// </summary>
    [Theory]
    [InlineData(1280f, 720f, 1920f, 1080f)]
    [InlineData(3840f, 2160f, 1920f, 1080f)]
    [InlineData(3440f, 1440f, 2580f, 1080f)]
    [InlineData(1024f, 768f, 1920f, 1440f)]
    public void The_reference_size_fits_on_every_screen(float width, float height, float units, float unitsHigh)
    {
        using var stage = new UiFixture(width, height);
        Assert.Equal(units, stage.Canvas.Size.X, 0.1f);
        Assert.Equal(unitsHigh, stage.Canvas.Size.Y, 0.1f);
        var corner = stage.Put("Corner", 0f, 0f, 10f, 10f);
        corner.AnchorMin = corner.AnchorMax = corner.Pivot = Vector2.One;
        stage.Frame();
        Assert.Equal(new Vector2(width, height), corner.ToScreen(Vector2.Zero));
        Assert.Equal(width, corner.Object.Position.X, 0.1f);
    }

    [Fact]
    public void Anchors_position_an_element_in_its_parent()
    {
        using var stage = new UiFixture();
        var parent = stage.Put("Parent", 100f, 100f, 400f, 200f);
        var child = stage.Put("Child", 0f, 0f, -40f, 20f, parent);
        child.AnchorMin = new Vector2(0f, 0.5f);
        child.AnchorMax = new Vector2(1f, 0.5f);
        child.Pivot = new Vector2(0.5f);
        child.LayoutNow();
        // Across, the anchors span the parent, so SizeDelta is added to its width: 400 - 40 = 360.
        // Upwards they meet, so the height is just 20. The centre pivot lands at 100 + 400 / 2 and
        // 100 + 200 / 2.
        Assert.Equal(new Vector2(360f, 20f), child.Size);
        Assert.Equal(new Vector3(300f, 200f, 0f), child.Object.Position);

        // SetWidth leaves the anchors alone and so amounts to a SizeDelta of 100 - 400 = -300; a
        // parent of 600 then gives 300, not 100.
        child.SetWidth(100f);
        parent.SizeDelta = new Vector2(600f, 200f);
        child.LayoutNow();
        Assert.Equal(300f, child.Size.X);
    }

    [Fact]
    public void An_element_follows_its_transform_and_keeps_its_position_when_reparented()
    {
        using var stage = new UiFixture();
        var left = stage.Put("Left", 0f, 0f, 100f, 100f);
        var right = stage.Put("Right", 500f, 0f, 100f, 100f);
        var child = stage.Put("Child", 10f, 10f, 10f, 10f, left);
        stage.Frame();
        child.Object.Position += new Vector3(5f, 0f, 0f);
        stage.Frame();
        Assert.Equal(15f, child.AnchoredPosition.X);

        // Reparenting keeps the world position by default, so the offset within Right becomes 15 -
        // 500 = -485. With keepWorld false that offset is carried into Left unchanged.
        child.Object.SetParent(right.Object);
        stage.Frame();
        Assert.Equal(new Vector3(15f, 10f, 0f), child.Object.Position);
        child.Object.SetParent(left.Object, keepWorld: false);
        stage.Frame();
        Assert.Equal(-485f, child.AnchoredPosition.X);
    }

    [Fact]
    public void A_column_is_as_high_as_its_texts_need_in_its_width()
    {
        using var stage = new UiFixture();
        var column = stage.Put("Column", 0f, 0f, 200f, 0f, null,
            new StackLayout { IsColumn = true, Spacing = 10f, Padding = 5f, Stretches = true }, new ContentFitter { FitsHeight = true });
        var label = new Label { Size = 20f, Text = "Some words that need more than a single line here" };
        var text = stage.Put("Text", 0f, 0f, 0f, 0f, column, label);
        var last = stage.Put("Last", 0f, 0f, 0f, 30f, column);
        stage.Frame();
        // Stretching gives the text 200 - 2 * 5. The 50 on top of its height is the last child's
        // 30, one gap of 10 and the padding twice.
        Assert.Equal(190f, text.Size.X);
        Assert.True(text.Size.Y > 60f);
        Assert.Equal(text.Size.Y + 50f, column.Size.Y);
        Assert.Equal(5f, last.Object.LocalPosition.Y);

        // An inactive child takes its gap with it: 30 + 2 * 5 = 40.
        text.Object.IsActive = false;
        stage.Frame();
        Assert.Equal(40f, column.Size.Y);
    }

    [Fact]
    public void A_row_shares_its_rest_among_flexible_children_and_a_grid_wraps()
    {
        using var stage = new UiFixture();
        var row = stage.Put("Row", 0f, 0f, 300f, 50f, null, new StackLayout { Spacing = 10f });
        var fixedOne = stage.Put("Fixed", 0f, 0f, 80f, 20f, row);
        var one = stage.Put("One", 0f, 0f, 0f, 0f, row, new LayoutHint { Flexible = new Vector2(1f, 1f) });
        var two = stage.Put("Two", 0f, 0f, 0f, 20f, row, new LayoutHint { Flexible = new Vector2(2f, 0f) });
        var grid = stage.Put("Grid", 0f, 0f, 230f, 0f, null,
            new GridLayout { CellSize = new Vector2(100f, 40f), Spacing = new Vector2(10f) }, new ContentFitter { FitsHeight = true });
        var cells = Enumerable.Range(0, 3).Select(i => stage.Put($"Cell {i}", 0f, 0f, 0f, 0f, grid)).ToArray();
        stage.Frame();
        // The fixed 80 and two gaps leave 200 of the 300, shared 1 : 2. Each x is the sum of the
        // widths and gaps before it.
        Assert.Equal([80f, 66.7f, 133.3f], new[] { fixedOne, one, two }.Select(e => MathF.Round(e.Size.X, 1)));
        Assert.Equal([0f, 90f, 166.7f], new[] { fixedOne, one, two }.Select(e => MathF.Round(e.Object.LocalPosition.X, 1)));
        Assert.Equal((50f, 30f), (one.Size.Y, fixedOne.Object.LocalPosition.Y));
        // Two cells need 210 of the 230 and a third would need 320, so it wraps: 40 + 10 + 40 =
        // 90. The first row is the upper one.
        Assert.Equal(90f, grid.Size.Y);
        Assert.Equal([new(0f, 50f, 0f), new(110f, 50f, 0f), new Vector3(0f, 0f, 0f)], cells.Select(c => c.Object.LocalPosition));

        two.Object.SiblingIndex = 0;
        stage.Frame();
        Assert.Equal(0f, two.Object.LocalPosition.X);
    }

    [Fact]
    public void An_unchanged_canvas_is_neither_painted_nor_costs_memory()
    {
        using var stage = new UiFixture();
        var elements = Enumerable.Range(0, 300)
            .Select(i => stage.Put($"Element {i}", i, i, 50f, 20f, null, new Label { Text = $"Text {i}" })).ToArray();
        stage.Frame();
        stage.Frame();
        var version = stage.Canvas.DrawList.Version;
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            stage.Frame();
        }

        Assert.Equal(version, stage.Canvas.DrawList.Version);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100 * 256);

        before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            // Going from (i, i) to (2i, 5) is a real move for each i, so each frame has to raise
            // the version.
            elements[i].AnchoredPosition = new Vector2(i * 2f, 5f);
            stage.Frame();
        }

        Assert.True(stage.Canvas.DrawList.Version >= version + 100);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100 * 1024);
    }
}
