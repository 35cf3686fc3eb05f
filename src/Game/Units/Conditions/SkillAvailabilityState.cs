namespace Skyline.Units.Conditions;

/// <summary>Whether a skill has to be ready or not.</summary>
public enum SkillAvailabilityState
{
    Available,
    NotAvailable,
}
