using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Enemies.Shared;

/// <summary>The colours that all enemies with firearms share.</summary>
internal static class Bandits
{
    public static readonly Color Bandana = Color.Hex(0xE02828);
    public static readonly Color Dark = Color.Hex(0x36343C);
}
