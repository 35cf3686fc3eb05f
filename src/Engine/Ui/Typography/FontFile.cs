using Skyline.Engine.Ui.Shapes;

namespace Skyline.Engine.Ui.Typography;

/// <summary>A TrueType font: character map, advance widths, kerning and outlines.</summary>
public sealed class FontFile
{
    private readonly Dictionary<int, int> _glyphs = [];
    private readonly FontData _widths;
    private readonly int _widthCount;
    private readonly KerningTable _kerning;
    private readonly GlyphTable _outlines;

    public FontFile(string name, ReadOnlyMemory<byte> bytes)
    {
        Name = name;
        Bytes = bytes;
        var tables = ReadTables(new FontData(bytes));
        FontData head = Table("head"), hhea = Table("hhea");
        UnitsPerEm = head.UShort(18);
        Ascent = hhea.Short(4);
        Descent = -hhea.Short(6);
        LineGap = hhea.Short(8);
        _widthCount = hhea.UShort(34);
        _widths = Table("hmtx");
        ReadCharacters(Table("cmap"));
        _kerning = new KerningTable(tables.GetValueOrDefault("GPOS"));
        _outlines = new GlyphTable(Table("glyf"), Table("loca"), hasLongOffsets: head.Short(50) != 0);

        FontData Table(string tag) =>
            tables.TryGetValue(tag, out var table) ? table : throw new InvalidDataException($"The font '{name}' has no table '{tag}'.");
    }

    public string Name { get; }

    public ReadOnlyMemory<byte> Bytes { get; }

    public int UnitsPerEm { get; }

    /// <summary>Height above the baseline.</summary>
    public int Ascent { get; }

    /// <summary>Depth below the baseline.</summary>
    public int Descent { get; }

    public int LineGap { get; }

    public bool Has(int character) => _glyphs.ContainsKey(character);

    /// <summary>The glyph of a character; glyph 0, an empty box, where the font lacks it.</summary>
    public int GlyphOf(int character) => _glyphs.GetValueOrDefault(character);

    public int WidthOf(int glyph) => _widths.UShort(Math.Min(glyph, _widthCount - 1) * 4);

    public int Kerning(int left, int right) => _kerning.Between(left, right);

    /// <summary>Draws the glyph's outline, in units of the font with y up.</summary>
    public void Draw(int glyph, IPathSink into) => _outlines.Draw(glyph, into);

    public override string ToString() => Name;

    private static Dictionary<string, FontData> ReadTables(FontData file)
    {
        var tables = new Dictionary<string, FontData>();
        var count = file.UShort(4);
        for (var i = 0; i < count; i++)
        {
            var entry = 12 + i * 16;
            tables[file.Tag(entry)] = file.Slice(file.Int(entry + 8), file.Int(entry + 12));
        }

        return tables;
    }

    private void ReadCharacters(FontData cmap)
    {
        var count = cmap.UShort(2);
        for (var i = 0; i < count; i++)
        {
            var table = cmap.From(cmap.Int(4 + i * 8 + 4));
            switch (table.UShort(0))
            {
                case 4:
                    ReadSegments(table);
                    break;
                case 12:
                    ReadGroups(table);
                    break;
            }
        }
    }

    private void ReadSegments(FontData table)
    {
        var doubled = table.UShort(6);
        int ends = 14, starts = 16 + doubled, deltas = starts + doubled, offsets = deltas + doubled;
        for (var i = 0; i < doubled; i += 2)
        {
            int start = table.UShort(starts + i), end = table.UShort(ends + i), offset = table.UShort(offsets + i);
            for (var character = start; character <= end && character != 0xFFFF; character++)
            {
                var glyph = offset == 0 ? character : table.UShort(offsets + i + offset + (character - start) * 2);
                if (offset == 0 || glyph != 0)
                {
                    _glyphs.TryAdd(character, (glyph + table.Short(deltas + i)) & 0xFFFF);
                }
            }
        }
    }

    private void ReadGroups(FontData table)
    {
        var count = table.Int(12);
        for (var i = 0; i < count; i++)
        {
            int at = 16 + i * 12, start = table.Int(at), end = table.Int(at + 4), glyph = table.Int(at + 8);
            for (var character = start; character <= end; character++)
            {
                _glyphs.TryAdd(character, glyph + character - start);
            }
        }
    }
}
