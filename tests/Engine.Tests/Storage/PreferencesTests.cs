using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Storage;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Storage;

public sealed class PreferencesTests : IDisposable
{
    private readonly DataFolder _folder = new(Directory.CreateTempSubdirectory("preferences").FullName);

    public void Dispose() => Directory.Delete(_folder.Path, recursive: true);

    [Fact]
    public void Values_come_back_as_they_were_written()
    {
        const string Text = "2030-01-01T10:00:00Z \"quoted\"\n\u2028 ünï \0 ;";
        Write(preferences =>
        {
            preferences.Set("int", int.MinValue);
            preferences.Set("float", 0.1f);
            preferences.Set("whole float", 1f);
            preferences.Set("text", Text);
            preferences.Set("empty", "");
            preferences.SetProtected("hidden int", 7);
            preferences.SetProtected("hidden float", float.MaxValue);
            preferences.SetProtected("hidden text", Text);
            preferences.Set("gone", 1);
            preferences.Delete("gone");
        });

        var read = new Preferences(_folder);
        Assert.Equal(int.MinValue, read.GetInt("int"));
        Assert.Equal(0.1f, read.GetFloat("float"));
        Assert.Equal(1f, read.GetFloat("whole float"));
        Assert.Equal(Text, read.GetString("text"));
        Assert.Equal("", read.GetString("empty", "fallback"));
        Assert.Equal(7, read.GetInt("hidden int"));
        Assert.Equal(float.MaxValue, read.GetFloat("hidden float"));
        Assert.Equal(Text, read.GetString("hidden text"));
        Assert.False(read.Has("gone"));
        Assert.Equal(5, read.GetInt("gone", 5));
        Assert.Equal(5, read.GetInt("text", 5));
    }

    [Fact]
    public void Protected_values_can_be_read_only_with_the_key_of_the_installation()
    {
        Write(preferences => preferences.SetProtected("name", "Velkar"));
        Assert.DoesNotContain("Velkar", _folder.ReadText("preferences.json"));

        File.Delete(_folder.PathOf("installation.key"));
        File.Delete(_folder.PathOf("installation.copy.key"));
        using var log = new LogLines();
        Assert.False(new Preferences(_folder).Has("name"));
        Assert.Contains("installation.key", Assert.Single(log));
    }

    [Theory]
    [InlineData("installation.key")]
    [InlineData("installation.copy.key")]
    public void A_flipped_bit_in_one_key_file_is_repaired_from_the_other(string file)
    {
        Write(preferences => preferences.SetProtected("name", "Velkar"));
        var key = _folder.ReadBytes(file);
        _folder.Write(file, [(byte)(key[0] ^ 1), .. key[1..]]);

        Write(preferences => preferences.Set("other", 1));

        Assert.Equal("Velkar", new Preferences(_folder).GetString("name"));
        Assert.Equal(key, _folder.ReadBytes(file));
    }

    [Fact]
    public void What_is_set_aside_never_takes_the_place_of_what_was_set_aside_before()
    {
        string[] texts = ["{", """{ "values": {}, "protected": { "state": {} } }"""];
        using var log = new LogLines();
        foreach (var text in texts)
        {
            _folder.Write("preferences.json", text);
            var preferences = new Preferences(_folder);
            Assert.NotNull(preferences.LoadFailure);
            preferences.SetAside();
            Assert.Null(preferences.LoadFailure);
        }

        Assert.Equal(texts, new[] { _folder.ReadText("preferences.json.damaged"), _folder.ReadText("preferences.json.damaged2") });
    }

    /// <summary>The files that a kill or a damaged disk can leave after "first" and then "second" were saved.</summary>
    [Theory]
    [InlineData("killed while it wrote the next file", "second")]
    [InlineData("killed before the next file took its place", "first")]
    [InlineData("cut off", "first")]
    [InlineData("blanked", "first")]
    [InlineData("a protected value changed", "first")]
    [InlineData("on a bad sector", "first")]
    [InlineData("the key is gone", "second")]
    [InlineData("the key is on a bad sector", "second")]
    [InlineData("the key is blanked", "second")]
    public void The_last_good_copy_survives(string accident, string expected)
    {
        Write(preferences => preferences.SetProtected("state", "first"));
        Write(preferences => preferences.SetProtected("state", "second"));
        var file = _folder.PathOf("preferences.json");
        var text = File.ReadAllText(file);
        switch (accident)
        {
            case "killed while it wrote the next file":
                File.WriteAllText(file + ".new", text[..20]);
                break;
            case "killed before the next file took its place":
                File.Move(file, file + ".new");
                break;
            case "cut off":
                File.WriteAllText(file, text[..^20]);
                break;
            case "blanked":
                File.WriteAllBytes(file, new byte[text.Length]);
                break;
            case "on a bad sector":
                MakeUnreadable(file);
                break;
            case "the key is on a bad sector":
                MakeUnreadable(_folder.PathOf("installation.key"));
                break;
            case "the key is gone":
                File.Delete(_folder.PathOf("installation.key"));
                break;
            case "the key is blanked":
                File.WriteAllBytes(_folder.PathOf("installation.key"), new byte[32]);
                break;
            default:
                var at = text.IndexOf("\"state\": \"", StringComparison.Ordinal) + 20;
                File.WriteAllText(file, text[..at] + (text[at] == 'A' ? 'B' : 'A') + text[(at + 1)..]);
                break;
        }

        using var log = new LogLines();
        var read = new Preferences(_folder);
        Assert.Equal(expected, read.GetString("state"));

        Assert.Null(read.LoadFailure);

        // The good copy stays until a new file is complete.
        read.Set("more", 1);
        read.Save();
        Assert.Equal(expected, new Preferences(_folder).GetString("state"));
        File.Delete(file);
        Assert.Equal(expected, new Preferences(_folder).GetString("state"));
    }

