/*
 * Checks how TextLayout turns a string into glyphs: font coverage and measures, line breaking,
 * alignment and inline tags. The tests go through Set, which lays text out at size 20 with tags
 * and wrapping on. Widths are mostly compared with those of other layouts, so few numbers depend
 * on the font.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Engine.Tests.Ui;

public class TextLayoutTests
{
    /// <summary>
    /// With the default infinite room, lines end only at line feeds. Alignment runs from 0 for the
    /// left to 1 for the right.
    /// </summary>
    private static TextLayout Set(string text, float room = float.PositiveInfinity, float alignment = 0f)
    {
        var layout = new TextLayout();
        layout.Set(text, new TextStyle(Fonts.Regular, 20f) { IsRichText = true, IsWrapped = true, Alignment = alignment }, room);
        return layout;
    }

    [Fact]
    public void The_fonts_have_all_letters_of_both_languages_and_known_measures()
    {
        foreach (var font in new[] { Fonts.Regular, Fonts.Medium, Fonts.SemiBold, Fonts.Bold, Fonts.Black })
        {
            Assert.All("AZazАЯаяЁё0189.,!?—…«»№ ", c => Assert.True(font.File.Has(c), $"{font} lacks {c}"));
        }

        // Inter is 2048 units high; its "H" is 1536 wide at the regular weight, and "AV" moves together.
        Assert.InRange(Fonts.Regular.Advance(Fonts.Regular.File.GlyphOf('H')), 0.7f, 0.78f);
        Assert.True(Set("AV").Size.X < Set("A").Size.X + Set("V").Size.X - 0.5f);
        Assert.True(Set("Боевой").Size.X > Set("Бой").Size.X);
    }

    [Fact]
    public void Lines_break_at_spaces_and_inside_long_words()
    {
        var words = Set("one two three", Set("one two").Size.X + 1f);
        Assert.Equal(2, words.LineCount);
        Assert.Equal(Set("one two").Size.X, words.Size.X, 0.01f);
        // Spaces have glyphs too, so index 8 is the "t" of "three", which starts the second line.
        Assert.Equal(0f, words.Glyphs[8].Pen.X);

        // Another word comes down with one that would be left over.
        var pairs = Set("one two three four", Set("one two three").Size.X + 1f);
        Assert.Equal((2, 0f), (pairs.LineCount, pairs.Glyphs[8].Pen.X));

        var word = Set("Unbreakable", 40f);
        Assert.True(word.LineCount > 2);
        Assert.True(word.Size.X <= 40f);
        Assert.Equal(3, Set("a\n\nb").LineCount);
        var last = Set("end", 100f, alignment: 1f).Glyphs[2];
        // Advance is a fraction of the font size, so it is multiplied by Size before it is added
        // to the pen.
        Assert.Equal(100f, last.Pen.X + last.Font.Advance(last.Glyph) * last.Size, 0.1f);
    }

    [Fact]
    public void Tags_change_the_style_and_anything_else_in_brackets_is_text()
    {
        var text = Set("a<color=#FF0000>b<size=40>c</size></color><b>d</b><i>e</i><link=\"x y\">f</link>");
        Assert.Equal(6, text.Glyphs.Length);
        Assert.Null(text.Glyphs[0].Color);
        Assert.Equal(new Color(1f, 0f, 0f), text.Glyphs[1].Color);
        Assert.Equal(40f, text.Glyphs[2].Size);
        Assert.Equal(text.Glyphs[0].Size / 2f, Set("<size=50%>a").Glyphs[0].Size);
        Assert.Equal(Fonts.Bold, text.Glyphs[3].Font);
        Assert.True(text.Glyphs[4].Font.Slant > 0f);
        // An alpha tag has no closing form here and holds until the next one.
        Assert.Equal([1f, 0f, 1f], Set("a<alpha=#00>b<alpha=#FF>c").Glyphs.ToArray().Select(static glyph => glyph.Opacity));
        Assert.Equal("x y", text.LinkAt(text.Glyphs[5].Pen + new System.Numerics.Vector2(2f, 2f)));

        // As many glyphs as characters means that nothing was taken for a tag, not even a known
        // name with an unreadable value.
        foreach (var plain in new[] { "<3", "a < b > c", "<color=red>", "<size=x>", "</", "<>" })
        {
            Assert.Equal(plain.Length, Set(plain).Glyphs.Length);
        }

        // Closing tags without an opening one are swallowed, which leaves the "!".
        Assert.Equal(1, Set("</b></size></color>!").Glyphs.Length);
    }
}
