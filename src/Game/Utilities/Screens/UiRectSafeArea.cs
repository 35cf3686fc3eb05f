using System.Numerics;
using Skyline.Engine.Ui;

namespace Skyline.Utilities.Screens;

/// <summary>Fits its own element to the safe area along chosen axes.</summary>
public sealed class UiRectSafeArea : SafeAreaFitter
{
    /// <summary>1 where the element follows the safe area, 0 where it keeps the whole screen.</summary>
    public Vector2 SafeAreaAxis { get; init; } = Vector2.UnitX;

    protected override void Fit() => Anchor(Object.Require<Element>(), SafeAreaAxis);
}
