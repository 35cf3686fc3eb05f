using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.World.HeroSense;
using Skyline.World.LootBoxes;

namespace Skyline.Content.City.LootBoxes;

/// <summary>The trigger spheres with which a hero finds loot and enemies, and the numbers of hero sense.</summary>
public static class HeroSensors
{
    /// <summary>Seconds for which a chest stays marked: enough to find a way up from a street at the edge of the sense's reach.</summary>
    public const float MarkedTime = 45f;

    private const float LootDistance = 2.2f;

    public static HeroSenseDetectorConfig Sense => new()
    {
        Radius = 100f, Duration = 0.5f, RingWidth = 6f, WaveSpeed = 50f, WaveRange = 100f, WaveColor = Color.Hex(0x2BE0BF),
        OverlayEmission = 1f, EmissionRange = 25f, WaveNumber = 1, LocatorDelay = 1f, ScanSound = LootSounds.SenseScan,
    };

    public static HeroSenseObjectsSetConfig CreateHighlights() => new(new Dictionary<HeroSenseObjectType, HeroSenseObjectConfig>
    {
        [HeroSenseObjectType.Enemy] = new(Color.Hex(0xFF6A4D, 0.6f)),
        [HeroSenseObjectType.LootBox] = new(Color.Hex(0xFFD23A), LocationTime: MarkedTime, BorderWidth: 0.07f),
    });

    public static void AddToHero(SceneObject hero)
    {
        AddSphere(hero, "Loot detector", UnitUtils.SensorLayer, LootDistance).Add<LootBoxDetector>();
        var settings = Sense;
        var sense = AddSphere(hero, "Hero sense", UnitUtils.SensorLayer, settings.Radius);
        sense.Add(new HeroSenseDetector(settings, sense.Add(new SensorDetector(settings))));
    }

    public static void AddToEnemy(SceneObject enemy) =>
        AddSphere(enemy, "Sensed", UnitUtils.EnemyDetectableObjectLayer, 0.3f).Add<HeroSenseEnemy>();

    private static SceneObject AddSphere(SceneObject unit, string name, int layer, float radius)
    {
        var sphere = new SceneObject(name, unit) { Layer = layer, LocalPosition = Maths.Up };
        sphere.Add(new PhysicsBody { IsKinematic = true });
        sphere.Add(new SphereCollider { IsTrigger = true, Radius = radius });
        return sphere;
    }
}
