using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Json;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Storage;

namespace Skyline.Tests.Storage;

public class GameStateStorageTests
{
    private const string Progress = "\"Inventory\":{},\"CampaignProgress\":{\"CurrentLevel\":4}";

    private readonly Preferences _preferences = new();
    private readonly CountingSerializer _serializer = new();
    private readonly DeviceSettingsProvider _device;
    private readonly GameStateStorage _storage;

    public GameStateStorageTests()
    {
        _device = new DeviceSettingsProvider(_preferences, new SystemLocale("C"));
        _storage = NextRun();
    }

    private string Key => GameStateStorage.GameStateKey(_device.GetDeviceId());

    [Fact]
    public void Before_the_first_save_there_is_no_game()
    {
        Assert.False(_storage.IsStateExists);
        Assert.Equal(
            "The game state does not exists. You must save it first",
            Assert.Throws<InvalidOperationException>(_storage.Get).Message);
    }

    [Fact]
    public void All_services_share_one_game_and_their_saves_in_one_frame_are_one_write()
    {
        using var runtime = new Runtime(new ManualTimeSource(), _preferences);
        var game = new GameState { CampaignStats = { LevelInSession = 2 } };

        for (var service = 0; service < 10; service++)
        {
            _storage.Save(game);
        }

        Assert.Same(game, _storage.Get());
        Assert.Equal(0, _serializer.Written);
        runtime.Frame(1 / 60f);
        runtime.Frame(1 / 60f);
        Assert.Equal(1, _serializer.Written);
        Assert.Equal(2, game.CampaignStats.LevelInSession);
    }

    [Fact]
    public void The_next_run_goes_on_with_the_saved_game_and_a_new_session()
    {
        _storage.Save(new GameState { ClientVersion = "3.28.0", CampaignStats = { LevelInSession = 2 } });
        _preferences.Save();

        var game = NextRun().Get();

        Assert.Equal(("3.28.0", 0), (game.ClientVersion, game.CampaignStats.LevelInSession));
    }

    [Theory]
    [InlineData("""{"ClientVersion":"3.28.0","Inventory":{"Ca""")]
    [InlineData("""{"Inventory":{"CharacterShards":[{"Amount":5}]}}""")]
    [InlineData("""{"CharacterSet":{"SelectedCharacter":5}}""")]
    [InlineData("null")]
    [InlineData("")]
    [InlineData("""{"Inventory":null,"CampaignProgress":{"CurrentLevel":4}}""")]
    [InlineData("""{"Inventory":{},"CampaignProgress":null}""")]
    [InlineData("""{"Inventory":{},"CampaignProgress":{"CurrentLevel":0}}""")]
    [InlineData("""{"Inventory":{},"CampaignProgress":{"CurrentLevel":-1}}""")]
    public void A_damaged_game_is_set_aside_and_the_last_good_copy_offered(string damaged)
    {
        _storage.Save(new GameState { ClientVersion = "3.28.0" });
        _preferences.Save();
        var started = NextRun();
        started.Get();
        started.KeepAsLastGoodCopy();
        _preferences.SetProtected(Key, damaged);
        var storage = NextRun();

        Assert.Throws<DamagedGameStateException>(storage.Get);
        _preferences.Save();
        Assert.Equal(damaged, _preferences.GetString(Key));
        Assert.Equal(damaged, _preferences.GetString(Key + "_Damaged"));

        Assert.True(storage.HasLastGoodCopy);
        Assert.Same(storage.RestoreLastGoodCopy(), storage.Get());
        _preferences.Save();
        Assert.Equal("3.28.0", NextRun().Get().ClientVersion);
        Assert.Equal(damaged, _preferences.GetString(Key + "_Damaged"));
    }

    [Fact]
    public void Nothing_that_was_set_aside_is_overwritten()
    {
        const string Older = "{" + Progress + ""","ClientVersion":"3.25.0"}""", Newest = "{" + Progress + "}";
        _preferences.SetProtected(Key, Newest);
        _preferences.SetProtected(Key + "_LastGood", Older);

        NextRun().RestoreLastGoodCopy();
        _preferences.Save();
        NextRun().SetAside();

        Assert.False(NextRun().IsStateExists);
        Assert.Superset(new HashSet<string> { Older, Newest }, _preferences.Names.Select(name => _preferences.GetString(name)).ToHashSet());
    }

    [Fact]
    public void The_original_of_a_game_from_a_newer_version_is_kept()
    {
        const string Original = "{" + Progress + ""","ClientVersion":"99.0.0","Pets":["cat"]}""";
        _preferences.SetProtected(Key, Original);

        _storage.Get().ClientVersion = AppVersion.Current;
        _storage.Save(_storage.Get());
        _preferences.Save();

        Assert.Equal(Original, _preferences.GetString(Key + "_Newer"));
    }

    [Fact]
    public void A_game_that_can_be_read_but_not_played_leaves_the_last_good_copy()
    {
        _storage.Save(new GameState { ClientVersion = "3.28.0" });
        _preferences.Save();
        var started = NextRun();
        started.Get();
        started.KeepAsLastGoodCopy();
        _preferences.SetProtected(Key, "{" + Progress + ""","ClientVersion":"3.29.0","CharacterSet":null}""");

        var storage = NextRun();
        Assert.Equal("3.29.0", storage.Get().ClientVersion);
        Assert.Equal("3.28.0", storage.RestoreLastGoodCopy().ClientVersion);
    }

    [Fact]
    public void A_game_that_cannot_be_written_leaves_the_saved_one_in_place()
    {
        _storage.Save(new GameState { ClientVersion = "3.28.0" });
        _preferences.Save();

        _serializer.IsBroken = true;
        _storage.Save(new GameState());
        _preferences.Save();

        Assert.Equal("3.28.0", NextRun().Get().ClientVersion);
    }

    private GameStateStorage NextRun() => new(_serializer, _device, _preferences);

    private sealed class CountingSerializer : IDataSerializer
    {
        private readonly JsonSerializer _serializer = new(new DefaultSerializerSettings());

        public int Written { get; private set; }

        public bool IsBroken { get; set; }

        public T Deserialize<T>(string data) => _serializer.Deserialize<T>(data);

        public object Deserialize(string data, Type type) => _serializer.Deserialize(data, type);

        public string Serialize(object obj)
        {
            Written++;
            return IsBroken ? throw new InvalidOperationException("broken") : _serializer.Serialize(obj);
        }
    }
}
