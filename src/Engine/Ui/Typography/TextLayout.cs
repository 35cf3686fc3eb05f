/*
 * Turns text into placed glyphs in two stages. BreakLines resets all state, then reads tags and
 * characters into glyphs whose X counts from their line's start and whose Y is 0; Set may repeat
 * it at smaller widths to avoid a lone last word. PlaceLines then runs once, adding the alignment
 * and the baselines. Add, Break and EndLine share the fields of the current line, which BeginLine
 * clears, so values needed after a line ends must be saved before it.
 */
using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Ui.Typography;

/// <summary>
/// A text broken into lines of placed glyphs. Tags change the style: color=#RRGGBB, size=n or n%, i, b and link=id, each in angle
/// brackets and ended by its name after a slash. What is no such tag stands as text.
/// </summary>
public sealed class TextLayout
{
    private readonly record struct Line(int FirstGlyph, float Width, float Ascent, float Descent, float Height);

    private const int MostAttempts = 6;

    private readonly List<PlacedGlyph> _glyphs = [];
    private readonly List<Line> _lines = [];
    private readonly List<string> _links = [];
    /// <summary>
    /// The bottom font and size are the base style and are never popped. The color stack may be
    /// empty, which leaves a glyph's color null.
    /// </summary>
    private readonly Stack<Font> _fonts = new();
    private readonly Stack<float> _sizes = new();
    private readonly Stack<Color> _colors = new();

    private TextStyle _style;
    private float _opacity;
    private float _width;
    /// <summary>
    /// Counts from 1 into _links; 0 means no link.
    /// </summary>
    private int _link;
    private bool _endsInLoneWord;
    private bool _isWordSplit;

    private int _lineStart;
    private float _pen;
    /// <summary>
    /// The end of the last glyph that is no space, so that trailing spaces don't add to a line's
    /// width.
    /// </summary>
    private float _inkEnd;
    private int _lastGlyph;
    /// <summary>
    /// Index of the first glyph after the last place to break, or -1 if the line has none yet.
    /// </summary>
    private int _breakGlyph;
    private float _breakInkEnd;
    private bool _isWrappedLine;

    /// <summary>
    /// A view of the list's own storage: don't hold it across a call of Set, which refills the
    /// list.
    /// </summary>
    public ReadOnlySpan<PlacedGlyph> Glyphs => CollectionsMarshal.AsSpan(_glyphs);

    public IReadOnlyList<string> Links => _links;

    public int LineCount => _lines.Count;

    /// <summary>The width of the longest line and the height of all.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Lays out text in the given width; lines run downward from 0. No single word is left over in the last one.</summary>
    public void Set(ReadOnlySpan<char> text, in TextStyle style, float room)
    {
        BreakLines(text, style, room);
        var (count, width) = (_lines.Count, room);
        // In "aaa bbb ccc" with "ccc" alone below, a width just under that of "aaa bbb" moves
        // "bbb" down. Narrowing stops once it costs another line or splits a word. A lone word
        // implies a wrapped line, so a line before it exists.
        for (var attempt = 0; _endsInLoneWord && !_isWordSplit && _lines.Count == count && attempt < MostAttempts; attempt++)
        {
            // Just too narrow for the line before, so that its last word moves down.
            width = MathF.Min(width, _lines[^2].Width) - style.Size * 0.05f;
            BreakLines(text, style, width);
        }

        // Narrowing didn't help, so the full width is restored and the lone word accepted.
        if (width < room && (_endsInLoneWord || _isWordSplit || _lines.Count != count))
        {
            BreakLines(text, style, room);
        }

        // Aligns within the full room, even if the lines were broken at a smaller width.
        PlaceLines(room);
    }

    private void BreakLines(ReadOnlySpan<char> text, in TextStyle style, float width)
    {
        Reset(style, width);
        for (var at = 0; at < text.Length;)
        {
            // A refused tag leaves the position at its bracket, which is then added as text.
            if (style.IsRichText && text[at] == '<' && TryTag(text, ref at))
            {
                continue;
            }

            // Reads a surrogate pair as one character. Invalid input yields the replacement
            // character and still consumes a char, so the loop moves on.
            Rune.DecodeFromUtf16(text[at..], out var rune, out var length);
            at += length;
            var character = (style.IsUpperCase ? Rune.ToUpperInvariant(rune) : rune).Value;
            if (character == '\n')
            {
                EndLine(_glyphs.Count, _inkEnd);
            }
            else if (character != '\r')
            {
                Add(character);
            }
        }

        // Must be read before EndLine, which clears both fields.
        _endsInLoneWord = _isWrappedLine && _breakGlyph < 0;
        // Runs for empty text too, so there is at least one line.
        EndLine(_glyphs.Count, _inkEnd);
    }

