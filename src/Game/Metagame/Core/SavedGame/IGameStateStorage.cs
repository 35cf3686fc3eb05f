namespace Skyline.Metagame.Core.SavedGame;

/// <summary>Keeps the one saved game, which all services share, change in place and save.</summary>
public interface IGameStateStorage
{
    bool IsStateExists { get; }

    GameState Get();

    void Save(GameState gameState);
}
