using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Chests;
using Skyline.Metagame.Features.Economy;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Entities;

/// <summary>One player's game: what prices are paid from and contents are granted to.</summary>
public sealed class Game : IHasState<GameState>
{
    public Game(GameState state)
    {
        State = AssertUtils.Required(state);
        Inventory = new Inventory(state.Inventory);
        NotConsumedContent = new NotConsumedContent(state.NotConsumedContent);
    }

    public GameState State { get; }

    public Inventory Inventory { get; }

    public NotConsumedContent NotConsumedContent { get; }
}
