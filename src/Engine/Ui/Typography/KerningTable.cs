/*
 * Finds how much the advance changes between two glyphs, using the pair lookups that the font's
 * kern features name. The constructor walks from features to lookups to subtables once and keeps
 * the pair subtables in order; Between searches them on demand and remembers the answers. Offsets
 * in these tables count from the table that holds them, so each step down makes a new base with
 * From.
 */
namespace Skyline.Engine.Ui.Typography;

/// <summary>Pair kerning from the font's GPOS table.</summary>
internal sealed class KerningTable
{
    private const int PairLookup = 2;
    private const int ExtensionLookup = 9;

    private readonly List<FontData> _pairs = [];
    private readonly Dictionary<(int, int), int> _known = [];

    public KerningTable(FontData positioning)
    {
        // Without a table _pairs stays empty, and Between answers 0 for any pair.
        if (positioning.IsEmpty)
        {
            return;
        }

        FontData features = positioning.From(positioning.UShort(6)), lookups = positioning.From(positioning.UShort(8));
        // Several kern features may name the same lookup; the set reads it once. Ascending order
        // matters, because Find stops at the first subtable that answers.
        var wanted = new SortedSet<int>();
        for (var i = 0; i < features.UShort(0); i++)
        {
            // A feature record takes 6 bytes, a 4-byte tag and a 2-byte offset, after the 2-byte
            // count.
            if (features.Tag(2 + i * 6) == "kern")
            {
                var feature = features.From(features.UShort(2 + i * 6 + 4));
                for (var n = 0; n < feature.UShort(2); n++)
                {
                    wanted.Add(feature.UShort(4 + n * 2));
                }
            }
        }

        foreach (var lookup in wanted)
        {
            ReadLookup(lookups.From(lookups.UShort(2 + lookup * 2)));
        }
    }

    public int Between(int left, int right)
    {
        if (!_known.TryGetValue((left, right), out var change))
        {
            change = Find(left, right);
            _known[(left, right)] = change;
        }

        return change;
    }

    private void ReadLookup(FontData lookup)
    {
        for (var i = 0; i < lookup.UShort(4); i++)
        {
            var type = lookup.UShort(0);
            var table = lookup.From(lookup.UShort(6 + i * 2));
            // An extension subtable only wraps another one: it holds the real type and a 32-bit
            // offset counted from itself. As type is overwritten here, it is read anew for each
            // subtable.
            if (type == ExtensionLookup)
            {
                type = table.UShort(2);
                table = table.From(table.Int(4));
            }

            if (type == PairLookup)
            {
                _pairs.Add(table);
            }
        }
    }

    private int Find(int left, int right)
    {
        foreach (var table in _pairs)
        {
            // A subtable answers only if it covers the left glyph. A missing pair in a pair set
            // gives null and the search goes on, while a class table gives a number, even 0, and
            // ends it.
            var covered = CoverageOf(table.From(table.UShort(2)), left);
            if (covered >= 0 && (table.UShort(0) == 1 ? InSet(table, covered, right) : InClasses(table, left, right)) is { } change)
            {
                return change;
            }
        }

        return 0;
    }

    private static int? InSet(FontData table, int covered, int right)
    {
        // A record is the right glyph's 2-byte number and two value records. Formats 4 and 0 make
        // it 2 + 2 + 0 = 4 bytes.
        int firstSize = ValueSize(table.UShort(4)), size = 2 + firstSize + ValueSize(table.UShort(6));
        var set = table.From(table.UShort(10 + covered * 2));
        for (var i = 0; i < set.UShort(0); i++)
        {
            if (set.UShort(2 + i * size) == right)
            {
                return AdvanceChange(set.From(2 + i * size + 2), table.UShort(4));
            }
        }

        return null;
    }

    private static int? InClasses(FontData table, int left, int right)
    {
        int size = ValueSize(table.UShort(4)) + ValueSize(table.UShort(6)), rights = table.UShort(14);
        int leftClass = ClassOf(table.From(table.UShort(8)), left), rightClass = ClassOf(table.From(table.UShort(10)), right);
        // The values form a matrix with a row for each left class, starting at byte 16. With 3
        // right classes and 2-byte records, classes 1 and 2 lead to 16 + (1 * 3 + 2) * 2 = 26.
        return AdvanceChange(table.From(16 + (leftClass * rights + rightClass) * size), table.UShort(4));
    }

    /// <summary>A value record holds only the fields its format names; the third is the change of the advance width.</summary>
    private static int AdvanceChange(FontData value, int format) => (format & 4) == 0 ? 0 : value.Short(ValueSize(format & 3));

    /// <summary>
    /// Each set bit stands for one 2-byte field, so format 5 takes 4 bytes. Masked with 3, it gives
    /// the bytes that precede the advance.
    /// </summary>
    private static int ValueSize(int format) => int.PopCount(format) * 2;

    /// <summary>
    /// Returns the glyph's index in the coverage, or -1. Format 1 lists glyphs; otherwise ranges
    /// hold first, last and the first one's index: range 10 to 20 with index 5 gives glyph 12 the
    /// index 7.
    /// </summary>
    private static int CoverageOf(FontData table, int glyph)
    {
        var count = table.UShort(2);
        for (var i = 0; i < count; i++)
        {
            if (table.UShort(0) == 1)
            {
                if (table.UShort(4 + i * 2) == glyph)
                {
                    return i;
                }
            }
            else if (glyph >= table.UShort(4 + i * 6) && glyph <= table.UShort(6 + i * 6))
            {
                return table.UShort(8 + i * 6) + glyph - table.UShort(4 + i * 6);
            }
        }

        return -1;
    }

    /// <summary>
    /// A glyph that the table doesn't list has class 0, which is a valid row or column of the
    /// matrix.
    /// </summary>
    private static int ClassOf(FontData table, int glyph)
    {
        if (table.UShort(0) == 1)
        {
            var index = glyph - table.UShort(2);
            return index >= 0 && index < table.UShort(4) ? table.UShort(6 + index * 2) : 0;
        }

        for (var i = 0; i < table.UShort(2); i++)
        {
            if (glyph >= table.UShort(4 + i * 6) && glyph <= table.UShort(6 + i * 6))
            {
                return table.UShort(8 + i * 6);
            }
        }

        return 0;
    }
}
