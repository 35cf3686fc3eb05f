using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Text;

/// <summary>Wraps text in rich-text tags.</summary>
public static class StyledText
{
    public static string SetColor(string str, Color clr) => $"<color=#{ToByte(clr.R):X2}{ToByte(clr.G):X2}{ToByte(clr.B):X2}>{str}</color>";

    public static string SetSize(string str, int size) => $"<size={size}>{str}</size>";

    public static string Italic(string str) => $"<i>{str}</i>";

    public static string Bold(string str) => $"<b>{str}</b>";

    private static int ToByte(float channel) => (int)MathF.Round(Math.Clamp(channel, 0f, 1f) * 255f);
}
