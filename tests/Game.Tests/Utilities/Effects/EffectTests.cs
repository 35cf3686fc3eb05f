/*
 * Follows pooled effects from being taken and timed to being returned, sized and placed by an
 * invoker. The constructor starts a container whose installer registers templates by tag and binds
 * the pools, then resolves the pool manager that the tests use. Take fetches an effect tagged Hit
 * and sets its lifetime, and frames make that time pass.
 */
using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.TestSupport;

namespace Skyline.Tests.Utilities.Effects;

public sealed class EffectTests : GameTest
{
    private sealed class Installer : IInstaller
    {
        public void InstallBindings(Bindings bindings)
        {
            // Hit is registered in two entries, which together must form one pool of three
            // templates. Splash is built with a water mesh for the test of slow devices.
            bindings.BindInstance(new EffectsDictionaryStorage(
                new("Hit", Template("Spark")), new("Hit", Template("Dust"), Template("Star")),
                new("Splash", new Template<EffectPoolableElement>("Splash", Splash)))).AsSelf();
            bindings.BindEffectPools();
        }
    }

    private readonly Container _container;
    private readonly EffectsPoolsManger _effects;

    public EffectTests()
    {
        _container = Container.Start(Game, new Installer());
        _effects = _container.Resolve<EffectsPoolsManger>();
    }

    public override void Dispose()
    {
        // The container was started on the game, so it is disposed while the game still exists.
        _container.Dispose();
        base.Dispose();
    }

    [Fact]
    public void What_the_device_is_too_slow_for_is_left_out_of_an_effect() =>
        Assert.False(_effects.RetrieveElement<EffectPoolableElement>("Splash")!.Object.Require<MeshRenderer>().IsVisible);

    [Fact]
    public void An_effect_lives_its_time_counted_from_the_last_time_it_was_taken()
    {
        var effect = Take(1.5f);
        Frames(10, 0.1f);
        effect.ReturnElement();
        // The pool may hand out another parked effect, so this takes until the same instance comes
        // back. Its lifetime then has to start afresh.
        while (Take(1.5f) != effect)
        {
            // Any of the parked ones may come first.
        }

        // 1.4 s after the second take it still lives, though 2.4 s of frames have passed since the
        // first. One more frame completes the 1.5 s.
        Frames(14, 0.1f);
        Assert.True(effect.Object.IsActive);
        Frames(1, 0.1f);
        Assert.False(effect.Object.IsActive);
    }

    [Fact]
    public void Without_a_lifetime_it_stays_and_in_real_time_it_ends_while_the_game_stands_still()
    {
        // A lifetime of -1 means no end. With the clock stopped, 20 frames bring 2 s of real time,
        // which ends only the effect that counts it.
        var (lasting, real, game) = (Take(-1f), Take(0.5f, useRealTime: true), Take(0.5f));
        Game.Clock.TimeScale = 0f;
        Frames(20, 0.1f);

        Assert.Equal((true, false, true), (lasting.Object.IsActive, real.Object.IsActive, game.Object.IsActive));
    }

    [Fact]
    public void Containers_of_one_tag_make_one_pool()
    {
        // Effects without a lifetime stay active, so the next line can expect all 50.
        Assert.Equal(["Dust", "Spark", "Star"], Enumerable.Range(0, 50).Select(_ => Take(-1f).Object.Name).Distinct().Order());
        Assert.Equal(50, _effects.GetActiveElements<EffectPoolableElement>("Hit").Count);
        _effects.ReturnElements<EffectPoolableElement>("Hit");
        Assert.Empty(_effects.GetActiveElements<EffectPoolableElement>("Hit"));
        // An unknown tag is an error here, whereas PlayEffect lets one pass quietly.
        Assert.Throws<KeyNotFoundException>(() => _effects.DestroyElements<EffectPoolableElement>("Miss"));
    }

