namespace Skyline.Metagame.Core.SavedGame;

/// <summary>What is left to a player whose saved game can't be read: the last good copy, or a new game.</summary>
public interface IGameStateRecovery
{
    bool HasLastGoodCopy { get; }

    /// <summary>The game has started with what was read: that becomes the last good copy.</summary>
    void KeepAsLastGoodCopy();

    /// <summary>Makes the last good copy the player's game again.</summary>
    GameState RestoreLastGoodCopy();

    /// <summary>Makes room for a new game. The old one's text is kept under another name.</summary>
    void SetAside();
}
