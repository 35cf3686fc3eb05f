using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Skills.Combat.Summons.Drones;

/// <summary>What the states of one drone share.</summary>
public sealed class FireflyDroneState
{
    public IUnit? Target { get; set; }

    /// <summary>Game time.</summary>
    public double LastShotTime { get; set; }

    public required SceneObject Gun { get; init; }

    public bool NeedToShootRocket { get; set; }

    public required SceneObject Body { get; init; }
}
