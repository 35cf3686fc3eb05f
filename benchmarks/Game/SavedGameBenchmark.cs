/*
 * Times storing a full saved game, once or ten times before a single write of the preferences, and
 * reading one back from text. The state, its serialized text and the storage are made once, in the
 * constructor and field initializers.
 */
using BenchmarkDotNet.Attributes;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Json;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Storage;

namespace Skyline.Benchmarks.Game;

/// <summary>What saving and reading a full game costs the main thread; the disk is written beside it.</summary>
[MemoryDiagnoser]
public class SavedGameBenchmark
{
    private readonly Preferences _preferences = new();
    private readonly JsonSerializer _serializer = new(new DefaultSerializerSettings());
    private readonly GameState _game = FullGame.Make();
    private readonly GameStateStorage _storage;
    private readonly string _text;

    public SavedGameBenchmark()
    {
        _storage = new GameStateStorage(_serializer, new DeviceSettingsProvider(_preferences, SystemLocale.OfUser()), _preferences);
        _text = _serializer.Serialize(_game);
    }

    [Benchmark]
    [Arguments(1)]
    [Arguments(10)]
    public void Save(int timesInOneFrame)
    {
        for (var save = 0; save < timesInOneFrame; save++)
        {
            // Changes the state before each save, so no two saves in a row have equal content. The
            // text for Read was made earlier and isn't affected.
            _game.CampaignProgress.CurrentLevel++;
            _storage.Save(_game);
        }

        _preferences.Save();
    }

    [Benchmark]
    public GameState Read() => _serializer.Deserialize<GameState>(_text);
}
