namespace Skyline.Skills.Framework.Passive;

/// <summary>A passive skill whose charges refill over time.</summary>
public interface IChargesPassiveSkill : IHasChargesSkill
{
    /// <summary>Seconds that the next charge has been refilling.</summary>
    float GetCurrentCooldown();
}
