using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Units.Services;

namespace Skyline.Content.Combat;

/// <summary>Materials and curves of the energy shield and its reflected hits.</summary>
internal static class ShieldEffects
{
    public static EnergeticShieldEffectConfig Create() => new()
    {
        ShieldMaterial = Shine("Shield", Color.Hex(0x63C8FF)),
        HighlightHitVisibilityMultiplier = Curve.Smooth((0f, 1f), (0.2f, 1.6f), (1f, 1f)),
        HighlightHitVisibilityMultiplierDuration = 0.35f,
        ReflectiveHighlightMaterial = Shine("Reflected hit", Color.Hex(0xFFD23A)),
        ReflectiveHighlightHitVisibility = Curve.Smooth((0f, 0f), (0.15f, 1f), (1f, 0f)),
        ReflectiveHighlightHitVisibilityDuration = 0.4f,
    };

    /// <summary>A rim glow over a body.</summary>
    public static Material Shine(string name, Color color) =>
        new Material(name, ShaderKind.Aura) { IsTransparent = true }.With("_Color", color);
}
