/*
 * Copies three preference entries and the random seed between the running game and a snapshot.
 * Download flushes the saved game to the preferences and reads them; Upload tries the snapshot's
 * game state out in memory and writes only once that has worked. Both get their keys from KeysOf,
 * where the game state's key depends on the device id.
 */
using Skyline.App.Migration;
using Skyline.Engine.Core;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Storage;
using Skyline.Utilities.Randomness;

namespace Skyline.Debugging.Snapshots;

/// <inheritdoc cref="IGameSnapshotLoader"/>
public sealed class GameSnapshotLoader(
    Runtime runtime, IDeviceIdProvider deviceIdProvider, IDataSerializer serializer, IGameMigrateService migration) : IGameSnapshotLoader
{
    private const string DeviceIdKey = "DeviceId";

    public IGameSnapshot Download(bool regenerateSeed)
    {
        if (regenerateSeed)
        {
            RandomSeedProvider.GuidSeed = Guid.NewGuid();
        }

        // The saved game reaches the preferences only when they are saved.
        runtime.Preferences.Save();
        var preferences = KeysOf(deviceIdProvider.Get()).ToDictionary(static key => key, key => runtime.Preferences.GetString(key));
        // Also the file name, hence underscores in the time: 14:07:09 becomes (14_07_09). Two
        // snapshots within one second share a name, and only the first is then kept.
        var name = $"SkylineSquad_v{AppVersion.Current}_{runtime.Clock.LocalNow:(dd_MM)_(HH_mm_ss)}";
        return new GameSnapshot(preferences, name, $"{RandomSeedProvider.GuidSeed}");
    }

    public void Upload(IGameSnapshot snapshot)
    {
        var seed = Guid.Parse(snapshot.RandomSeed);
        // The snapshot's own device id, not this device's, because its game state is filed under a
        // key made from that id.
        var deviceId = Require(DeviceIdKey);
        var text = Require(GameStateStorage.GameStateKey(deviceId));
        var gameState = serializer.Deserialize<GameState>(text);
        GameStateCheck.ThrowIfFaulty(text, gameState);
        (gameState.CampaignStats ??= new CampaignStatsState()).LevelInSession = 0;
        // A trial run: an exception here still comes before the first write. The migrated object
        // is dropped, and the loop below writes the text as the snapshot holds it.
        migration.Migrate(gameState);

        // Only these keys: a file from elsewhere must not set any preference it likes.
        foreach (var key in KeysOf(deviceId))
        {
            // A missing ResearchedUnits is written as empty, so the value of the replaced game
            // doesn't survive. The other two entries have passed Require.
            runtime.Preferences.SetProtected(key, snapshot.PreferencesSnapshot.GetValueOrDefault(key, ""));
        }

        RandomSeedProvider.GuidSeed = seed;

        string Require(string key) => snapshot.PreferencesSnapshot.GetValueOrDefault(key) is { Length: > 0 } value
            ? value
            : throw new InvalidDataException($"It lacks the entry '{key}'.");
    }

    private static string[] KeysOf(string deviceId) => ["ResearchedUnits", DeviceIdKey, GameStateStorage.GameStateKey(deviceId)];
}
