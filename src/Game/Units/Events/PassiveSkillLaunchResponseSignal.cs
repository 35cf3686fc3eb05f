using Skyline.Skills.Framework;

namespace Skyline.Units.Events;

/// <summary>A passive skill took a charge.</summary>
public readonly record struct PassiveSkillLaunchResponseSignal(
    string SkillFamily,
    Func<float> CurrentChargesProvider,
    Func<float> CurrentCooldownProvider,
    float ChargeCooldown,
    SkillResponseType Response);
