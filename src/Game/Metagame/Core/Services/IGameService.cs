using Skyline.Metagame.Core.Entities;

namespace Skyline.Metagame.Core.Services;

/// <summary>Makes a new player's game and hands out the saved one.</summary>
public interface IGameService
{
    bool IsGameCreated { get; }

    Game CreateGame(CreateGameData data);

    Game Get();
}
