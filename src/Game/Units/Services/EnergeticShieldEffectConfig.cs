using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Units.Services;

/// <summary>How the energy shield looks, and whom it strikes back at.</summary>
public sealed class EnergeticShieldEffectConfig
{
    public required Material ShieldMaterial { get; init; }

    public float MinimalVisibility { get; init; } = 0.6f;

    /// <summary>For each charge beyond the first.</summary>
    public float StrengthVisibilityBonus { get; init; } = 0.2f;

    public Curve HighlightHitVisibilityMultiplier { get; init; } = Curve.Constant(1f);

    public float HighlightHitVisibilityMultiplierDuration { get; init; }

    public required Material ReflectiveHighlightMaterial { get; init; }

    public Curve ReflectiveHighlightHitVisibility { get; init; } = Curve.Constant(1f);

    public float ReflectiveHighlightHitVisibilityDuration { get; init; }
}
