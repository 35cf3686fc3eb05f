using Skyline.Metagame.Core.SavedGame;

namespace Skyline.App.Migration;

/// <summary>Brings a game that an older version saved up to date.</summary>
public interface IGameMigrateService
{
    void Migrate(GameState gameState);
}
