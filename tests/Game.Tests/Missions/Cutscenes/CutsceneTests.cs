using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Cutscenes.Providers;
using Skyline.Missions.Cutscenes.Rebinders;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Webs.Timeline;
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Units.Bodies;
using Skyline.Units.Creation;

namespace Skyline.Tests.Missions.Cutscenes;

public sealed class CutsceneTests : GameTest
{
    private readonly StubUnit _unit = new();
    private readonly SceneObject _bone = new("Bone");
    private readonly ICutsceneUnitProvider _provider;

    public CutsceneTests()
    {
        _provider = Dummy.Of<ICutsceneUnitProvider>((nameof(ICutsceneUnitProvider.Unit), _unit));
        Dummy.Set(_unit.Animator, nameof(IUnitAnimator.GetBone), _bone);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void All_bundles_complete_once_with_the_main_timeline_even_if_a_rebinder_fails(bool isCutShort)
    {
        var (main, other) = (Place<TimelineDirector>("Main"), Place<TimelineDirector>("Other"));
        main.Duration = 1f;
        other.Duration = 5f;
        main.Tracks.Add(new SignalTrack { Markers = [(0.1f, other.Play)] });
        var cutscene = main.Object.Add(new SequentialCutscene
        {
            Director = main,
            RebindBundleSet =
                [new(main, [new Witness(Story, "a", Fails: true), new Witness(Story, "b")]), new(other, [new Witness(Story, "c")])],
        });
        cutscene.OnComplete += () => Story.Add("complete");

        cutscene.Prepare(null!);
        cutscene.Rebind();
        cutscene.Play();
        Frames(isCutShort ? 30 : 70);
        Assert.Equal(isCutShort, other.IsPlaying);
        cutscene.Clear();
        cutscene.Clear();

        Assert.Equal("a:Main b:Main c:Other a b c complete", Told());
        Assert.False(other.IsPlaying);
        Assert.Contains(Logged, static line => line.Contains("Witness of 'Main'", StringComparison.Ordinal));
    }

    [Fact]
    public void A_bone_takes_over_only_the_first_track_of_its_placeholder()
    {
        var (director, source, model) = (Place<TimelineDirector>(), new SceneObject("Source"), new Animator(new Skeleton()));
        var (animator, link) = (_bone.Add(new Animator(new Skeleton())), source.Add(new PositionLink { Anchor = source }));
        director.Tracks.AddRange(
            new ActivationTrack { Binding = source }, new ActivationTrack { Binding = source }, new AnimationTrack { Binding = model });

        Rebind(
            director,
            new UnitBoneGameObjectRebinder { UnitProvider = _provider, TargetBone = "Bone", SourceBone = source },
            new UnitBoneAnimatorRebinder { UnitProvider = _provider, TargetBone = "Bone", SourceBone = model },
            new UnitBoneToPositionLinkRebinder { UnitProvider = _provider, TargetBonePath = "Bone", Link = link });

        Assert.Equal([_bone, source, animator], director.Tracks.Select(static track => track.Binding));
        Assert.Same(_bone, link.Anchor);
    }

    [Fact]
    public void A_unit_follows_its_target_while_that_is_active_and_the_cutscene_plays()
    {
        var (body, target) = (Game.Scenes.Add(new SceneObject("Body")), Game.Scenes.Add(new SceneObject("Target")));
        Dummy.Set(_unit.Body, nameof(IUnitBody.Transform), body);
        var follower = new FollowUnitToTransform { UnitProvider = _provider, TargetTransform = target };
        Rebind(Place<TimelineDirector>(), follower);

        Assert.Equal(1f, Lift(1f, isActive: true));
        Assert.Equal(1f, Lift(2f, isActive: false));
        Assert.Equal(3f, Lift(3f, isActive: true));
        follower.Complete();
        Assert.Equal(3f, Lift(4f, isActive: true));

        float Lift(float height, bool isActive)
        {
            target.Position = Vector3.UnitY * height;
            target.IsActive = isActive;
            Frames(1);
            return body.Position.Y;
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_a_platform_with_a_model_and_a_material_of_its_own_gets_them(bool hasOwn)
    {
        var platform = new[] { OSPlatform.Linux, OSPlatform.Windows, OSPlatform.OSX }
            .First(each => RuntimeInformation.IsOSPlatform(each) == hasOwn);
        var (director, copy, material) = (Place<TimelineDirector>(), new SceneObject("Copy"), new Material("Own"));
        var model = new SceneObject("Model", director.Object) { Position = Vector3.One }.Add(new Animator(new Skeleton()));
        var renderer = model.Object.Add(new MeshRenderer());
        director.Tracks.Add(new AnimationTrack { Binding = model });
        using var services = Container.Start(Game, new Installer(copy));
        var bundle = new CutsceneRebindBundle(
            director,
            [
                new PlatformDependantAnimatorRebinder { CutsceneAnimator = model, Configs = [new(platform, Dummy.Of<ITemplate>())] },
                new PlatformDependantMaterialRebinder { Renderer = renderer, Configs = [new(platform, material)] },
            ]);

        bundle.Prepare(services);
        bundle.Rebind();

        var bound = Assert.IsType<Animator>(director.Tracks[0].Binding).Object;
        Assert.Same(hasOwn ? copy : model.Object, bound);
        Assert.Equal((Vector3.One, !hasOwn, hasOwn), (bound.Position, model.Object.IsActive, renderer.Material == material));
    }

    private static void Rebind(TimelineDirector director, params ICutsceneRebinder[] rebinders)
    {
        var bundle = new CutsceneRebindBundle(director, rebinders);
        bundle.Prepare(null!);
        bundle.Rebind();
    }

    private sealed record Witness(List<string> Story, string Name, bool Fails = false) : ICutsceneRebinder
    {
        public void Prepare(Container container)
        {
        }

        public void Rebind(TimelineDirector director) => Story.Add($"{Name}:{director.Object.Name}");

        public void Complete()
        {
            Story.Add(Name);
            if (Fails)
            {
                throw new InvalidOperationException("Broken.");
            }
        }
    }

    private sealed class Installer(SceneObject copy) : IInstaller
    {
        public void InstallBindings(Bindings bindings) =>
            bindings.BindInstance(Dummy.Of<IGameObjectFactory>((nameof(IGameObjectFactory.Instantiate), copy))).As<IGameObjectFactory>();
    }
}
