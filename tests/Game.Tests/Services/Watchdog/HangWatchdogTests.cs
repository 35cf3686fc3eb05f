using System.Diagnostics;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Metagame.Core.Configuration.Monitoring;
using Skyline.Services.Device;
using Skyline.Services.Watchdog;
using Skyline.TestSupport;

namespace Skyline.Tests.Services.Watchdog;

public sealed class HangWatchdogTests : GameTest
{
    [Theory]
    [InlineData(false, 1000, "")]
    [InlineData(true, 3072, "")]
    [InlineData(true, 3071, "watch stop")]
    [InlineData(true, 2047, "watch kill stop")]
    public void Only_devices_with_little_memory_are_watched_and_ended(bool isEnabled, int memory, string expected)
    {
        var detector = Dummy.Of<IHangDetector>(
            (nameof(IHangDetector.StartHangWatchdog), new Action<int, IHangWatchdogCallback, string>(Hang)),
            (nameof(IHangDetector.StopHangWatchdog), () => Story.Add("stop")),
            (nameof(IHangDetector.KillApp), () => Story.Add("kill")));
        var service = Service(detector, isEnabled, memory);
        service.Start("InitAd");
        service.Stop();
        Assert.Equal(expected, Told());

        void Hang(int timeoutMs, IHangWatchdogCallback callback, string place)
        {
            Story.Add("watch");
            callback.OnAppNotResponding("", "", place);
        }
    }

    [Fact]
    public void A_hang_is_a_run_of_polls_without_a_frame_and_is_reported_once()
    {
        var callback = Dummy.Of<IHangWatchdogCallback>();
        var watch = new HangWatch(3 * HangWatch.PollIntervalMs, callback, "InitAd");
        Poll(3);
        watch.CountFrame();
        Poll(3);
        Assert.Equal("", Dummy.Calls(callback));
        Poll(20);
        Assert.Equal("OnAppNotResponding(No frame has come for 300 ms., , InitAd)", Dummy.Calls(callback));

        void Poll(int times) => Enumerable.Range(0, times).ToList().ForEach(_ => watch.Poll());
    }

    [Fact]
    public void A_computer_notices_a_blocked_game_and_lets_it_live()
    {
        Assert.SkipWhen(Debugger.IsAttached, "Nothing is a hang under a debugger.");
        using var spared = new ManualResetEventSlim();
        using var detector = new LocalHangDetector(Game);
        Log.Written += Hear;

        // With any less memory the hang would end the tests themselves.
        Service(detector, isEnabled: true, memory: 2048).Start("InitAd");
        var wasSpared = spared.Wait(TimeSpan.FromMinutes(2), TestContext.Current.CancellationToken);
        Log.Written -= Hear;
        Assert.True(wasSpared);

        void Hear(LogLevel level, string line)
        {
            if (line.Contains("not responding in InitAd", StringComparison.Ordinal))
            {
                spared.Set();
            }
        }
    }

    private static HangWatchdogService Service(IHangDetector detector, bool isEnabled, int memory) => new(
        Dummy.Of<IHangWatchdogConfiguration>(
            (nameof(IHangWatchdogConfiguration.IsEnabled), isEnabled), (nameof(IHangWatchdogConfiguration.DisableForDeviceRAMInMb), 3072),
            (nameof(IHangWatchdogConfiguration.HangTimeoutMs), 100), (nameof(IHangWatchdogConfiguration.KillAppOnTrigger), true),
            (nameof(IHangWatchdogConfiguration.DisableKillAppForDeviceRAMInMb), 2048)),
        detector, new DeviceSpecs(0, 0, 1, 0, memory, 1, 1));
}
