using System.Numerics;
using Skyline.Engine.Ui;

namespace Skyline.Utilities.Screens;

/// <summary>Fits one element of its canvas to the safe area, on all four sides.</summary>
public sealed class CanvasSafeArea : SafeAreaFitter
{
    public Element? SafeAreaTransform { get; init; }

    protected override void Fit()
    {
        if (SafeAreaTransform is { } element)
        {
            Anchor(element, Vector2.One);
        }
    }
}