    [Fact]
    public void A_change_reaches_the_disk_at_once_then_within_a_tenth_of_a_second_and_on_focus_loss_and_at_the_end()
    {
        using (var runtime = new Runtime(new ManualTimeSource(), new Preferences(_folder)))
        {
            runtime.Preferences.Set("a", 1);
            runtime.Frame(0.05f);
            Assert.True(SpinWait.SpinUntil(() => _folder.Exists("preferences.json"), TimeSpan.FromSeconds(10)));

            runtime.Preferences.Set("a", 2);
            runtime.Frame(0.05f);
            Assert.Equal(1, new Preferences(_folder).GetInt("a"));
            runtime.Frame(0.06f);
            Assert.True(SpinWait.SpinUntil(() => new Preferences(_folder).GetInt("a") == 2, TimeSpan.FromSeconds(10)));

            runtime.Preferences.Set("a", 3);
            runtime.ChangeFocus(false);
            Assert.Equal(3, new Preferences(_folder).GetInt("a"));

            runtime.Preferences.Set("a", 4);
            runtime.Quitting += () => runtime.Preferences.Set("b", 4);
        }

        var read = new Preferences(_folder);
        Assert.Equal((4, 4), (read.GetInt("a"), read.GetInt("b")));
    }

    [Fact]
    public void What_could_not_be_written_is_tried_again_and_logged_once()
    {
        var preferences = new Preferences(_folder);
        using var log = new LogLines();
        for (var outage = 1; outage <= 2; outage++)
        {
            var obstacle = Directory.CreateDirectory(_folder.PathOf("preferences.json.new"));
            preferences.Set("a", outage);
            preferences.Save();
            preferences.Save();
            obstacle.Delete();
            preferences.Save();
            Assert.Equal((outage, outage), (log.Count, new Preferences(_folder).GetInt("a")));
        }
    }

    [Fact]
    public void Files_that_were_away_when_the_game_began_are_never_overwritten()
    {
        Write(static preferences => preferences.SetProtected("state", "earned"));
        var away = $"{_folder.Path}-away";
        Directory.Move(_folder.Path, away);

        // An unused mount point can often be written.
        var preferences = new Preferences(_folder);
        preferences.SetProtected("state", "new");
        preferences.Save();
        Assert.Null(preferences.SaveFailure);
        Directory.Delete(_folder.Path, recursive: true);
        Directory.Move(away, _folder.Path);

        using var log = new LogLines();
        preferences.SetProtected("state", "newer");
        preferences.Save();
        Assert.Contains("another saved game", preferences.SaveFailure?.Message);
        preferences.Load();
        preferences.Set("more", 1);
        preferences.Save();
        Assert.Equal((null, "earned"), (preferences.SaveFailure, new Preferences(_folder).GetString("state")));
    }

    [Fact]
    public async Task A_file_that_another_program_holds_for_a_moment_is_still_written()
    {
        Write(static preferences => preferences.Set("a", 1));
        var scanned = File.Open(_folder.PathOf("preferences.json.new"), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        var preferences = new Preferences(_folder);
        preferences.Set("a", 2);

        var saving = Task.Run(preferences.Save, TestContext.Current.CancellationToken);
        await Task.Delay(200, TestContext.Current.CancellationToken);
        await scanned.DisposeAsync();
        await saving;

        Assert.Equal((null, 2), (preferences.SaveFailure, new Preferences(_folder).GetInt("a")));
    }

    [Fact]
    public void An_unreadable_lock_keeps_nobody_out_and_still_keeps_a_second_game_out()
    {
        MakeUnreadable(_folder.PathOf("running.lock"));

        Assert.True(_folder.TryClaim());
        Assert.False(new DataFolder(_folder.Path).TryClaim());
        _folder.Release();

        // What can't be replaced either is ignored.
        File.Delete(_folder.PathOf("running.lock"));
        Directory.CreateDirectory(_folder.PathOf("running.lock"));
        Assert.True(_folder.TryClaim());
    }

    /// <summary>Reading a link to itself fails for every user, like reading a bad sector.</summary>
    private static void MakeUnreadable(string file)
    {
        File.Delete(file);
        File.CreateSymbolicLink(file, file);
    }

    private void Write(Action<Preferences> change)
    {
        var preferences = new Preferences(_folder);
        change(preferences);
        preferences.Save();
    }
}
