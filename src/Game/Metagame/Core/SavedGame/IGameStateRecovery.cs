namespace Skyline.Metagame.Core.SavedGame;

/// <summary>Recovery options for an unreadable saved game: the backup or a new game.</summary>
public interface IGameStateRecovery
{
    bool HasLastGoodCopy { get; }

    /// <summary>Keeps the loaded state as the backup, once the game has started with it.</summary>
    void KeepAsLastGoodCopy();

    /// <summary>Makes the last good copy the player's game again.</summary>
    GameState RestoreLastGoodCopy();

    /// <summary>Makes room for a new game. The old one's text is kept under another name.</summary>
    void SetAside();
}
