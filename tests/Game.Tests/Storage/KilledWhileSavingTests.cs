using System.Diagnostics;
using System.Globalization;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Json;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Storage;
using Skyline.TestSupport;

namespace Skyline.Tests.Storage;

/// <summary>Relaunches the test executable as a process that saves continuously, and kills it at random moments.</summary>
public sealed class KilledWhileSavingTests : IDisposable
{
    private const string FolderVariable = "SAVING_GAME_FOLDER";
    private const string Acknowledged = "saved level ";
    private const string Version = "3.28.0";
    private const int Kills = 5;
    private const int SavesBeforeEachKill = 200;

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("killed-while-saving");

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    [Trait("Length", "Long")]
    public void A_game_that_is_killed_while_it_saves_is_never_lost()
    {
        var random = new Random(1);
        for (var kill = 1; kill <= Kills; kill++)
        {
            var acknowledged = SaveUntilKilled(TimeSpan.FromMicroseconds(random.Next(10_000)));

            var game = Open(_folder.FullName).Get();

            Assert.InRange(acknowledged, kill * SavesBeforeEachKill, int.MaxValue);
            Assert.InRange(game.CampaignProgress.CurrentLevel, acknowledged, acknowledged + 1);
            Assert.Equal(Version, game.ClientVersion);
        }
    }

    /// <summary>The game that the test above starts and kills. It never ends, so runs of all tests count it as not run.</summary>
    [Fact(Explicit = true)]
    public void Save_until_killed()
    {
        var preferences = new Preferences(new DataFolder(Environment.GetEnvironmentVariable(FolderVariable)!));
        var storage = Open(preferences);
        var game = storage.IsStateExists ? storage.Get() : new GameState { ClientVersion = Version };
        using var killer = new StreamWriter(Console.OpenStandardOutput()) { AutoFlush = true };
        while (true)
        {
            game.CampaignProgress.CurrentLevel++;
            storage.Save(game);
            preferences.Save();
            killer.WriteLine(Acknowledged + game.CampaignProgress.CurrentLevel.ToString(CultureInfo.InvariantCulture));
        }
    }

    private static GameStateStorage Open(string folder) => Open(new Preferences(new DataFolder(folder)));

    private static GameStateStorage Open(Preferences preferences) => new(
        new JsonSerializer(new DefaultSerializerSettings()),
        new DeviceSettingsProvider(preferences, SystemLocale.OfUser()),
        preferences);

    /// <summary>Returns the last level that the killed process reported as saved.</summary>
    private int SaveUntilKilled(TimeSpan delay)
    {
        var program = Path.ChangeExtension(typeof(KilledWhileSavingTests).Assembly.Location, OperatingSystem.IsWindows() ? ".exe" : null);
        var start = new ProcessStartInfo(program, ["-explicit", "only", "-method", $"*.{nameof(Save_until_killed)}"])
        {
            RedirectStandardOutput = true,
            Environment = { [FolderVariable] = _folder.FullName },
        };

        using var game = ChildProcess.Start(start);
        var (saves, level) = (0, 0);
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (!line.StartsWith(Acknowledged, StringComparison.Ordinal))
            {
                continue;
            }

            level = int.Parse(line.AsSpan(Acknowledged.Length), CultureInfo.InvariantCulture);
            if (++saves == SavesBeforeEachKill)
            {
                Thread.Sleep(delay);
                game.Kill();
            }
        }

        game.WaitForExit();
        return level;
    }
}
