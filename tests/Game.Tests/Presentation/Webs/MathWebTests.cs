using System.Numerics;
using Skyline.Content.Heroes.Shared.Strands;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Webs;
using Skyline.TestSupport;

namespace Skyline.Tests.Presentation.Webs;

public sealed class MathWebTests : GameTest
{
    private readonly IGameFeaturesConfiguration _features =
        Dummy.Of<IGameFeaturesConfiguration>((nameof(IGameFeaturesConfiguration.IsWebVisible), true));

    private readonly Container _container;
    private readonly IWebSpawner _webs;
    private readonly SceneObject _hand;

    public MathWebTests()
    {
        _container = Container.Start(Game, new Installer(_features));
        _webs = _container.Resolve<IWebSpawner>();
        _hand = Game.Scenes.Add(new SceneObject("Hand"));
    }

    public override void Dispose()
    {
        _container.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData(8f, 0.2f)]
    [InlineData(30f, 0.4f)]
    [InlineData(90f, 0.6f)]
    public void A_strand_takes_longer_to_a_farther_hold_and_then_reaches_it(float distance, float seconds)
    {
        var web = Shoot(distance);
        var frames = (int)MathF.Round(seconds / FrameTime);
        Frames(frames / 2);
        Assert.InRange(LineOf(web).Points[^1].Z, distance * 0.4f, distance * 0.55f);
        Frames(frames - frames / 2 - 1);
        Assert.Empty(Story);
        Frames(2);
        Assert.Equal("spawned", Told());

        Frames(60);
        Assert.Equal(distance, LineOf(web).Points[^1].Z + 0.28f, 0.01f);
        Assert.Equal(0f, LineOf(web).Points.Max(static p => MathF.Abs(p.Y)), 0.01f);
    }

    [Fact]
    public void Let_go_its_loose_end_hangs_lower_and_the_other_stays_on_its_hold_while_it_fades_and_then_it_is_gone()
    {
        var hold = Game.Scenes.Add(new SceneObject("Hold") { Position = new Vector3(0f, 0f, 10f) });
        var web = Shoot(10f);
        web.Shoot(_hand, hold);
        Frames(40);
        web.Despawn(detachStart: true, detachFinish: false);
        _hand.Position = new Vector3(50f, 0f, 0f);
        hold.Position = new Vector3(0f, 0f, 20f);
        Frames(15);

        var line = LineOf(web);
        Assert.Equal(-1f, line.Points[0].Y, 0.01f);
        Assert.Equal((0f, 0f), (line.Points[0].X, line.Points[^1].Y));
        Assert.Equal(20f, line.Points[^1].Z, 0.3f);
        Assert.Equal(0.5f, line.Opacity, 0.05f);

        Frames(20);
        hold.Destroy();
        Assert.Equal("spawned gone", Told());
        Assert.False(line.IsAlive);
        Assert.Equal(["Hand"], Game.Scenes.Current.Roots.Select(static o => o.Name));
    }

    [Fact]
    public void A_strand_whose_hand_and_hold_are_gone_stays_where_they_were()
    {
        _hand.Position = new Vector3(100f, 0f, 0f);
        var hold = Game.Scenes.Add(new SceneObject("Hold") { Position = new Vector3(100f, 0f, 10f) });
        var web = Shoot(10f);
        web.Shoot(_hand, hold);
        hold.Destroy();
        _hand.Destroy();
        Frames(30);
        Assert.All(LineOf(web).Points, static point => Assert.Equal(100f, point.X, 0.01f));

        web.Destroy(1f);
        Frames(2);
        Assert.All(LineOf(web).Points, static point => Assert.Equal(100f, point.X, 0.01f));
    }

    [Fact]
    public void Ended_at_once_it_never_tells_that_it_holds_and_ends_once()
    {
        var web = Shoot(10f);
        Frames(2);
        web.Destroy();
        web.Destroy();
        web.Destroy(1f);
        Frames(60);
        Assert.Equal("gone", Told());
    }

    [Fact]
    public void Strands_that_nobody_may_see_tell_nothing_and_leave_nothing_behind()
    {
        Dummy.Set(_features, nameof(IGameFeaturesConfiguration.IsWebVisible), false);
        Shoot(10f);
        Shoot(10f).Despawn(true, true);
        Frames(60);
        Assert.Empty(Story);
        Assert.Empty(((MathWebSpawner)_webs).Webs);
        Assert.Single(Game.Scenes.Current.Roots);
    }

    [Fact]
    public void The_spawner_knows_its_strands_and_no_others()
    {
        var (first, second) = (Shoot(10f), Shoot(10f));
        Assert.Equal([first, second], ((MathWebSpawner)_webs).Webs);
        _webs.ClearAll();
        Frames(60);
        first.Destroy();
        Assert.Empty(Story);
        Assert.Single(Game.Scenes.Current.Roots);

        var error = Assert.Throws<ArgumentException>(() => _webs.Destroy(Dummy.Of<IWebRenderer>()));
        Assert.StartsWith("Math web spawner can't destroy ", error.Message);
    }

    private static Line LineOf(IWebRenderer web) => ((MathWeb)web).Line;

    private IWebRenderer Shoot(float distance)
    {
        var thrown = new MathWebData
        {
            SpawnDuration = new Vector2(0.2f, 0.6f), SpawnDistance = new Vector2(10f, 50f), WaveFrequency = 1f, PointsDensity = 4,
            SpawnFadeFactor = Curve.Constant(0f),
        };
        var letGo = new MathWebData
        {
            SpawnDuration = new Vector2(0.5f, 0.5f), WaveFrequency = 1f, PointsDensity = 4, Gravity = -2f,
            SpawnFadeFactor = Curve.Constant(0f),
        };
        var web = _webs.Spawn(thrown, letGo);
        web.OnSpawnComplete += () => Story.Add("spawned");
        web.OnDestroyed += () => Story.Add("gone");
        web.Shoot(_hand, new Vector3(0f, 0f, distance));
        return web;
    }

    private sealed class Installer(IGameFeaturesConfiguration features) : IInstaller
    {
        public void InstallBindings(Bindings bindings)
        {
            bindings.BindInstance(features).As<IGameFeaturesConfiguration>();
            bindings.BindInstance(new EffectsDictionaryStorage()).AsSelf();
            bindings.BindEffectPools();
            bindings.BindObject(WebTemplates.CreateSpawner()).As<IWebSpawner>();
        }
    }
}
