namespace Skyline.Combat.Life;

/// <summary>How a unit dies and comes back.</summary>
public interface IDeathHandler
{
    event Action? OnDead;

    event Action? OnRevive;

    void StopDeathRequest();

    /// <summary>Requests a dying unit's death, optionally after the killing skill ends.</summary>
    void RequestDeath(bool waitForSkillComplete);

    void Revive();

    void Death();
}
