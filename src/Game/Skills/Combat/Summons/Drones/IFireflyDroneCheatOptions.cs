namespace Skyline.Skills.Combat.Summons.Drones;

/// <summary>The drones' debug options.</summary>
public interface IFireflyDroneCheatOptions
{
    bool ShowAttackSphere { get; set; }
}
