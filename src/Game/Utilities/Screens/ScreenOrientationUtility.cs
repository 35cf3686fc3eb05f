using System.Numerics;
using Skyline.Engine.Core;

namespace Skyline.Utilities.Screens;

/// <summary>The shape of the game's window.</summary>
public static class ScreenOrientationUtility
{
    /// <summary>Whether it is higher than wide.</summary>
    public static bool IsVertical => GetMainGameViewSize() is var size && size.Y > size.X;

    /// <summary>In pixels.</summary>
    public static Vector2 GetMainGameViewSize() => Runtime.Current.Ui.ScreenSize;
}
