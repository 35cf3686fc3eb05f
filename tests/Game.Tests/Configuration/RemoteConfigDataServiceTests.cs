using Skyline.Configuration.Remote;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Timers;
using Skyline.Services.Reporting.Startup;

namespace Skyline.Tests.Configuration;

public sealed class RemoteConfigDataServiceTests : IDisposable
{
    private static readonly TimeSpan HalfADay = TimeSpan.FromHours(12);

    private readonly Runtime _runtime = new(new ManualTimeSource());
    private readonly SlowConfig _platform = new() { ActiveValues = new Dictionary<string, string> { ["key"] = "old" } };

    public void Dispose() => _runtime.Dispose();

    [Fact]
    public void Without_the_service_nothing_is_fetched()
    {
        var service = Service(isInitialized: false);

        var result = Run(service.LoadData(HalfADay), 1);

        Assert.Equal(new DataLoadResult(false, "ServiceNotInitialized", TimeSpan.Zero), result);
        Assert.True(service.IsLoadingFinished);
        Assert.Null(service.GetData("key"));
    }

    [Fact]
    public void New_values_count_once_they_are_fetched()
    {
        var service = Service();
        var load = service.LoadData(HalfADay);
        Assert.Equal("old", service.GetData("key"));
        Assert.False(service.IsLoadingFinished);

        _runtime.Frame(1);
        _platform.Finish(RemoteFetchStatus.Success);
        var result = Run(load, 1);

        Assert.Equal((true, ""), (result.IsSuccess, result.FailureReason));
        Assert.InRange(result.Duration.TotalSeconds, 1, 3);
        Assert.Equal("new", service.GetData("key"));
    }

    [Fact]
    public void A_slow_fetch_is_not_waited_for_but_counts_when_it_ends()
    {
        var service = Service();

        var result = Run(service.LoadData(HalfADay), 6);
        Assert.Equal((false, "RequestTimeout", true), (result.IsSuccess, result.FailureReason, service.IsLoadingFinished));
        Assert.Equal("old", service.GetData("key"));

        _platform.Finish(RemoteFetchStatus.Success);
        _runtime.Frame(1);
        Assert.Equal("new", service.GetData("key"));
    }

    [Theory]
    [InlineData(RemoteFetchStatus.Failure, RemoteFetchFailure.Throttled, "RequestThrottled")]
    [InlineData(RemoteFetchStatus.Failure, RemoteFetchFailure.Error, "RequestError")]
    [InlineData(RemoteFetchStatus.Pending, RemoteFetchFailure.Invalid, "Pending")]
    public void A_failed_fetch_says_why_and_keeps_the_old_values(RemoteFetchStatus status, RemoteFetchFailure failure, string reason)
    {
        var service = Service();
        var load = service.LoadData(HalfADay);
        _platform.LastFetchFailure = failure;
        _platform.Finish(status);

        var result = Run(load, 1);

        Assert.Equal((false, reason), (result.IsSuccess, result.FailureReason));
        Assert.Equal("old", service.GetData("key"));
    }

    [Fact]
    public void A_file_of_a_size_that_no_configuration_has_is_refused() =>
        Values_come_from_a_file_of_the_user($$"""{ "text": "{{new string('a', 2_000_000)}}" }""", isSuccess: false, value: null);

    [Theory]
    [InlineData("""{ "text": "a", "config": { "Version": "2" } }""", true, "a")]
    [InlineData("""{ "text": """, false, null)]
    [InlineData("[]", false, null)]
    [InlineData(null, true, null)]
    public void Values_come_from_a_file_of_the_user(string? content, bool isSuccess, string? value)
    {
        var folder = new DataFolder(Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()));
        try
        {
            if (content is not null)
            {
                folder.Write(RemoteConfigFile.FileName, content);
            }

            var service = new RemoteConfigDataService(
                new RemoteConfigFile(folder, _runtime.Tasks, _runtime.Clock), new Starter(true), new SystemTimeProvider(_runtime.Clock),
                _runtime.Tasks);

            Assert.Equal(isSuccess, Run(service.LoadData(HalfADay), 1).IsSuccess);
            Assert.Equal(value, service.GetData("text"));
            Assert.Equal(value is null ? null : """{"Version":"2"}""", service.GetData("config"));
        }
        finally
        {
            if (Directory.Exists(folder.Path))
            {
                Directory.Delete(folder.Path, recursive: true);
            }
        }
    }

    private DataLoadResult Run(Task<DataLoadResult> load, int seconds)
    {
        for (var frame = 0; frame < 5 + seconds && !load.IsCompleted; frame++)
        {
            _runtime.Frame(1);
        }

        Assert.True(load.IsCompletedSuccessfully);
        return load.Result;
    }

    private RemoteConfigDataService Service(bool isInitialized = true) =>
        new(_platform, new Starter(isInitialized), new SystemTimeProvider(_runtime.Clock), _runtime.Tasks);

    private sealed class Starter(bool isInitialized) : IAnalyticsAppStarter
    {
        public bool IsInitialized => isInitialized;

        public Task Initialize() => Task.CompletedTask;
    }

    private sealed class SlowConfig : IRemoteConfig
    {
        private readonly TaskCompletionSource _fetch = new();

        public IReadOnlyDictionary<string, string> ActiveValues { get; set; } = new Dictionary<string, string>();

        public RemoteFetchStatus LastFetchStatus { get; private set; }

        public RemoteFetchFailure LastFetchFailure { get; set; }

        public DateTime LastFetchTime => DateTime.UnixEpoch;

        public DateTime ThrottledUntil => DateTime.UnixEpoch;

        public Task Fetch(TimeSpan cacheExpiration) => _fetch.Task;

        public Task Activate()
        {
            ActiveValues = new Dictionary<string, string> { ["key"] = "new" };
            return Task.CompletedTask;
        }

        public void Finish(RemoteFetchStatus status)
        {
            LastFetchStatus = status;
            _fetch.SetResult();
        }
    }
}
