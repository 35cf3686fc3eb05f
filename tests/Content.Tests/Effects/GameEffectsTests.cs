using System.Numerics;
using System.Reflection;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Tests.Effects;

public sealed class GameEffectsTests : GameTest
{
    public static TheoryData<string> Tags =>
        [.. typeof(EffectTags).GetFields(BindingFlags.Public | BindingFlags.Static).Select(static tag => (string)tag.GetValue(null)!)];

    [Theory]
    [MemberData(nameof(Tags))]
    public void Each_effect_is_seen_at_once_and_gives_itself_back_when_its_last_particle_is_gone(string tag)
    {
        using var container = Container.Start(Game, new Installer());
        AbstractPoolableElement effect = container.Resolve<EffectsPoolsManger>().RetrieveElement<EffectPoolableElement>(tag) is { } attached
            ? attached
            : container.Resolve<PoolsManager>().RetrieveElement<ProgressivePoolObject>(tag)!;
        var particles = new List<ParticleEffect>();
        effect.Object.CollectInChildren(particles);
        Frames(2);
        Assert.Contains(particles, static p => p.Count > 0);
        var isSeen = true;
        for (var frame = 0; frame < 200 && effect.Object.IsActive; frame++)
        {
            isSeen = particles.Exists(static p => p.Count > 0);
            Frames(1);
        }

        Assert.Equal((false, false), (effect.Object.IsActive, isSeen));
    }

    [Fact]
    public void A_finishers_wave_spreads_on_the_ground_below_its_victim()
    {
        WorldLayers.NameAll(Game.Physics.Layers);
        using var container = Container.Start(Game, new Installer());
        foreach (var height in new[] { 0f, 20f })
        {
            var place = new Vector3(height, height, 0f);
            Game.Scenes.Add(new SceneObject("Roof") { Position = place, Layer = UnitUtils.EnvironmentLayer }.Add(
                new BoxCollider { Center = -Maths.Up, Size = new Vector3(10f, 2f, 10f) }).Object);
            Frames(1);
            var effect = container.Resolve<EffectsPoolsManger>().RetrieveElement<EffectPoolableElement>(
                EffectTags.Finish, element => element.Object.Position = place + Maths.Up * 3f)!;
            Assert.InRange(effect.Object.FindDescendant("Ground")!.Position.Y - height, 0.01f, 0.1f);
            effect.ReturnElement();
        }
    }

    private sealed class Installer : IInstaller
    {
        public void InstallBindings(Bindings bindings)
        {
            bindings.BindInstance(GameEffects.CreateEffects()).AsSelf();
            bindings.BindEffectPools();
            bindings.BindObject(GameEffects.CreatePools()).AsSelf();
        }
    }
}
