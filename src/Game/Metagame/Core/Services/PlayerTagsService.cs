/*
 * Reads and writes the boolean tags of the saved player. The tag dictionary may be null until the
 * first tag is set: reads then see an empty one, and SetTagActive creates it before saving.
 */
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Services;

/// <inheritdoc cref="IPlayerTagsService"/>
public sealed class PlayerTagsService(IGameStateStorage gameStateStorage) : IPlayerTagsService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);

    private IReadOnlyDictionary<string, bool> Tags => _gameStateStorage.Get().Player.Tags ?? [];

    public string[] GetAllActiveTags() => [.. Tags.Where(tag => tag.Value).Select(tag => tag.Key)];

    /// <summary>
    /// Throws KeyNotFoundException for an unknown key, so check IsTagExist first.
    /// </summary>
    public bool IsTagActive(string key) => Tags[key];

    public bool IsTagExist(string key) => Tags.ContainsKey(key);

    public void SetTagActive(string key, bool value)
    {
        var gameState = _gameStateStorage.Get();
        (gameState.Player.Tags ??= [])[key] = value;
        _gameStateStorage.Save(gameState);
    }
}
