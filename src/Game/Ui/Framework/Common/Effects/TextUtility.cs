/*
 * Builds a six-digit hex colour tag; alpha is dropped, and a channel of 0.5 becomes 80.
 */
using Skyline.Engine.Core.Numerics;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>Wraps text in rich-text tags.</summary>
public static class TextUtility
{
    public static string SetColor(string str, Color clr) => $"<color=#{Byte(clr.R):X2}{Byte(clr.G):X2}{Byte(clr.B):X2}>{str}</color>";

    private static int Byte(float channel) => (int)MathF.Round(Math.Clamp(channel, 0f, 1f) * 255f);
}
