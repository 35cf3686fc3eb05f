using System.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.TestSupport;
using Skyline.Utilities.Pools;

namespace Skyline.Tests.Utilities.Pools;

public sealed class SimplePoolTests : GameTest
{
    private sealed class Icon : OldPoolObject
    {
        public int Resets { get; private set; }

        protected override void Reset() => Resets++;
    }

    [Fact]
    public void Hidden_objects_are_free_again()
    {
        var window = Game.Scenes.Add(new SceneObject("Window"));
        var pool = window.Add(new ProgressivePool
        {
            Prefab = Of<Icon>(static icon => icon.Add<Icon>()),
            Parent = window,
            InitOnStart = true,
            CountInstancedObjectsOnStart = 2,
        });
        Assert.Equal(2, window.Children.Count);
        Assert.Empty(pool.Active);

        var icons = Enumerable.Range(1, 3).Select(x => (Icon)pool.Spawn(new Vector3(x, 0f, 0f), Quaternion.Identity)).ToArray();
        Assert.Equal((3, 3f, 1), (window.Children.Count, icons[2].Object.Position.X, icons[2].Resets));
        icons[1].Object.IsActive = false;
        Assert.Same(icons[1], pool.Spawn());
        Assert.Equal(2, icons[1].Resets);

        Frames(5, 0.1f);
        Assert.Empty(pool.Active);
        icons[0].Object.Destroy();
        Assert.Same(icons[1], pool.Spawn());
        pool.Reset();
        Assert.Empty(pool.Active);

        pool.Spawn();
        window.IsActive = false;
        window.IsActive = true;
        Assert.False(pool.HasActive);
    }

    [Fact]
    public void A_closed_window_hands_out_no_text_twice_and_takes_in_a_stranger_once()
    {
        var window = Game.Scenes.Add(new SceneObject("Window") { IsActive = false });
        var texts = Of<Label>(static text => text.Add<Element>().Object.Add<Label>());
        var pool = window.Add(new TextPool { Prefab = texts, ParentRect = window.Add<Element>() });
        Assert.NotSame(pool.Spawn(), pool.Spawn());
        Assert.Equal(2, window.Children.Count);

        var stranger = Game.Scenes.Instantiate(texts);
        pool.Despawn(stranger);
        pool.Despawn(stranger);
        pool.Despawn(null);
        Assert.Equal(3, pool.Pool.Count);
        Assert.Same(stranger, pool.Spawn());
    }

    [Fact]
    public void Particles_play_anew_each_time_with_those_below_them()
    {
        var plan = new ParticleSettings { Burst = 5 };
        var pool = Game.Scenes.Add(new SceneObject("Pool")).Add(new ParticlesPool
        {
            Prefab = Of<ParticleEffect>(sparks =>
            {
                sparks.Add(new ParticleEffect(plan) { PlaysOnEnable = false });
                new SceneObject("Smoke", sparks).Add(new ParticleEffect(plan) { PlaysOnEnable = false });
            }),
        });
        pool.Spawn();
        Frames(1);
        var effects = Game.Scenes.FindAll<ParticleEffect>();
        Assert.Equal([5, 5], effects.Select(static e => e.Count));

        pool.Reset();
        Assert.All(effects, static e => Assert.True(e.IsDone));
        pool.Spawn();
        Frames(1);
        Assert.Equal([5, 5], effects.Select(static e => e.Count));
    }

    private static Template<T> Of<T>(Action<SceneObject> fill) where T : Component => new(typeof(T).Name, () =>
    {
        var tree = new SceneObject("");
        fill(tree);
        return tree;
    });
}
