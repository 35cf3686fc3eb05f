namespace Skyline.Skills.Framework.Passive;

/// <summary>A passive skill.</summary>
public interface IPassiveSkill
{
    string Key { get; }

    string Family { get; }

    /// <summary>Seconds since it was enabled.</summary>
    float Lifetime { get; }

    /// <summary>Null for a skill that never ends. Reading it ends a skill whose time is over.</summary>
    float? TimeLeft { get; }

    bool IsActive { get; }

    bool IsEnabled { get; set; }

    void Activate();

    void Deactivate();

    void Tick(float step);

    void HandleEvent(UnitEvent eventType);
}
