using Skyline.Units;

namespace Skyline.Ai.Tokens;

/// <summary>Moves an unused token to a bot that is better placed to attack.</summary>
public interface ITokenTransferSubsystem
{
    /// <summary>The ready bots are sorted by score, highest first. A token that both sides refuse is handed to the caller.</summary>
    bool TryTransfer(
        IUnit? target, IReadOnlyList<IBot> bots, IReadOnlyList<IBot> readyBots, TokenManagerId managerId, out IAttackToken? refused);
}
