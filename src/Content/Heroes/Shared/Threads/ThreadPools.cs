using System.Numerics;
using Skyline.Content.Combat.Weapons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Skills.Combat.Webs.Throwing;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>The pooled objects of the thread moves: the ball of thread, and the trails of what is thrown.</summary>
public static class ThreadPools
{
    public const string Ball = "ThreadBall";

    private static readonly Color Yarn = Color.Hex(0xF6F1E2);

    public static PoolableElementContainer[] Create()
    {
        MeshLods ball = new MeshBuilder { Color = Yarn }.Sphere(Vector3.Zero, new Vector3(0.13f, 0.13f, 0.18f)).Build(Ball);
        var material = new Material(Ball);
        return
        [
            Projectiles.Pool(
                Ball, defaultLifetime: 1.2f, () => Streak(0.16f).Add(new MeshRenderer(ball, material) { OutlineWidth = 0.012f }).Object),
            ThrowTrail(ThrowingUnitBehaviour.ThrowTrailName, width: 0.6f),
            ThrowTrail(ThrowingWeaponBehaviour.ThrowWeaponTrail, width: 0.25f),
        ];
    }

    private static PoolableElementContainer ThrowTrail(string key, float width) =>
        new(key, new Template<ProgressivePoolObject>(key, () => Streak(width).Add(new ProgressivePoolObject { AutoHide = false }).Object));

    private static SceneObject Streak(float width) => new SceneObject("Streak")
        .Add(new Trail
        {
            Width = width, Lifetime = 0.16f,
            Colors = new Gradient((0f, Yarn.WithAlpha(0.7f)), (1f, Yarn.WithAlpha(0f)))
        }).Object;
}
