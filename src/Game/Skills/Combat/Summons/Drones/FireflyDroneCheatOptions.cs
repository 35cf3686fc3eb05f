using Skyline.Configuration;
using Skyline.Engine.Debugging;

namespace Skyline.Skills.Combat.Summons.Drones;

/// <inheritdoc cref="IFireflyDroneCheatOptions"/>
[DebugCategory("Firefly Drone")]
public sealed class FireflyDroneCheatOptions : IFireflyDroneCheatOptions, ICheatOptions
{
    [DebugOption]
    public bool ShowAttackSphere { get; set; }
}
