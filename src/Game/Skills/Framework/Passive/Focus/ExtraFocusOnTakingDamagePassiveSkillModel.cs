using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Effects;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Focus;

/// <summary>Settings of an <see cref="ExtraFocusOnTakingDamagePassiveSkill"/>.</summary>
public sealed class ExtraFocusOnTakingDamagePassiveSkillModel : PassiveSkillModel
{
    /// <summary>Points of damage per point of attack power.</summary>
    public int HpToFocusConvertFactor { get; init; } = 10;

    /// <summary>Played with each gain.</summary>
    public EffectPreset? Effect { get; init; }

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new ExtraFocusOnTakingDamagePassiveSkill(this, unit);
}
