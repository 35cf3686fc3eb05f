/*
 * Names fixed colours from lightest to darkest and gathers them in one read-only list, so that a
 * design can ask for a tone by name or pick one by index.
 */
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>The six skin tones, spread evenly over heroes, enemies, bosses and pedestrians.</summary>
internal static class SkinTones
{
    public static readonly Color Pale = Color.Hex(0xF8CDB4);
    public static readonly Color Light = Color.Hex(0xF0BE94);
    public static readonly Color Tan = Color.Hex(0xDBA070);
    public static readonly Color Bronze = Color.Hex(0xC08454);
    public static readonly Color Brown = Color.Hex(0x9E663F);
    public static readonly Color Dark = Color.Hex(0x7C4E33);

    /// <summary>
    /// Must stay below the fields: static initialisers run in textual order.
    /// </summary>
    public static IReadOnlyList<Color> All { get; } = [Pale, Light, Tan, Bronze, Brown, Dark];
}
