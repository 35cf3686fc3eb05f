using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Storage;

/// <summary>
/// Stores the saved game in the preferences under a per-installation key. All saves within a frame are coalesced into one write at its end.
/// </summary>
public sealed class GameStateStorage : IGameStateStorage, IGameStateRecovery, IDisposable
{
    private const string StorageKeyPrefix = "GameState_";
    private const string DamagedKeySuffix = "_Damaged";
    private const string NewerKeySuffix = "_Newer";
    private const string LastGoodKeySuffix = "_LastGood";

    private readonly IDataSerializer _dataSerializer;
    private readonly IDeviceIdProvider _deviceIdProvider;
    private readonly Preferences _preferences;
    private GameState? _gameState;
    private string? _readText;
    private bool _isChanged;

    public GameStateStorage(IDataSerializer dataSerializer, IDeviceIdProvider deviceIdProvider, Preferences preferences)
    {
        AssertUtils.NotNull(dataSerializer, nameof(dataSerializer));
        AssertUtils.NotNull(deviceIdProvider, nameof(deviceIdProvider));

        _dataSerializer = dataSerializer;
        _deviceIdProvider = deviceIdProvider;
        _preferences = preferences;
        _preferences.Saving += WriteChanges;
    }

    /// <summary>A game whose entry is gone still exists while its copy does: the player is asked, instead of starting anew.</summary>
    public bool IsStateExists => _gameState is not null || _preferences.GetString(Key).Length > 0 || HasLastGoodCopy;

    public bool HasLastGoodCopy => _preferences.GetString(Key + LastGoodKeySuffix).Length > 0;

    private string Key => GameStateKey(_deviceIdProvider.Get());

    /// <summary>The name under which an installation's saved game lies among the preferences.</summary>
    public static string GameStateKey(string deviceId) => StorageKeyPrefix + deviceId;

    /// <summary>The device id under which a saved game or its copy lies, if there is one.</summary>
    public static string? FindDeviceId(Preferences preferences) => preferences.Names
        .Where(static name => name.StartsWith(StorageKeyPrefix, StringComparison.Ordinal))
        .Select(static name => name[StorageKeyPrefix.Length..].Split('_')[0])
        .FirstOrDefault(static id => id.Length > 0);

    /// <exception cref="DamagedGameStateException">There is a saved game, but it can't be read.</exception>
    public GameState Get()
    {
        if (!IsStateExists)
        {
            throw new InvalidOperationException("The game state does not exists. You must save it first");
        }

        return _gameState ??= ReadStored();
    }

    public void Save(GameState gameState)
    {
        AssertUtils.NotNull(gameState, nameof(gameState));
        _gameState = gameState;
        _isChanged = true;
    }

    public void Create(GameState gameState, Action fill)
    {
        var previous = (_gameState, _isChanged);
        _gameState = AssertUtils.Required(gameState);
        try
        {
            fill();
        }
        catch
        {
            (_gameState, _isChanged) = previous;
            throw;
        }

        Save(gameState);
    }

    public void KeepAsLastGoodCopy()
    {
        if (_readText is not null)
        {
            _preferences.SetProtected(Key + LastGoodKeySuffix, _readText);
            _readText = null;
        }
    }

    public GameState RestoreLastGoodCopy()
    {
        var restored = Read(_preferences.GetString(Key + LastGoodKeySuffix));
        KeepAside(DamagedKeySuffix, _preferences.GetString(Key));
        Save(restored);
        return restored;
    }

    public void SetAside()
    {
        foreach (var key in new[] { Key, Key + LastGoodKeySuffix })
        {
            KeepAside(DamagedKeySuffix, _preferences.GetString(key));
            _preferences.Delete(key);
        }

        _gameState = null;
        _isChanged = false;
    }

    /// <summary>Flushes, so that a restart in this frame reads the latest state.</summary>
    public void Dispose() => WriteChanges();

    private GameState ReadStored()
    {
        var text = _preferences.GetString(Key);
        try
        {
            var stored = Read(text);
            _readText = text;
            return stored;
        }
        catch (Exception error)
        {
            KeepAside(DamagedKeySuffix, text);
            Log.Error("The saved game can't be read and was set aside", error);
            throw new DamagedGameStateException(error);
        }
    }

    /// <summary>Keeps a text under the first free name with this suffix, so that nothing set aside is ever overwritten.</summary>
    private void KeepAside(string suffix, string text)
    {
        var name = Key + suffix;
        for (var number = 2; _preferences.Has(name) && _preferences.GetString(name) != text; number++)
        {
            name = $"{Key}{suffix}{number}";
        }

        if (text.Length > 0)
        {
            _preferences.SetProtected(name, text);
        }
    }

    private GameState Read(string text)
    {
        var gameState = _dataSerializer.Deserialize<GameState>(text);
        GameStateCheck.ThrowIfFaulty(text, gameState);
        if (Version.TryParse(gameState.ClientVersion, out var savedBy) && savedBy > Version.Parse(AppVersion.Current))
        {
            // The next save drops the members that this version doesn't know.
            KeepAside(NewerKeySuffix, text);
        }

        (gameState.CampaignStats ??= new CampaignStatsState()).LevelInSession = 0;
        return gameState;
    }

    private void WriteChanges()
    {
        if (!_isChanged)
        {
            return;
        }

        _isChanged = false;
        try
        {
            _preferences.SetProtected(Key, _dataSerializer.Serialize(_gameState!));
        }
        catch (Exception error)
        {
            Log.Error("The game could not be saved; the last saved one is kept", error);
        }
    }
}
