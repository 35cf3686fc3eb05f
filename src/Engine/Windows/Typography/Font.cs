namespace Skyline.Engine.Windows.Typography;

/// <summary>A way to write: a font file, and how its letters are made heavier, slanted or narrowed.</summary>
public sealed class Font
{
    private Font? _bold;
    private Font? _italic;

    public Font(string name, FontFile file)
    {
        Name = name;
        File = file;
    }

    public string Name { get; }

    public FontFile File { get; }

    /// <summary>How far each edge is moved outward, in parts of the size; makes a weight that the file lacks.</summary>
    public float Boldness { get; init; }

    /// <summary>How far the top of a letter leans over, in parts of its height.</summary>
    public float Slant { get; init; }

    /// <summary>The width of the letters, 1 as in the file.</summary>
    public float Stretch { get; init; } = 1f;

    /// <summary>Space added between letters, in parts of the size.</summary>
    public float Tracking { get; init; }

    public float Ascent => (float)File.Ascent / File.UnitsPerEm;

    public float Descent => (float)File.Descent / File.UnitsPerEm;

    /// <summary>The distance of two lines, in parts of the size.</summary>
    public float LineHeight => Ascent + Descent + (float)File.LineGap / File.UnitsPerEm;

    /// <summary>The font that text between bold tags takes; this one, made heavier, unless content names another.</summary>
    public Font Bold
    {
        get => _bold ??= Variant("Bold", boldness: 0.022f, slant: 0f);
        init => _bold = value;
    }

    /// <summary>The font that text between italic tags takes.</summary>
    public Font Italic => _italic ??= Variant("Italic", boldness: 0f, slant: 0.2f);

    /// <summary>How far the pen moves on after a glyph, in parts of the size.</summary>
    public float Advance(int glyph) => ((float)File.WidthOf(glyph) / File.UnitsPerEm + Boldness) * Stretch + Tracking;

    public float Kerning(int left, int right) => (float)File.Kerning(left, right) / File.UnitsPerEm * Stretch;

    public override string ToString() => Name;

    private Font Variant(string style, float boldness, float slant) => new($"{Name} {style}", File)
    {
        Boldness = Boldness + boldness,
        Slant = Slant + slant,
        Stretch = Stretch,
        Tracking = Tracking,
    };
}
