namespace Skyline.Skills.Framework.Passive;

/// <summary>What passive skills are told of.</summary>
public enum UnitEvent
{
    TakeHit,
    HealthChanged,
}
