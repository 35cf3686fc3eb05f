namespace Skyline.Engine.Ui.Typography;

/// <summary>A font file with synthetic weight, slant and width.</summary>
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

    /// <summary>Synthetic emboldening, in ems.</summary>
    public float Boldness { get; init; }

    /// <summary>Synthetic italic skew.</summary>
    public float Slant { get; init; }

    /// <summary>Horizontal scale.</summary>
    public float Stretch { get; init; } = 1f;

    /// <summary>Letter spacing in ems.</summary>
    public float Tracking { get; init; }

    public float Ascent => (float)File.Ascent / File.UnitsPerEm;

    public float Descent => (float)File.Descent / File.UnitsPerEm;

    /// <summary>Line height in ems.</summary>
    public float LineHeight => Ascent + Descent + (float)File.LineGap / File.UnitsPerEm;

    /// <summary>The font that text between bold tags takes; this one, made heavier, unless content names another.</summary>
    public Font Bold
    {
        get => _bold ??= Variant("Bold", boldness: 0.022f, slant: 0f);
        init => _bold = value;
    }

    /// <summary>The font that text between italic tags takes.</summary>
    public Font Italic => _italic ??= Variant("Italic", boldness: 0f, slant: 0.2f);

    /// <summary>A glyph's advance width in ems.</summary>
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
