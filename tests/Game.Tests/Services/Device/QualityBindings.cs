using Skyline.Engine.Composition;
using Skyline.Metagame.Core.Info;
using Skyline.Services.Device;

namespace Skyline.Tests.Services.Device;

/// <summary>A quality level for stages that have figures and no saved choice.</summary>
internal static class QualityBindings
{
    public static void BindQualityWithOutlines(this Bindings bindings) => bindings.BindInstance(Dummy.Of<IPerformanceService>(
        (nameof(IPerformanceService.CurrentPerformanceSettings), new PerformanceSettingsData([]) { UnitsOutline = true }))).AsSelf();
}
