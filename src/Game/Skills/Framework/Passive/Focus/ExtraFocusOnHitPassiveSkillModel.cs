using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Presentation.Effects;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Framework.Passive.Focus;

/// <summary>Settings of an <see cref="ExtraFocusOnHitPassiveSkill"/>.</summary>
public sealed class ExtraFocusOnHitPassiveSkillModel : PassiveSkillModel
{
    /// <summary>Scales the attack power gained.</summary>
    public float FocusScaler { get; init; } = 0.25f;

    /// <summary>Points of damage per point of attack power.</summary>
    public int HpToFocusConvertFactor { get; init; } = 10;

    /// <summary>Played with each gain.</summary>
    public EffectPreset? Effect { get; init; }

    /// <summary>Hits with any of these give nothing.</summary>
    public List<DamageAttribute> DisallowedDamageAttributes { get; init; } = [];

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) =>
        new ExtraFocusOnHitPassiveSkill(this, unit, container.Resolve<SignalBus>());
}
