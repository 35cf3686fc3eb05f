using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Ui.Hud;

/// <summary>The appearance of one kind of health bar. All times are seconds.</summary>
public sealed record HealthBarConfiguration
{
    /// <summary>Maps the health fraction to the displayed fill.</summary>
    public required Curve HealthPattern { get; init; }

    public bool PlayInitializeAnimation { get; init; }

    public required ShowHealthBarAnimationConfiguration InitializeAnimation { get; init; }

    /// <summary>At rest, where no entry of <see cref="LowHealthAlpha"/> applies.</summary>
    public float DefaultAlpha { get; init; }

    public float TakeHitAlpha { get; init; } = 1f;

    /// <summary>The fade from a hit back to rest.</summary>
    public float ResetAlphaDuration { get; init; }

    /// <summary>The slide of the health's fill to its new value.</summary>
    public float ImpactMainDuration { get; init; }

    /// <summary>The pause before the trailing fill follows.</summary>
    public float ImpactDelay { get; init; }

    /// <summary>The slide of the trailing fill.</summary>
    public float ImpactShowDuration { get; init; }

    /// <summary>Added to the separator's scale at the peak of a hit.</summary>
    public Vector3 SeparatorScale { get; init; }

    public required Curve SeparatorScalePattern { get; init; }

    /// <summary>Its two ends colour the health's fill.</summary>
    public required Gradient HealthColor { get; init; }

    /// <summary>Its two ends colour the trailing fill.</summary>
    public required Gradient HealthImpactColor { get; init; }

    /// <summary>From a threshold of health to the alpha at rest.</summary>
    public OrderedDictionary<float, float> LowHealthAlpha { get; init; } = [];

    public required LowHealthAnimationConfiguration LowHealthAnimation { get; init; }

    /// <summary>Canvas units by which a bar over a head is raised.</summary>
    public float Lift { get; init; }

    /// <summary>Metres from the player at which a bar over a head is gone.</summary>
    public float DistanceToHide { get; init; }
}
