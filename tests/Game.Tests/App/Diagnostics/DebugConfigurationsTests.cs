using Skyline.App.Diagnostics;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Tests.App.Diagnostics;

public sealed class DebugConfigurationsTests : IDisposable
{
    private readonly List<string> _lines = [];

    public DebugConfigurationsTests() => Log.Written += Hear;

    public void Dispose()
    {
        Log.Written -= Hear;
        DebugConfigurationsUtility.SetLogType(LogLevel.Info);
    }

    [Fact]
    public void A_build_decides_how_much_it_logs()
    {
        DebugConfigurationsUtility.LoadConfig(null);
        Log.Info("a");
        DebugConfigurationsUtility.LoadConfig(new DebugConfigurations { AllowedLogType = LogLevel.Warning });
        Log.Info("b");
        Log.Error("c");

        Assert.Equal(["a", "c"], _lines);
    }

    private void Hear(LogLevel level, string message) => _lines.Add(message);
}
