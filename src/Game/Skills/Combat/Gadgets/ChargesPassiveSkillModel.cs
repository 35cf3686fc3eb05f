using Skyline.Skills.Framework.Passive;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>The model of a passive skill with charges.</summary>
public abstract class ChargesPassiveSkillModel : PassiveSkillModel
{
    public int MaxCharges { get; init; } = 1;

    /// <summary>Seconds without a spent charge until all are back.</summary>
    public float ChargeCooldown { get; init; }
}
