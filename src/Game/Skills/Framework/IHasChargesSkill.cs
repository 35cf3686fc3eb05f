namespace Skyline.Skills.Framework;

/// <summary>A skill with charges, as its button shows it.</summary>
public interface IHasChargesSkill
{
    string Family { get; }

    bool IsEnabled { get; set; }

    bool TreatChargesAsCooldown { get; }

    float ChargeCooldown { get; }

    int MaxCharges { get; }

    float GetCurrentCharges();
}