    /// <summary>The link whose text lies at a point of the layout, if any.</summary>
    public string? LinkAt(Vector2 point)
    {
        foreach (var glyph in Glyphs)
        {
            var position = point - glyph.Pen;
            if (glyph.Link > 0 && position.X >= 0f && position.X <= glyph.Font.Advance(glyph.Glyph) * glyph.Size
                && position.Y <= glyph.Font.Ascent * glyph.Size && position.Y >= -glyph.Font.Descent * glyph.Size)
            {
                return _links[glyph.Link - 1];
            }
        }

        return null;
    }

    private void Reset(in TextStyle style, float width)
    {
        _glyphs.Clear();
        _lines.Clear();
        _links.Clear();
        _fonts.Clear();
        _sizes.Clear();
        _colors.Clear();
        _fonts.Push(style.Font);
        _sizes.Push(style.Size);
        _style = style;
        _width = width;
        _opacity = 1f;
        _link = 0;
        _isWordSplit = false;
        BeginLine(0);
    }

    private void BeginLine(int glyph)
    {
        _lineStart = glyph;
        _pen = _inkEnd = 0f;
        _lastGlyph = -1;
        _breakGlyph = -1;
        _isWrappedLine = false;
    }

    private void Add(int character)
    {
        var font = _fonts.Peek();
        var size = _sizes.Peek();
        var glyph = font.File.GlyphOf(character);
        if (_lastGlyph >= 0)
        {
            _pen += font.Kerning(_lastGlyph, glyph) * size;
        }

        var end = _pen + font.Advance(glyph) * size;
        var isSpace = character is ' ' or '\t';
        // Spaces never wrap but hang over the edge, and the tracking behind the last glyph needn't
        // fit: with width 100, end 101 and 2 of tracking, the glyph stays. A line takes at least
        // one glyph, however narrow it is.
        if (!isSpace && _style.IsWrapped && end - font.Tracking * size > _width && _glyphs.Count > _lineStart)
        {
            Break();
            // Break has moved the pen to the new line.
            end = _pen + font.Advance(glyph) * size;
        }

        Color? color = _colors.TryPeek(out var own) ? own : null;
        _glyphs.Add(new PlacedGlyph(font, glyph, size, new Vector2(_pen, 0f), color, _link) { Opacity = _opacity });
        _pen = end;
        _lastGlyph = glyph;
        if (!isSpace)
        {
            _inkEnd = end;
        }

        // The break comes after the character: a dash stays on its line and counts in its width, a
        // space doesn't count.
        if (isSpace || character is '-' or '\u2013' or '\u2014')
        {
            _breakGlyph = _glyphs.Count;
            _breakInkEnd = _inkEnd;
        }
    }

    /// <summary>Breaks at the last space, or here if the word is longer than the line.</summary>
    private void Break()
    {
        _isWordSplit |= _breakGlyph <= _lineStart;
        var (glyph, inkEnd, pen) = _breakGlyph > _lineStart ? (_breakGlyph, _breakInkEnd, _pen) : (_glyphs.Count, _inkEnd, _pen);
        // How far the glyphs after the break shift left. If the moved word starts at 30 and the
        // pen is at 50, the word goes to 0 and the pen to 20.
        var moved = glyph < _glyphs.Count ? _glyphs[glyph].Pen.X : pen;
        var last = _lastGlyph;
        EndLine(glyph, inkEnd);
        for (var i = glyph; i < _glyphs.Count; i++)
        {
            _glyphs[i] = _glyphs[i] with { Pen = _glyphs[i].Pen - new Vector2(moved, 0f) };
        }

        _isWrappedLine = true;
        _pen = _inkEnd = pen - moved;
        // If no glyph moved down, the next one starts the line and must not be kerned against the
        // line before.
        _lastGlyph = glyph < _glyphs.Count ? last : -1;
    }

