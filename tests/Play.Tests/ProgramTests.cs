using System.Diagnostics;
using Raylib_cs;
using Skyline.Engine.Rendering;

namespace Skyline.Play.Tests;

/// <summary>The program that a player starts, in a process of its own.</summary>
public sealed class ProgramTests(VirtualScreen screen) : IClassFixture<VirtualScreen>, IDisposable
{
    private const string Script = """
        20 press W
        60 tap Mouse.Left
        80 tap Mouse.Left
        120 press Space
        """;

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("skyline-play-");

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public async Task Starts_into_the_city_and_is_played_there_without_an_error()
    {
        Assert.SkipUnless(screen.IsAvailable, "There is neither a display nor Xvfb.");
        await File.WriteAllTextAsync(Path.Combine(_folder.FullName, "script.txt"), Script, TestContext.Current.CancellationToken);

        var (exitCode, log) = await Play(
            "--data data --size 480x270 --script script.txt --frames 240 --picture 19:before.png --picture 240:after.png");

        Assert.True(exitCode == 0 && !log.Contains("[Error]"), $"The game ended with {exitCode}:\n{log}");
        Assert.Contains("GameLoaded", log);
        var (before, after) = (Read("before.png"), Read("after.png"));
        ScreenshotAssert.AssertIsFull(before);
        ScreenshotAssert.AssertIsFull(after);
        Assert.True(ScreenshotAssert.Difference(before, after) > before.Width * before.Height / 2, "The hero has not got anywhere.");
    }

    private async Task<(int ExitCode, string Log)> Play(string options)
    {
        var program = Path.Combine(AppContext.BaseDirectory, "SkylineSquad.dll");
        using var game = Process.Start(new ProcessStartInfo("dotnet", [program, .. options.Split(' ')])
        {
            WorkingDirectory = _folder.FullName,
            Environment = { ["DISPLAY"] = screen.Name },
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        using var hang = new CancellationTokenSource(TimeSpan.FromMinutes(5));
        await using var end = hang.Token.Register(game.Kill);
        var cancel = TestContext.Current.CancellationToken;
        var log = await Task.WhenAll(game.StandardOutput.ReadToEndAsync(cancel), game.StandardError.ReadToEndAsync(cancel));
        await game.WaitForExitAsync(cancel);
        return (game.ExitCode, string.Concat(log));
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
