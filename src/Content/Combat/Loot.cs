using System.Numerics;
using Skyline.App.Installers;
using Skyline.Combat.Loot;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Resources;
using Skyline.Units;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Combat;

/// <summary>The coins that spring out of loot, and their spawner.</summary>
public static class Loot
{
    private const string Coin = "Coin";

    public static Template<SpawnLootManager> CreateSpawner() => GlobalInstaller.Alone("Loot", static () => new SpawnLootManager
    {
        Config = new WorldLootParticlesConfig { Settings = [new ResourceLootParticle(new Cash(), Coin)] },
        MaxSpawnCount = 10,
        ThrowForce = new Vector2(3.5f, 5f),
        TopDropAngle = new Vector2(0.6f, 0.75f),
        EulerRotation = new Vector2(6f, 14f),
        CycleDuration = new Vector3(0.5f, 0.3f, 0.7f),
    });

    public static PoolableElementContainer CreatePool()
    {
        var material = new Material(Coin).With("Glow", 0.3f);
        MeshLods mesh = new MeshBuilder { Color = Color.Hex(0xFFC531) }.Sphere(Vector3.Zero, new Vector3(0.17f, 0.17f, 0.04f)).Build(Coin);
        return new PoolableElementContainer(Coin, new Template<WorldLoot>(Coin, () =>
        {
            var coin = new SceneObject(Coin) { Layer = UnitUtils.DebrisLayer };
            coin.Add(new MeshRenderer(mesh, material) { OutlineWidth = 0.01f });
            coin.Add(new SphereCollider { Radius = 0.17f });
            coin.Add<PhysicsBody>();
            coin.Add(new WorldLoot { TargetVerticalOffset = 0.5f }).CollectEvent += () =>
                PoolsManager.Instance?.RetrieveElement<ProgressivePoolObject>(EffectTags.CollectCash)?.Object.Position = coin.Position;
            return coin;
        }));
    }
}
