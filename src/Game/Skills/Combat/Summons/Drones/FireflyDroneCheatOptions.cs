namespace Skyline.Skills.Combat.Summons.Drones;

/// <inheritdoc cref="IFireflyDroneCheatOptions"/>
public sealed class FireflyDroneCheatOptions : IFireflyDroneCheatOptions
{
    public bool ShowAttackSphere { get; set; }
}
