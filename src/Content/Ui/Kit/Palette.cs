using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Ui.Kit;

/// <summary>The UI colours: dark backgrounds, a paper tone for text, and a few bright accents.</summary>
public static class Palette
{
    public static readonly Color Ink = Color.Hex(0x0A0E24);
    public static readonly Color Night = Color.Hex(0x151B42);
    public static readonly Color Dusk = Color.Hex(0x28327A);
    public static readonly Color Steel = Color.Hex(0x4A58B4);
    public static readonly Color Mist = Color.Hex(0xB4BEEA);
    public static readonly Color Paper = Color.Hex(0xFFF8EA);

    public static readonly Color Slate = Color.Hex(0x3A4272);
    public static readonly Color SlateDeep = Color.Hex(0x2C3359);
    public static readonly Color Iris = Color.Hex(0x5B6BD6);
    public static readonly Color IrisDeep = Color.Hex(0x3743A0);

    public static readonly Color Sun = Color.Hex(0xFFD23A);
    public static readonly Color SunDeep = Color.Hex(0xFF9D1C);
    public static readonly Color Coral = Color.Hex(0xFF6A4D);
    public static readonly Color CoralDeep = Color.Hex(0xDB2B40);
    public static readonly Color Teal = Color.Hex(0x2BE0BF);
    public static readonly Color TealDeep = Color.Hex(0x0B9A9E);
    public static readonly Color Lime = Color.Hex(0xA6E83C);
    public static readonly Color LimeDeep = Color.Hex(0x4CAF2E);
    public static readonly Color Sky = Color.Hex(0x63C8FF);
    public static readonly Color Violet = Color.Hex(0xA27BFF);

    /// <summary>So dark that it also stands out to people who can't tell red from green.</summary>
    public static readonly Color Crimson = Color.Hex(0xC8101E);

    /// <summary>Whoever is to be guarded.</summary>
    public static readonly Color Rose = Color.Hex(0xFF6FC0);
}
