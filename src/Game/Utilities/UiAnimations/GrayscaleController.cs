/*
 * Switches a set of graphics and materials between grey and normal. Both public methods go through
 * SetGrayscale, which recolours the graphics from remembered colours and sets a shader property on
 * the materials.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Utilities.UiAnimations;

/// <summary>Turns graphics and materials grey and back, for locked or unavailable items.</summary>
public sealed class GrayscaleController : Component
{
    private const string GrayscaleProperty = "_Grayscale";

    private Color[]? _defaultColors;

    public IReadOnlyList<Graphic> GraphicElements { get; init; } = [];

    public IReadOnlyList<Material> Materials { get; init; } = [];

    /// <summary>The colour that dark graphics are blended toward.</summary>
    public Color GrayscaleColor { get; init; } = Color.White;

    public void EnableGrayscale() => SetGrayscale(true);

    public void DisableGrayscale() => SetGrayscale(false);

    private void SetGrayscale(bool isGray)
    {
        // Taken once, on the first call, before a colour is changed. Later calls reuse it, so
        // greying twice gives the same result, and colours set elsewhere in the meantime are
        // overwritten.
        _defaultColors ??= [.. GraphicElements.Select(static graphic => graphic.Color)];
        foreach (var (graphic, color) in GraphicElements.Zip(_defaultColors))
        {
            var gray = (color.R + color.G + color.B) / 3f;
            // The darker the average, the nearer to GrayscaleColor. With white, an average of 0.6
            // gives 1 + (0.6 - 1) * 0.6 = 0.76.
            graphic.Color = isGray ? Color.Lerp(GrayscaleColor, new Color(gray, gray, gray), Math.Clamp(gray, 0f, 1f)) : color;
        }

        foreach (var material in Materials.Where(static material => material.Values.TryGet(GrayscaleProperty, out _)))
        {
            material.Values.Set(GrayscaleProperty, isGray ? 1f : 0f);
        }
    }
}
