using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Utilities.Lighting;

/// <summary>Blends a material's properties; those missing from the previous palette are applied immediately.</summary>
public sealed class MaterialSwitcher(Material material, Func<Palette, MaterialPreset> presetOf) : VisualProvider
{
    protected override void Blend(Palette previous, Palette current, float t)
    {
        var (from, to) = (presetOf(previous), presetOf(current));
        foreach (var (field, color) in to.Colors)
        {
            material.Values.Set(field, Color.Lerp(ColorOf(from, field) ?? color, color, t));
        }

        foreach (var (field, value) in to.Floats)
        {
            material.Values.Set(field, Maths.Lerp(FloatOf(from, field) ?? value, value, t));
        }
    }

    private static Color? ColorOf(MaterialPreset preset, string field)
    {
        foreach (var entry in preset.Colors)
        {
            if (entry.ColorField == field)
            {
                return entry.Color;
            }
        }

        return null;
    }

    private static float? FloatOf(MaterialPreset preset, string field)
    {
        foreach (var entry in preset.Floats)
        {
            if (entry.FloatField == field)
            {
                return entry.Value;
            }
        }

        return null;
    }
}
