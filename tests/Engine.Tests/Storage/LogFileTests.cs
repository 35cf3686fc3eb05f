using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Storage;

namespace Skyline.Engine.Tests.Storage;

public sealed class LogFileTests : IDisposable
{
    private readonly DataFolder _folder = new(Directory.CreateTempSubdirectory("log").FullName);

    public void Dispose() => Directory.Delete(_folder.Path, recursive: true);

    [Fact]
    public void The_logs_of_this_run_and_of_the_last_one_are_kept()
    {
        Play("Two runs ago");
        Play("Started", $"'{_folder.PathOf("a.json")}' is damaged");
        Play([.. Enumerable.Range(0, 1000).Select(static frame => $"In every frame, of the {(frame % 2 == 0 ? "first" : "second")} enemy")]);

        Assert.EndsWith($"[Error] '.{Path.DirectorySeparatorChar}a.json' is damaged\n", _folder.ReadText("log.former.txt"));
        Assert.Equal(2, _folder.ReadText("log.txt").TrimEnd().Split('\n').Length);
        Assert.Equal(["log.former.txt", "log.txt"], _folder.List(""));
    }

    [Fact]
    public void Endless_errors_fill_no_disk()
    {
        Play([.. Enumerable.Range(0, 130).Select(static i => i + new string('x', 100_000))]);

        Assert.Contains("] 129x", _folder.ReadText("log.txt"));
        Assert.InRange(_folder.List("").Sum(name => _folder.ReadBytes(name).Length), 5_000_000, 10_500_000);
    }

    [Fact]
    public void A_full_disk_costs_the_log_only()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only Linux has a file that is always full.");
        using var file = new LogFile(_folder, new ManualTimeSource());
        Log.Record(LogLevel.Info, "Started");
        Assert.True(SpinWait.SpinUntil(() => _folder.Exists("log.txt"), TimeSpan.FromSeconds(10)));
        _folder.Delete("log.txt");
        File.CreateSymbolicLink(_folder.PathOf("log.txt"), "/dev/full");
        Log.Record(LogLevel.Info, "Lost");
    }

    private void Play(params string[] errors)
    {
        using var file = new LogFile(_folder, new ManualTimeSource());
        foreach (var error in errors)
        {
            Log.Record(LogLevel.Error, error);
        }
    }
}
