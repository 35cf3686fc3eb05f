using Skyline.Metagame.Core.Configuration.Enemies;
using Skyline.Units;

namespace Skyline.Ai.Tokens;

/// <summary>
/// Moves a token to the best ready bot if its score exceeds the holder's by the transfer cost, taken as a fraction of the holder's score.
/// </summary>
public sealed class TokenTransferSubsystem(ITokenTransferConfiguration configuration) : ITokenTransferSubsystem
{
    public bool TryTransfer(
        IUnit? target, IReadOnlyList<IBot> bots, IReadOnlyList<IBot> readyBots, TokenManagerId managerId, out IAttackToken? refused)
    {
        refused = null;
        if (target is null || readyBots.Count == 0 || FindGiver(target, bots, managerId) is not { } giver)
        {
            return false;
        }

        // An attack that has been announced must follow, or the player learns to ignore the warning.
        var receiver = readyBots[0];
        if (giver.IsThreatening || receiver.GetAttackScore(target) <= giver.GetAttackScore(target) * (1f + configuration.TokenTransferCost))
        {
            return false;
        }

        var token = giver.ForceTakeBackToken()!;
        if (!receiver.TryReceiveToken(token) && !giver.TryReceiveToken(token))
        {
            refused = token;
        }

        return true;
    }

    private static IBot? FindGiver(IUnit target, IReadOnlyList<IBot> bots, TokenManagerId managerId)
    {
        IBot? giver = null;
        var bestScore = 0f;
        for (var i = 0; i < bots.Count; i++)
        {
            if (bots[i] is { AvailableForTokenTransfer: true, Token: { IsAvailable: true } token } bot
                && token.ManagerId == managerId
                && bot.GetAttackScore(target) > bestScore)
            {
                (giver, bestScore) = (bot, bot.GetAttackScore(target));
            }
        }

        return giver;
    }
}
