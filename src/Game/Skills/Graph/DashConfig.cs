/*
 * Holds the settings of a dash as plain data without logic; no member is required, and those that
 * are objects start as new instances rather than null.
 */
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;

namespace Skyline.Skills.Graph;

/// <summary>A dash or a pounce.</summary>
public sealed class DashConfig
{
    public bool PlayPrepare { get; init; }

    public AnimatorTriggerInfo PrepareAnimation { get; init; } = new();

    public AnimatorTriggerInfo JumpAnimation { get; init; } = new();

    public Curve JumpCurve { get; init; } = new();

    /// <summary>Kept from the target beside both radii.</summary>
    public float JumpToTargetOffset { get; init; }

    public Vector2 JumpToTargetOffsetVector { get; init; }

    /// <summary>
    /// On unless a config turns it off, whereas PlayPrepare is off until a config turns it on.
    /// </summary>
    public bool PlayDamageAnimation { get; init; } = true;

    public AnimatorTriggerInfo DamageAnimation { get; init; } = new();

    public DamageObject Damage { get; init; } = new();
}
