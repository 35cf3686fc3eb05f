using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Enemies.Shared;

/// <summary>The colours of the gang that holds Chinatown.</summary>
internal static class CanalCrew
{
    public static readonly Color Violet = Color.Hex(0x7238A8);
    public static readonly Color Lilac = Color.Hex(0xD6BCF0);
    public static readonly Color Black = Color.Hex(0x2E2838);
}
