/*
 * Checks what ends up in draw lists, coverage buffers and atlas textures. Some tests drive
 * Rasterizer and SvgPath directly on a small grid of pixels; the others put elements on a
 * UiFixture canvas, play frames and inspect the vertices, batches or texture pixels. An unchanged
 * DrawList.Version serves as proof that a canvas was not painted again. Disc supplies a simple
 * round sprite wherever a test needs pictures that differ by name.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Batching;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Engine.Tests.Ui;

public class PaintingTests
{
    /// <summary>
    /// Starts from an inverted box that the first vertex replaces, so the result means something
    /// only for a list that has vertices.
    /// </summary>
    private static Rect BoundsOf(UiDrawList list)
    {
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var vertex in list.Vertices)
        {
            min = Vector2.Min(min, vertex.Position);
            max = Vector2.Max(max, vertex.Position);
        }

        return Rect.Between(min, max);
    }

    [Fact]
    public void An_outline_closes_the_small_holes_of_a_letter()
    {
        var letter = new Contours(0.1f);
        foreach (var (near, far, turn) in new[] { (10f, 20f, 0), (14f, 16f, 1) })
        {
            // Swapping the two side corners reverses the direction of the inner square, which
            // makes it a hole in the outer one.
            Vector2[] sides = [new(far, near), new(near, far)];
            letter.MoveTo(new Vector2(near));
            letter.LineTo(sides[turn]);
            letter.LineTo(new Vector2(far));
            letter.LineTo(sides[1 - turn]);
        }

        var coverage = new float[30 * 30];
        Rasterizer.Fill(letter, 30, 30, coverage);
        Assert.Equal(0f, coverage[15 * 30 + 15]);
        Rasterizer.Dilate(letter, 6.5f, 30, 30, coverage);

        // The outer square grows from 10..20 to 3.5..26.5, so pixels 3 and 26 are half covered and
        // the 22 between them are full. The hole reaches only 1 from its centre, less than 6.5,
        // and so disappears.
        float[] middleRow = [0f, 0f, 0f, 0.5f, .. Enumerable.Repeat(1f, 22), 0.5f, 0f, 0f, 0f];
        Assert.Equal(middleRow, coverage[(15 * 30)..(16 * 30)], static (a, b) => MathF.Abs(a - b) < 0.001f);
    }

    [Fact]
    public void What_a_clip_area_holds_is_cut_at_its_edges()
    {
        using var stage = new UiFixture();
        var view = stage.Put("View", 100f, 100f, 200f, 100f, null, new ClipMask());
        var inner = stage.Put("Inner", 150f, -50f, 400f, 400f, view);
        // Rounding, a border and a rotation give edges that do not run along the clip area, so the
        // cut has to work on slanted geometry too.
        inner.Object.Require<Box>().Style = new BoxStyle { Fill = Color.White, Radius = 40f, Border = 4f, BorderColor = Color.Black };
        inner.Object.LocalRotation = Maths.Euler(0f, 0f, 20f);
        stage.Frame();
        Assert.NotEmpty(stage.Canvas.DrawList.Indices.ToArray());
        // On the screen y runs down: the view lies between 880 and 980.
        Assert.True(new Rect(99.9f, 879.9f, 200.2f, 100.2f).Contains(BoundsOf(stage.Canvas.DrawList)));

        // Even the rotated box's leftmost corner, about 900 - 400 * sin 20° = 763, is now beyond
        // the view's width of 200.
        inner.AnchoredPosition = new Vector2(900f, 0f);
        stage.Frame();
        Assert.Empty(stage.Canvas.DrawList.Indices.ToArray());
    }

    [Fact]
    public void Groups_fade_all_below_them_and_siblings_are_painted_in_their_order()
    {
        using var stage = new UiFixture();
        var group = new ElementGroup { Opacity = 0.5f };
        var first = stage.Put("First", 0f, 0f, 100f, 100f, null, group);
        var second = stage.Put("Second", 0f, 0f, 100f, 100f);
        var inner = stage.Put("Inner", 0f, 0f, 100f, 100f, first, new ElementGroup { Opacity = 0.5f });
        Color[] colors = [new(1f, 0f, 0f), new(0f, 1f, 0f), new(0f, 0f, 1f)];
        Element[] elements = [first, inner, second];
        for (var i = 0; i < 3; i++)
        {
            elements[i].Object.Require<Box>().Style = new BoxStyle { Fill = colors[i] };
        }

        stage.Frame();
        // Opacities multiply down the tree: 0.5 gives alpha 128 and 0.5 * 0.5 gives 64. Inner was
        // added last but comes before Second, because painting follows the tree and not the order
        // of creation.
        Assert.Equal([new Rgba(255, 0, 0, 128), new(0, 255, 0, 64), new(0, 0, 255)], Strongest());
        second.Object.SiblingIndex = 0;
        stage.Frame();
        Assert.Equal([new Rgba(0, 0, 255), new(255, 0, 0, 128), new(0, 255, 0, 64)], Strongest());
        group.Opacity = 0f;
        stage.Frame();
        Assert.Equal([new Rgba(0, 0, 255)], Strongest());

        // Vertices with alpha 0 are dropped, so a group faded out completely leaves no colour
        // here. The order checks rely on Distinct yielding colours as they first appear.
        IEnumerable<Rgba> Strongest() => stage.Canvas.DrawList.Vertices.ToArray().Select(v => v.Color).Where(c => c.A > 0).Distinct();
    }

    [Fact]
    public void A_shape_covers_exactly_its_area_and_its_holes_stay_empty()
    {
        var shape = new Contours(0.01f);
        SvgPath.Draw("M1.5 1 h6 v6.5 h-6 z m2 2 v2 h2 v-2 z", shape);
        SvgPath.Draw("M12 5 a3 3 0 1 1 6 0 a3 3 0 1 1 -6 0", shape);
        var coverage = new float[20 * 10];
        Rasterizer.Fill(shape, 20, 10, coverage);
        // The rectangle of 6 x 6.5 loses a hole of 2 x 2 and the circle of radius 3 adds 9π. An
        // index is row * 20 + column: the left edge at 1.5 halves column 1, and the bottom edge at
        // 7.5 halves row 7.
        Assert.Equal((6f * 6.5f) - 4f + MathF.PI * 9f, coverage.Sum(), 0.1f);
        Assert.Equal((0.5f, 1f, 0.5f), (coverage[20 + 1], coverage[20 + 2], coverage[7 * 20 + 3]));
        Assert.Equal(0f, coverage[4 * 20 + 4]);
        Assert.Throws<FormatException>(() => SvgPath.Draw("M1 1 X3", shape));
    }

    [Fact]
    public void A_canvas_in_the_world_is_painted_in_its_own_units_and_taken_there()
    {
        using var stage = new UiFixture();
        var board = new SceneObject("Board") { LocalPosition = new Vector3(10f, 5f, 3f), LocalScale = new Vector3(0.01f) };
        var canvas = board.Add(new Canvas { IsInWorld = true, SizeDelta = new Vector2(200f, 100f) });
        board.Add(new Box { Style = new BoxStyle { Fill = Color.White } });
        stage.Runtime.Scenes.Add(board);
        stage.Frame();
        Assert.Same(canvas, stage.Runtime.Ui.Canvases[0]);
        var bounds = BoundsOf(canvas.DrawList);
        // The 200 units lie centred on the board, so the right edge is at 100; scaled by 0.01 and
        // moved by 10 it reaches 11 in the world.
        Assert.Equal(100f, bounds.Right, 1f);
        Assert.Equal(11f, Vector3.Transform(new Vector3(bounds.Right, 0f, 0f), canvas.World).X, 0.02f);
        var version = canvas.DrawList.Version;
        // Vertices stay in canvas units and World carries them out, so moving or turning the board
        // must not cause a repaint.
        board.LocalPosition += Vector3.One;
        board.LocalRotation = Maths.Euler(0f, 30f, 0f);
        stage.Frame();
        Assert.Equal(version, canvas.DrawList.Version);
    }

    [Fact]
    public void A_picture_that_grows_and_drifts_is_rasterized_in_a_few_sizes()
    {
        using var stage = new UiFixture();
        var picture = stage.Put("Picture", 100f, 100f, 301f, 203f, null, new Image { Sprite = Disc("Disc"), KeepsAspect = false });
        for (var frame = 0; frame < 60; frame++)
        {
            // The scale falls from 4 to 1.05 while the position drifts by fractions of a pixel. A
            // separate raster kept for each frame's size would pile up in the atlas, which the
            // limit checks after each frame.
            picture.Object.LocalScale = new Vector3(4f - frame * 0.05f);
            picture.AnchoredPosition += new Vector2(0.37f, 0.73f);
            stage.Frame();
            Assert.InRange(stage.Runtime.Ui.AtlasSizeInBytes, 1, 9_000_000);
        }
    }

    [Theory]
    [InlineData(1280f, 720f)]
    [InlineData(3840f, 2160f)]
    public void What_is_shown_stays_in_the_atlas_while_new_pictures_come_and_go(float width, float height)
    {
        using var stage = new UiFixture(width, height);
        stage.Put("Steady", 0f, 0f, 300f, 300f, null, new Image { Sprite = Disc("Steady") });
        var other = new SceneObject("Other");
        // The changing picture needs a canvas of its own, since a new sprite on the steady one
        // would raise the very version that is compared below.
        other.Add<Canvas>();
        stage.Runtime.Scenes.Add(other);
        var passing = new Image { Sprite = Disc("Passing") };
        stage.Put("Passing", 400f, 0f, 500f, 500f, other.Require<Canvas>(), passing);
        stage.Frame();
        var version = stage.Canvas.DrawList.Version;
        for (var picture = 0; picture < 200; picture++)
        {
            passing.Sprite = Disc($"Passing {picture}");
            stage.Frame();
        }

        Assert.Equal(version, stage.Canvas.DrawList.Version);
        // At 1280 x 720 the product is about 11 million, so the floor of 25.2 million applies; at
        // 3840 x 2160 the limit is about 99.5 million.
        Assert.InRange(stage.Runtime.Ui.AtlasSizeInBytes, 1, (long)MathF.Max(25.2e6f, width * height * 12f));
    }

    [Fact]
    public void A_large_picture_has_no_seams()
    {
        const int Size = 1200;
        using var stage = new UiFixture(1920f, Size);
        var sheet = new VectorSprite("Sheet", 100f, 100f).Fill("M10 50.31 H90 V99.7 H10 Z", Color.White with { A = 0.5f });
        stage.Put("Picture", 0f, 0f, Size, Size, null, new Image { Sprite = sheet });
        stage.Frame();
        var picture = Assert.Single(stage.Canvas.DrawList.Batches.ToArray(), static batch => batch.Texture.Width == Size).Texture;
        // One sprite unit is 12 pixels, so the shape runs from row 603.72 to 1196.4. Its edge rows
        // are covered by 0.28 and 0.4, which the fill's alpha of 0.5 turns into 0.14 and 0.2.
        float[] expected = [.. Enumerable.Repeat(0f, 603), 0.14f, .. Enumerable.Repeat(0.5f, 592), 0.2f, 0f, 0f, 0f];
        Assert.Equal(
            expected, Enumerable.Range(0, Size).Select(row => picture[Size / 2, row].A), static (a, b) => MathF.Abs(a - b) < 0.01f);
    }

    [Fact]
    public void A_picture_shows_nothing_of_what_lies_beside_it_in_the_atlas()
    {
        using var stage = new UiFixture();
        var picture = new Image { Sprite = Disc("First") };
        stage.Put("Picture", 100f, 100f, 20f, 20f, null, picture);
        stage.Frame();
        var page = stage.Canvas.DrawList.Batches[0].Texture;
        // Stands in for neighbours of solid white: whatever the second picture does not overwrite
        // around itself would show up in the samples below.
        page.Pixels.AsSpan().Fill(255);
        picture.Sprite = Disc("Second");
        stage.Frame();
        Assert.Same(page, stage.Canvas.DrawList.Batches[0].Texture);
        foreach (var vertex in stage.Canvas.DrawList.Vertices)
        {
            // Filtering reads the four pixels around a point.
            var (x, y) = (vertex.Uv.X * page.Width - 0.5f, vertex.Uv.Y * page.Height - 0.5f);
            Assert.Equal(0f, page[(int)MathF.Floor(x), (int)MathF.Floor(y)].A);
            Assert.Equal(0f, page[(int)MathF.Ceiling(x), (int)MathF.Ceiling(y)].A);
        }
    }

    /// <summary>
    /// Two half circles of radius 48 leave 2 units free on each side, so the picture's own border
    /// is transparent.
    /// </summary>
    private static VectorSprite Disc(string name) =>
        new VectorSprite(name, 100f, 100f).Fill("M50 2 A48 48 0 1 0 50 98 A48 48 0 1 0 50 2 Z");
}
