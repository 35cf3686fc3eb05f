using Skyline.Engine.Core.Injection;
using Skyline.Engine.Rendering;
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Info;
using Skyline.Presentation.Effects;
using Skyline.Services.Device;

namespace Skyline.TestSupport;

internal static class EffectBindings
{
    /// <summary>A device that outlines units, and leaves out the shaders that only some quality levels have.</summary>
    public static void BindSlowDevice(this Bindings bindings)
    {
        var slow = new PerformanceSettingsData([]) { UnitsOutline = true };
        bindings.BindInstance(Dummy.Of<IPerformanceService>((nameof(IPerformanceService.CurrentPerformanceSettings), slow)))
            .As<IPerformanceService>();
    }

    /// <summary>The pools of effects, on a device that is too slow for water.</summary>
    public static void BindEffectPools(this Bindings bindings)
    {
        var fast = new PerformanceSettingsData([nameof(ShaderKind.Water)]);
        bindings.BindSlowDevice();
        bindings.BindInstance(Dummy.Of<IQualitySettingsConfiguration>((nameof(IQualitySettingsConfiguration.GetPerformanceSettings), fast)))
            .As<IQualitySettingsConfiguration>();
        bindings.Bind<EffectsPoolsManger>().AsSelf();
    }
}
