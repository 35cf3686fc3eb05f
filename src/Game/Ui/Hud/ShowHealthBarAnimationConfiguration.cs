using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Ui.Hud;

/// <summary>A health bar's show animation. Curves and gradients run over its normalized duration.</summary>
public sealed record ShowHealthBarAnimationConfiguration
{
    public float AnimationDuration { get; init; }

    /// <summary>Tints the health's fill.</summary>
    public required Gradient Color { get; init; }

    public required Curve FillHealthPattern { get; init; }

    /// <summary>Added to the bar's scale at full weight.</summary>
    public Vector3 PanelScale { get; init; }

    public required Curve ScalePattern { get; init; }

    /// <summary>Added to the separator's scale at full weight.</summary>
    public Vector3 SeparatorScale { get; init; }

    public required Curve SeparatorScalePattern { get; init; }
}
