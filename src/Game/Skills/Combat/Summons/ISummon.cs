namespace Skyline.Skills.Combat.Summons;

/// <summary>An allied object that a gadget has put into the world.</summary>
public interface ISummon
{
    /// <summary>Whether the manager should remove it now.</summary>
    bool IsNeedDestroy { get; }

    void Tick(float deltaTime);

    void Destroy();
}
