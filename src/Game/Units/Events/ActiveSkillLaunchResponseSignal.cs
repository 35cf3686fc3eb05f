using Skyline.Skills.Framework;

namespace Skyline.Units.Events;

/// <summary>The state of a skill family, for the skill buttons.</summary>
public readonly record struct ActiveSkillLaunchResponseSignal(
    string SkillFamily,
    Func<float> CurrentChargesProvider,
    int MaxCharges,
    float ChargeCooldown,
    bool TreatChargesAsCooldown,
    SkillResponseType Response);
