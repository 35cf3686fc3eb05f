using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>Settings of a <see cref="ShieldPassiveSkill"/>.</summary>
public sealed class ShieldModel : PassiveSkillModel
{
    /// <summary>The glow.</summary>
    public required Material Material { get; init; }

    /// <summary>The damage that one shield absorbs.</summary>
    public float ShieldHealth { get; init; }

    /// <summary>Seconds until a used-up shield is refilled.</summary>
    public float TimerDuration { get; init; }

    /// <summary>The glow's visibility by the remaining shield, divided by <see cref="EffectVisibilityDenominator"/>.</summary>
    public required Curve EffectVisibilityCurve { get; init; }

    public required float EffectVisibilityDenominator { get; init; }

    /// <summary>A copy that counts as a different skill, so that the shields of several givers add up.</summary>
    public ShieldModel CopyWithUniqueKey() => new()
    {
        Key = Guid.NewGuid().ToString(),
        SkillFamily = SkillFamily,
        Duration = Duration,
        Material = Material,
        ShieldHealth = ShieldHealth,
        TimerDuration = TimerDuration,
        EffectVisibilityCurve = EffectVisibilityCurve,
        EffectVisibilityDenominator = EffectVisibilityDenominator,
    };

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new ShieldPassiveSkill(this, unit);
}
