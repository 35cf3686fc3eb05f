using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Services;
using Skyline.Services.Device;
using Skyline.TestSupport;

namespace Skyline.Tests.Services.Device;

public sealed class PerformanceServiceTests : GameTest
{
    private readonly RenderScene _drawing = new();
    private readonly IQualitySettingsService _quality = Dummy.Of<IQualitySettingsService>();
    private readonly IQualitySettingsConfiguration _configuration = Dummy.Of<IQualitySettingsConfiguration>((
        nameof(IQualitySettingsConfiguration.GetPerformanceSettings),
        static (QualityLevel level) => new PerformanceSettingsData([])
        {
            UIFramerate = Framerate.Low,
            BattleFramerate = Framerate.High,
            ResolutionScale = level == QualityLevel.Low ? 0.5f : 0f,
            EngineQualityLevel = (int)level * 9,
            LodBias = (int)level + 1f,
            UnitsOutline = level != QualityLevel.Low,
        }));

    [Theory]
    [InlineData(2000, 50, 8, 2400, 16000, 1920, 1080, 246.9f)]
    [InlineData(2000, 50, 8, 0, 16000, 1920, 1080, 102.9f)]
    [InlineData(0, 50, 8, 2400, 16000, 1920, 1080, 0f)]
    public void The_score_follows_from_the_device_specs(
        int graphicsMemory, int shaders, int processors, int frequency, int memory, int width, int height, float score) =>
        Assert.Equal(
            score, new DeviceSpecs(graphicsMemory, shaders, processors, frequency, memory, width, height).PerformanceScore, 0.1f);

    [Fact]
    public void A_quality_level_sets_rendering_options_and_battles_have_their_own_frame_rate()
    {
        var service = new PerformanceService(_quality, _configuration, new DeviceSpecs(1, 1, 1, 1, 1, 1, 1), _drawing);
        var told = new List<float>();
        service.OnSettingsUpdated += settings => told.Add(settings.LodBias);
        service.Initialize();
        var quality = _drawing.Quality;
        Assert.Equal((0.5f, 1f, false, 30), (quality.ResolutionScale, quality.LodBias, quality.HasOutlines, quality.FrameRateLimit));
        service.SetIsBattleStarted(true);
        Assert.Equal(60, quality.FrameRateLimit);
        service.SetQualityLevel(QualityLevel.High);
        Assert.Equal((0.5f, 3f, true, 60), (quality.ResolutionScale, quality.LodBias, quality.HasOutlines, quality.FrameRateLimit));
        Assert.Same(RenderPreset.All[^1], quality.Preset);
        Assert.Contains("SetQualityLevel(High)", Dummy.Calls(_quality));
        Assert.Equal([1f, 3f], told);
    }

    [Fact]
    public void What_a_level_leaves_out_is_hidden_and_what_no_level_names_is_never_touched()
    {
        PerformanceSettingsData low = new([]), high = new(["Water"]) { UnitsOutline = true };
        Dummy.Set(
            _configuration, nameof(IQualitySettingsConfiguration.GetPerformanceSettings),
            (QualityLevel level) => level == QualityLevel.High ? high : low);
        var service = Dummy.Of<IPerformanceService>((nameof(IPerformanceService.CurrentPerformanceSettings), low));
        var tree = new SceneObject("Harbour");
        var water = tree.Add(new MeshRenderer(MeshBuilder.UnitBox(), new Material("Water", ShaderKind.Water)));
        var wall = tree.Add(new MeshRenderer(MeshBuilder.UnitBox(), new Material("Wall", ShaderKind.Matte)) { IsVisible = false });
        tree.Add<PerformanceDependantRenderer>().Construct(service, _configuration);
        var highlight = tree.Add<Highlight>();
        tree.Add<PerformanceDependantOutline>().Construct(service);
        Assert.Equal((false, false), (water.IsVisible, highlight.IsEnabled));
        Dummy.Raise(service, nameof(IPerformanceService.OnSettingsUpdated), high);
        Assert.Equal((true, false, true), (water.IsVisible, wall.IsVisible, highlight.IsEnabled));
        Game.Scenes.Add(tree, inject: false);
        tree.Destroy();
        Frames(1);
        Dummy.Raise(service, nameof(IPerformanceService.OnSettingsUpdated), low);
        Assert.Equal((true, true), (water.IsVisible, highlight.IsEnabled));
    }

    [Theory]
    [InlineData(true, 8192, 8192)]
    [InlineData(true, 0, 2048)]
    [InlineData(false, 8192, 0)]
    public void A_GPU_that_does_not_tell_its_memory_counts_as_a_small_one(bool hasGpu, int told, int expected)
    {
        Game.Rendering.HasGpu = hasGpu;
        Game.Rendering.GpuMemory = told;
        Game.ProcessorFrequency = 3500;
        var device = DeviceSpecs.OfThisComputer(Game);
        Assert.Equal((expected, 3500), (device.GraphicsMemory, device.ProcessorFrequency));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void GPU_dependent_objects_are_active_only_with_a_GPU(bool hasCard)
    {
        Game.Rendering.HasGpu = hasCard;
        var tree = new SceneObject("Mist");
        tree.Add(new GraphicDeviceTypeDependantObject { SupportedDeviceTypes = [GraphicsDeviceType.GraphicsCard] });
        Game.Scenes.Add(tree);
        Frames(1);
        Assert.Equal(hasCard, tree.IsActive);
    }
}
