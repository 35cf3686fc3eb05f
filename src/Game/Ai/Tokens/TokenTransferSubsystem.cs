using Skyline.Metagame.Core.Configuration.Enemies;
using Skyline.Units;

namespace Skyline.Ai.Tokens;

/// <summary>
/// Moves a token to the ready bot with the best claim if that exceeds the holder's by the transfer cost, taken as a fraction.
/// A claim is the attack score, growing with the time waited: by score alone, only the hardest hitters of a crowd would ever attack.
/// </summary>
public sealed class TokenTransferSubsystem(ITokenTransferConfiguration configuration) : ITokenTransferSubsystem
{
    /// <summary>The score that one second of waiting is worth.</summary>
    private const float ScorePerSecond = 1.5f;

    private const float MaxWaitingTime = 60f;

    public bool TryTransfer(
        IUnit? target, IReadOnlyList<IBot> bots, IReadOnlyList<IBot> readyBots, TokenManagerId managerId, out IAttackToken? refused)
    {
        refused = null;
        if (target is null || readyBots.Count == 0 || FindGiver(target, bots, managerId) is not { } giver)
        {
            return false;
        }

        // An attack that has been announced must follow, or the player learns to ignore the warning.
        var receiver = FindReceiver(target, readyBots);
        if (giver.IsThreatening || ClaimOf(receiver, target) <= ClaimOf(giver, target) * (1f + configuration.TokenTransferCost))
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

    private static float ClaimOf(IBot bot, IUnit target) =>
        bot.GetAttackScore(target) + MathF.Min(bot.WaitingTime, MaxWaitingTime) * ScorePerSecond;

    private static IBot FindReceiver(IUnit target, IReadOnlyList<IBot> readyBots)
    {
        var receiver = readyBots[0];
        for (var i = 1; i < readyBots.Count; i++)
        {
            if (ClaimOf(readyBots[i], target) > ClaimOf(receiver, target))
            {
                receiver = readyBots[i];
            }
        }

        return receiver;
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
                giver = bot;
                bestScore = bot.GetAttackScore(target);
            }
        }

        return giver;
    }
}
