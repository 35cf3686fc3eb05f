using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Metagame.Core.Timers;
using Skyline.Services.Reporting.Startup;

namespace Skyline.Tests.Services.Reporting.Startup;

public sealed class AnalyticsTests : IDisposable
{
    private readonly ManualTimeSource _time = new(new DateTime(2030, 1, 1, 0, 0, 0, 500, DateTimeKind.Utc));
    private readonly Runtime _runtime;
    private readonly RecordingApp _app = new();

    public AnalyticsTests() => _runtime = new Runtime(_time);

    public void Dispose() => _runtime.Dispose();

    [Fact]
    public async Task Every_run_tells_the_first_launch()
    {
        await Start();
        _time.Advance(TimeSpan.FromDays(3));
        await Start();

        string[] expected = ["custom_first_open_time=1893456000", "custom_first_open_time_2=1893456000"];
        Assert.Equal([.. expected, .. expected], _app.Lines);
    }

    [Fact]
    public async Task Events_carry_typed_parameters()
    {
        var service = new AppAnalyticService(await Start(), _app);
        _app.Lines.Clear();

        service.SendEvent("GameLoaded", null);
        service.SendEvent("SkillUsed", new() { ["int"] = 5, ["float"] = 0.5f, ["bool"] = true, ["none"] = null });

        Assert.Equal(["GameLoaded", "SkillUsed int:Int64=5 float:Double=0.5 bool:String=True none:String="], _app.Lines);
    }

    [Theory]
    [InlineData(AnalyticsAvailability.UnavailableOther, false)]
    [InlineData(AnalyticsAvailability.Available, true)]
    public async Task Without_the_application_the_game_runs_on(AnalyticsAvailability availability, bool isBroken)
    {
        _app.Availability = availability;
        _app.IsBroken = isBroken;

        var service = new AppAnalyticService(await Start(), _app);
        service.SendEvent("GameLoaded", null);

        Assert.Empty(_app.Lines);
    }

    private async Task<AnalyticsAppStarter> Start()
    {
        var starter = new AnalyticsAppStarter(_app, new SystemTimeProvider(_runtime.Clock));
        await starter.Initialize();
        return starter;
    }

    private sealed class RecordingApp : IAnalyticsApp
    {
        public List<string> Lines { get; } = [];

        public AnalyticsAvailability Availability { get; set; }

        public bool IsBroken { get; set; }

        public Task<AnalyticsAvailability> CheckAndFixDependencies() => Task.FromResult(Availability);

        public void Create()
        {
        }

        public void SetUserProperty(string name, string value) => Write($"{name}={value}");

        public void LogEvent(string eventId, IReadOnlyList<AnalyticsParameter> parameters) =>
            Write(string.Join(' ', [eventId, .. parameters.Select(p => $"{p.Name}:{p.Value.GetType().Name}={p.Value}")]));

        private void Write(string line)
        {
            if (IsBroken)
            {
                throw new InvalidOperationException("broken");
            }

            Lines.Add(line);
        }
    }
}
