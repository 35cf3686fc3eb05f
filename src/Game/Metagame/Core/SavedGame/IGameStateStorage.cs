namespace Skyline.Metagame.Core.SavedGame;

/// <summary>Keeps the one saved game, which all services share, change in place and save.</summary>
public interface IGameStateStorage
{
    bool IsStateExists { get; }

    GameState Get();

    void Save(GameState gameState);

    /// <summary>Saves a new game once it is filled. All services work on it meanwhile; if the filling fails, nothing has changed.</summary>
    void Create(GameState gameState, Action fill);
}
