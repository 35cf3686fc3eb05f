using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>Settings of an <see cref="EnergyShieldEffectPassiveSkill"/>.</summary>
public sealed class EnergyShieldEffectPassiveSkillModel : PassiveSkillModel
{
    /// <summary>In seconds.</summary>
    public float AppearDuration { get; init; }

    /// <summary>The glow's visibility over the fade-in, from 0 to 1.</summary>
    public required Curve AppearIntensity { get; init; }

    public Color Color { get; init; }

    public required Material Material { get; init; }

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new EnergyShieldEffectPassiveSkill(this, unit);
}