    /// <summary>
    /// Closes the line before glyph index end and starts the next one there. Its measures are the
    /// largest among its glyphs, so mixed sizes share a baseline.
    /// </summary>
    private void EndLine(int end, float width)
    {
        float ascent = 0f, descent = 0f, height = 0f;
        for (var i = _lineStart; i < end; i++)
        {
            Include(_glyphs[i].Font, _glyphs[i].Size);
        }

        // An empty line takes its height from the current font and size.
        if (end == _lineStart)
        {
            Include(_fonts.Peek(), _sizes.Peek());
        }

        _lines.Add(new Line(_lineStart, width, ascent, descent, height));
        BeginLine(end);

        void Include(Font font, float size)
        {
            ascent = MathF.Max(ascent, font.Ascent * size);
            descent = MathF.Max(descent, font.Descent * size);
            height = MathF.Max(height, font.LineHeight * size);
        }
    }

    private void PlaceLines(float room)
    {
        var spacing = _style.LineSpacing == 0f ? 1f : _style.LineSpacing;
        float widest = 0f, top = 0f, bottom = 0f;
        for (var i = 0; i < _lines.Count; i++)
        {
            var line = _lines[i];
            widest = MathF.Max(widest, line.Width);
            // Ends up as the bottom of the last line, without its spacing. Two lines with ascent
            // 16, descent 4 and height 24 give 24 + 20 = 44.
            bottom = top - line.Ascent - line.Descent;
            // Unlimited room has no middle or right edge to align to.
            var indent = float.IsFinite(room) ? (room - line.Width) * _style.Alignment : 0f;
            var end = i + 1 < _lines.Count ? _lines[i + 1].FirstGlyph : _glyphs.Count;
            for (var n = line.FirstGlyph; n < end; n++)
            {
                // Adds to X, so it may run only once after each BreakLines.
                _glyphs[n] = _glyphs[n] with { Pen = new Vector2(_glyphs[n].Pen.X + indent, top - line.Ascent) };
            }

            top -= line.Height * spacing;
        }

        Size = new Vector2(widest, -bottom);
    }

    private bool TryTag(ReadOnlySpan<char> text, ref int at)
    {
        // Without a closing bracket IndexOf gives -1, which puts end before at.
        var end = at + text[at..].IndexOf('>');
        if (end < at || !Apply(text[(at + 1)..end]))
        {
            return false;
        }

        at = end + 1;
        return true;
    }

    /// <summary>
    /// Applies a tag to the current style. A known name with an unusable value falls through to
    /// false, and so shows as text.
    /// </summary>
    private bool Apply(ReadOnlySpan<char> tag)
    {
        var equals = tag.IndexOf('=');
        var name = equals < 0 ? tag : tag[..equals];
        var value = equals < 0 ? default : tag[(equals + 1)..].Trim('"');
        switch (name)
        {
            case "b":
                _fonts.Push(_fonts.Peek().Bold);
                return true;
            case "i":
                _fonts.Push(_fonts.Peek().Italic);
                return true;
            // Both share one stack, so either closes the font opened last.
            case "/b" or "/i":
                return TryPop(_fonts, 1);
            case "size" when float.TryParse(value.TrimEnd('%'), CultureInfo.InvariantCulture, out var size) && size > 0f:
                // Percentages refer to the base style, not to an enclosing size tag: 150% of 20 is
                // 30. The parsed number guarantees that value isn't empty.
                _sizes.Push(value[^1] == '%' ? _style.Size * size / 100f : size);
                return true;
            case "/size":
                return TryPop(_sizes, 1);
            case "color" when TryColor(value, out var color):
                _colors.Push(color);
                return true;
            case "/color":
                return TryPop(_colors, 0);
            // Opacity has no stack or closing tag; it holds until the next alpha tag or the end of
            // the text.
            case "alpha" when value is ['#', _, _] && byte.TryParse(value[1..], NumberStyles.HexNumber, null, out var alpha):
                _opacity = alpha / 255f;
                return true;
            case "link" when !value.IsEmpty:
                // Each opening tag adds an entry, even for an id used before.
                _links.Add(value.ToString());
                _link = _links.Count;
                return true;
            case "/link":
                _link = 0;
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// Returns true even if there is nothing to pop, so a stray closing tag is swallowed rather
    /// than shown.
    /// </summary>
    private static bool TryPop<T>(Stack<T> stack, int kept)
    {
        if (stack.Count > kept)
        {
            stack.Pop();
        }

        return true;
    }

    private static bool TryColor(ReadOnlySpan<char> value, out Color color)
    {
        color = default;
        if (value.Length is not (7 or 9) || value[0] != '#'
            || !uint.TryParse(value[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var number))
        {
            return false;
        }

        // With nine characters the last two are the opacity: #FF000080 splits into FF0000 and 128
        // / 255.
        color = value.Length == 7 ? Color.Hex(number) : Color.Hex(number >> 8, (number & 255) / 255f);
        return true;
    }
}
