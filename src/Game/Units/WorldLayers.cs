using Skyline.Engine.Physics;

namespace Skyline.Units;

/// <summary>Layers and tags of the city's objects, used by movement, combat and traffic.</summary>
public static class WorldLayers
{
    public const string Default = "Default";
    public const string Environment = "Environment";

    /// <summary>Small things that a hero in the air passes through.</summary>
    public const string EnvironmentDecor = "EnvironmentDecor";

    /// <summary>Invisible walls.</summary>
    public const string AreaCollider = "AreaCollider";

    public const string Stage = "stage";
    public const string Player = "Player";
    public const string Enemy = "Enemy";
    public const string EnemyTrigger = "EnemyTrigger";
    public const string Weapon = "WeaponBody";
    public const string SkillUsing = "SkillUsing";
    public const string Projectile = "Projectile";
    public const string IgnoreRays = "Ignore Rays";
    public const string OutOfStage = "OutOfStage";
    public const string TransparentUnit = "TransparentUnit";
    public const string Car = "Car";
    public const string CarStopSignal = "CarStopSignal";
    public const string CarEnemyDetector = "CarEnemyDetector";
    public const string Pedestrian = "Pedestrian";

    /// <summary>Zones in which the player can talk or use; they meet only the player.</summary>
    public const string Interaction = "Interaction";

    /// <summary>The spheres with which a hero notices loot and enemies; they meet only detectable objects.</summary>
    public const string Sensor = "Sensor";
    public const string EnemyDetectableObject = "EnemyDetectableObject";

    /// <summary>Web attachment points.</summary>
    public const string WebInteraction = "WebInteraction";

    /// <summary>Edges that a perched hero walks along.</summary>
    public const string Ledge = "Ledge";

    /// <summary>Seen only by the search for swing anchors: widens things too thin for its rays.</summary>
    public const string SwingTarget = "SwingTarget";

    /// <summary>Stops the camera and nothing else.</summary>
    public const string CameraBlocker = "CameraBlocker";

    /// <summary>Coins and pieces that lie about: units walk through them, and no car stops for them.</summary>
    public const string Debris = "Debris";

    /// <summary>Destructible objects.</summary>
    public const string DestroyableObject = "DestroyableObject";

    public const string DistrictLockerDamageSurface = "DistrictLockerDamageSurface";

    /// <summary>Tag of walls that can't be run on.</summary>
    public const string UnwalkableTag = "Unwalkable";

    /// <summary>The tag of ground, which is no wall to swing from.</summary>
    public const string FloorTag = "Floor";

    /// <summary>Tag of the object that holds the volumes in which a web attaches without a wall.</summary>
    public const string WebSwingVolumeTag = "WebSwingVolume";

    /// <summary>
    /// Names the layers and sets up their collisions. Web points are query-only; jumping and dodging units pass through others.
    /// </summary>
    public static void NameAll(LayerTable layers)
    {
        layers.SetNames(
            Default, Environment, EnvironmentDecor, AreaCollider, Stage, Player, Enemy, EnemyTrigger, Weapon, SkillUsing, Projectile,
            IgnoreRays, OutOfStage, TransparentUnit, Car, CarStopSignal, EnemyDetectableObject, WebInteraction, DistrictLockerDamageSurface,
            CarEnemyDetector, DestroyableObject, Pedestrian, CameraBlocker, SwingTarget, Interaction, Sensor, Ledge, Debris);
        for (var layer = 0; layer < LayerTable.Count; layer++)
        {
            layers.SetCollision(layers[WebInteraction], layer, false);
            layers.SetCollision(layers[Ledge], layer, false);
            layers.SetCollision(layers[CarStopSignal], layer, false);
            layers.SetCollision(layers[CarEnemyDetector], layer, layer == layers[Enemy]);
            layers.SetCollision(layers[Pedestrian], layer, layer == layers[Player]);
            layers.SetCollision(layers[CameraBlocker], layer, false);
            layers.SetCollision(layers[SwingTarget], layer, false);
            layers.SetCollision(layers[Interaction], layer, layer == layers[Player]);
            layers.SetCollision(layers[Sensor], layer, layer == layers[EnemyDetectableObject]);
            layers.SetCollision(layers[EnemyDetectableObject], layer, layer == layers[Sensor]);
        }

        layers.SetCollision(layers[SkillUsing], layers[SkillUsing], false);
        foreach (var other in new[] { Player, Enemy, TransparentUnit, SkillUsing })
        {
            layers.SetCollision(layers[TransparentUnit], layers[other], false);
            layers.SetCollision(layers[Debris], layers[other], false);
        }

        layers.SetCollision(layers[Debris], layers[Debris], false);
    }
}
