namespace Skyline.Skills.Framework.Passive;

/// <summary>A unit's skill that works by itself.</summary>
public interface IPassiveSkill
{
    string Key { get; }

    string Family { get; }

    /// <summary>Seconds since it was switched on.</summary>
    float Lifetime { get; }

    /// <summary>None for a skill that never ends.</summary>
    float? TimeLeft { get; }

    bool IsActive { get; }

    bool IsEnabled { get; set; }

    void Activate();

    void Deactivate();

    void Tick(float step);

    void HandleEvent(UnitEvent eventType);
}
