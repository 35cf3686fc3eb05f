using Skyline.Engine.Physics;

namespace Skyline.World;

/// <summary>The layers and tags that the city's objects carry and that movement, fights and cars ask for.</summary>
public static class WorldLayers
{
    public const string Default = "Default";
    public const string Environment = "Environment";

    /// <summary>Small things that a hero in the air passes through.</summary>
    public const string EnvironmentDecor = "EnvironmentDecor";

    /// <summary>Walls that nobody sees.</summary>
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
    public const string EnemyDetectableObject = "EnemyDetectableObject";

    /// <summary>Points that a strand can be tied to.</summary>
    public const string WebInteraction = "WebInteraction";

    /// <summary>What breaks when it is hit.</summary>
    public const string DestroyableObject = "DestroyableObject";

    public const string DistrictLockerDamageSurface = "DistrictLockerDamageSurface";

    /// <summary>The tag of walls that nobody runs on.</summary>
    public const string UnwalkableTag = "Unwalkable";

    /// <summary>The tag of ground, which is no wall to swing from.</summary>
    public const string FloorTag = "Floor";

    /// <summary>The tag of the object that holds the places where strands hold without a wall.</summary>
    public const string WebSwingVolumeTag = "WebSwingVolume";

    /// <summary>
    /// Names the layers. Strands' ends are only ever looked for, they touch nothing; who jumps or dodges slips past others.
    /// </summary>
    public static void NameAll(LayerTable layers)
    {
        layers.Name(
            Default, Environment, EnvironmentDecor, AreaCollider, Stage, Player, Enemy, EnemyTrigger, Weapon, SkillUsing, Projectile,
            IgnoreRays, OutOfStage, TransparentUnit, Car, CarStopSignal, EnemyDetectableObject, WebInteraction, DistrictLockerDamageSurface,
            DestroyableObject);
        for (var layer = 0; layer < LayerTable.Count; layer++)
        {
            layers.SetTouching(layers[WebInteraction], layer, false);
        }

        foreach (var other in new[] { Player, Enemy, TransparentUnit, SkillUsing })
        {
            layers.SetTouching(layers[TransparentUnit], layers[other], false);
        }
    }
}
