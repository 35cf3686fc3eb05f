using System.Diagnostics;
using Raylib_cs;
using Skyline.Engine.Rendering;
using Skyline.Engine.Storage;
using Skyline.Storage;
using Skyline.TestSupport;

namespace Skyline.Play.Tests;

/// <summary>The program that a player starts, in a process of its own.</summary>
public sealed class ProgramTests(VirtualScreen screen) : IClassFixture<VirtualScreen>, IDisposable
{
    private const string LogFile = "log.txt";
    private const string Script = """
        20 press W
        60 tap Mouse.Left
        80 tap Mouse.Left
        120 press Space
        """;

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("skyline-play-");

    private DataFolder Data => new(Path.Combine(_folder.FullName, "data"));

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    [Trait("Length", "Long")]
    public async Task Starts_into_the_city_and_is_played_there_without_an_error()
    {
        Assert.SkipUnless(screen.IsAvailable, "There is neither a display nor Xvfb.");
        await File.WriteAllTextAsync(Path.Combine(_folder.FullName, "script.txt"), Script, TestContext.Current.CancellationToken);

        var (exitCode, output) = await Play(
            "--data data --size 480x270 --script script.txt --frames 240 --picture 45:before.png --picture 240:after.png");

        Assert.True((exitCode, output) == (0, ""), $"The game ended with {exitCode}:\n{output}");
        Assert.Contains("GameLoaded", Data.ReadText(LogFile));
        var (before, after) = (Read("before.png"), Read("after.png"));
        ScreenshotAssert.AssertIsFull(before);
        ScreenshotAssert.AssertIsFull(after);
        Assert.True(ScreenshotAssert.Difference(before, after) > before.Width * before.Height / 2, "The hero has not got anywhere.");
    }

    [Theory]
    [InlineData("--evening", "--evening")]
    [InlineData("--size 12", "no size")]
    [InlineData("--fly 60", "needs at least two --look")]
    [InlineData("--frames 5 --picture 9:late.png", "comes after the last")]
    [InlineData("--data data --frames 1", "needs a display")]
    public async Task Says_why_it_cannot_start(string options, string reason)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only there can the display be taken away.");

        var (exitCode, log) = await Play(options, hasDisplay: false);

        Assert.Contains(reason, log);
        Assert.Equal(1, exitCode);
    }

    [Fact]
    public async Task Says_that_the_graphics_driver_is_too_old()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux() && screen.IsAvailable, "Only Mesa can pretend to be an older version.");

        var (exitCode, log) = await Play("--data data --frames 1", openGlVersion: "2.1");

        Assert.Contains("OpenGL 3.3", log);
        Assert.Equal(1, exitCode);
        Assert.Contains("OpenGL 3.3", Data.ReadText(LogFile));
        Assert.Contains(AppVersion.WithCommit, Data.ReadText(LogFile));
    }

    [Fact]
    public async Task A_second_game_leaves_the_data_folder_of_the_first_alone()
    {
        var data = Data;
        Assert.True(data.TryClaim());
        var (exitCode, log) = await Play("--data data --frames 1");
        data.Release();

        Assert.Contains("already running", log);
        Assert.Equal((1, false), (exitCode, data.Exists("preferences.json")));
    }

    [Fact]
    [Trait("Length", "Long")]
    public async Task Leaves_in_the_ordinary_way_when_the_system_shuts_down()
    {
        Assert.SkipUnless(screen.IsAvailable && !OperatingSystem.IsWindows(), "There is no display, or no signal to send.");

        var (exitCode, _) = await Play("--data data --size 480x270", terminateAfter: "GameLoaded");

        Assert.Contains("GameClosed", Data.ReadText(LogFile));
        Assert.Equal(0, exitCode);
    }

    private async Task<(int ExitCode, string Output)> Play(
        string options, bool hasDisplay = true, string? terminateAfter = null, string? openGlVersion = null)
    {
        var program = Path.Combine(AppContext.BaseDirectory, "SkylineSquad.dll");
        using var game = ChildProcess.Start(new ProcessStartInfo("dotnet", [program, .. options.Split(' ')])
        {
            WorkingDirectory = _folder.FullName,
            Environment =
            {
                ["DISPLAY"] = hasDisplay ? screen.Name : "", ["WAYLAND_DISPLAY"] = "", ["MESA_GL_VERSION_OVERRIDE"] = openGlVersion,
            },
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        });
        using var hang = new CancellationTokenSource(TimeSpan.FromMinutes(5));
        await using var end = hang.Token.Register(game.Kill);
        var cancel = TestContext.Current.CancellationToken;
        var output = Task.WhenAll(game.StandardOutput.ReadToEndAsync(cancel), game.StandardError.ReadToEndAsync(cancel));
        if (terminateAfter is not null)
        {
            while (!game.HasExited && !(Data.Exists(LogFile) && Data.ReadText(LogFile).Contains(terminateAfter)))
            {
                await Task.Delay(50, cancel);
            }

            // Small systems have this command only in their shell.
            using var signal = Process.Start("sh", ["-c", $"kill {game.Id}"]);
        }

        await game.WaitForExitAsync(cancel);
        return (game.ExitCode, string.Concat(await output));
    }

    private unsafe Texture Read(string name)
    {
        var file = Path.Combine(_folder.FullName, name);
        Assert.True(File.Exists(file), $"The game ended before it took {name}.");
        var image = Raylib.LoadImage(file);
        var pixels = new ReadOnlySpan<byte>(image.Data, image.Width * image.Height * 4).ToArray();
        Raylib.UnloadImage(image);
        return new Texture(name, image.Width, image.Height, pixels);
    }
}
