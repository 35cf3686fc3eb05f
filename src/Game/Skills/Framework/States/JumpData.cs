using Skyline.Combat.Damage;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;

namespace Skyline.Skills.Framework.States;

/// <summary>A leap that ends in an attack.</summary>
public sealed record JumpData
{
    public JumpData()
    {
    }

    /// <summary>A copy has triggers and a damage of its own, so that a skill can change them.</summary>
    private JumpData(JumpData source)
    {
        JumpPrepareTrigger = source.JumpPrepareTrigger with { };
        JumpTrigger = source.JumpTrigger with { };
        JumpDamageTrigger = source.JumpDamageTrigger with { };
        DamageAnimationTimeScale = source.DamageAnimationTimeScale;
        JumpAceleration = source.JumpAceleration;
        StrikeDamage = new DamageObject(source.StrikeDamage);
        JumpHeight = source.JumpHeight;
        JumpCurve = source.JumpCurve;
        JumpMaxHeightFunction = source.JumpMaxHeightFunction;
    }

    public AnimatorTriggerInfo JumpPrepareTrigger { get; init; } = new();

    public AnimatorTriggerInfo JumpTrigger { get; init; } = new();

    public AnimatorTriggerInfo JumpDamageTrigger { get; init; } = new();

    public float DamageAnimationTimeScale { get; init; } = 0.9f;

    /// <summary>From the progress of the jump to that of the way.</summary>
    public Curve JumpAceleration { get; init; } = new();

    public DamageObject StrikeDamage { get; init; } = new();

    /// <summary>Above the target.</summary>
    public float JumpHeight { get; init; }

    /// <summary>From the progress of the jump to its height.</summary>
    public Curve JumpCurve { get; init; } = new();

    /// <summary>From the distance to a factor of the height.</summary>
    public Curve JumpMaxHeightFunction { get; init; } = new();
}