    [Theory]
    [InlineData(0f, 1f, 2f)]
    [InlineData(0.5f, 2f, 4f)]
    [InlineData(2f, 3f, 6f)]
    public void Power_makes_particles_larger(float power, float smallest, float largest)
    {
        var particles = new ParticleEffect(new ParticleSettings());
        // Each end of the size moves along its own range with power: at 0.5 the smallest is
        // halfway from 1 to 3, which is 2, and the largest is 4. Power 2 gives the same as full
        // power, 3 and 6.
        var size = new EffectElementModificator3dSize(particles) { MinSizeRange = (1f, 3f), MaxSizeRange = (2f, 6f) };
        new EffectPoolableElement { Modificators = [size] }.SetPower(power);

        Assert.Equal((smallest, largest), particles.Settings.Size);
    }

    /// <summary>The invoker stands at (10, 0, 0) and faces +x.</summary>
    [Theory]
    [InlineData(false, false, 10f, 1f, null)]
    [InlineData(true, false, 10f, 1f, "Thing")]
    [InlineData(false, true, 11f, 0f, "Thing")]
    public void An_invoker_places_effects_at_itself(bool withRotation, bool withTranslation, float x, float z, string? parent)
    {
        var invoker = Place<EffectInvoker>();
        invoker.Object.SetPositionAndRotation(new Vector3(10f, 0f, 0f), Maths.Euler(0f, 90f, 0f));
        // Neither a missing preset nor an unknown tag may throw or leave an effect behind, as the
        // single active one below confirms.
        invoker.PlayEffect(null);
        invoker.PlayEffect(new EffectPreset("None") { Effect = new("Miss") });
        invoker.PlayEffect(new EffectPreset("Hit")
        {
            Effect = new("Hit"),
            Lifetime = 1f,
            Offset = Vector3.UnitZ,
            Rotation = new Vector3(0f, 90f, 0f),
            AttachToBoneRotation = withRotation,
            AttachToBoneTranslation = withTranslation,
            SetScale = true,
            Scale = new Vector3(2f),
        });

        var effect = Assert.Single(_effects.GetActiveElements<EffectPoolableElement>("Hit"))!;
        // The offset of one along Z stays in world axes, giving (10, 0, 1), unless translation is
        // attached. Then it turns with the invoker, whose forward is +X, giving (11, 0, 0).
        Assert.True(Vector3.Distance(new Vector3(x, 0f, z), effect.Object.Position) < 1e-4f, $"{effect.Object.Position}");
        // The invoker's 90 degrees and the preset's 90 add up to 180, so the effect faces -Z in
        // each case.
        Assert.True(Vector3.Distance(-Vector3.UnitZ, effect.Object.Forward) < 1e-4f, $"{effect.Object.Forward}");
        // Either kind of attachment makes the effect a child of the invoker's object; without both
        // it has no parent.
        Assert.Equal(parent, effect.Object.Parent?.Name);
        Assert.Equal((1f, new Vector3(2f)), (effect.Lifetime, effect.Object.Scale));
    }

    private static Template<EffectPoolableElement> Template(string name) => new(name, static () =>
    {
        var tree = new SceneObject("");
        tree.Add<EffectPoolableElement>();
        return tree;
    });

    /// <summary>
    /// The callback sets the time as part of the retrieval, so a reused effect does not keep the
    /// lifetime of its previous use.
    /// </summary>
    private EffectPoolableElement Take(float lifetime, bool useRealTime = false) =>
        _effects.RetrieveElement<EffectPoolableElement>("Hit", effect =>
        {
            effect.Lifetime = lifetime;
            effect.UseRealTime = useRealTime;
        })!;

    private static SceneObject Splash()
    {
        var tree = new SceneObject("Splash");
        tree.Add<EffectPoolableElement>();
        tree.Add(new MeshRenderer(MeshBuilder.UnitBox(), new Material("Water", ShaderKind.Water)));
        return tree;
    }
}
