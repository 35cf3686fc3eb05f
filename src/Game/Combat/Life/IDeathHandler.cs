namespace Skyline.Combat.Life;

/// <summary>How a unit dies and comes back.</summary>
public interface IDeathHandler
{
    event Action? OnDead;

    event Action? OnRevive;

    void StopDeathRequest();

    /// <summary>Asks for the death of a dying unit, if wanted after the skill that killed it.</summary>
    void RequestDeath(bool waitForSkillComplete);

    void Revive();

    void Death();
}
