using Skyline.Ai.Tokens;
using Skyline.Units;

namespace Skyline.Ai.Groups;

/// <summary>The bots of one group and the tokens that they hold for one target.</summary>
public interface IBotGroup
{
    BotGroupId GroupId { get; }

    int SentToBotTokens { get; }

    /// <summary>How many more tokens the group may hold.</summary>
    int FreeTokens { get; }

    bool IsEmpty { get; }

    int UnitsAmount { get; }

    void SetConfig(IBotGroupConfig config);

    /// <summary>Offers tokens to the cached ready bots, best first; true if one was accepted.</summary>
    bool TryDistributeTokens(int tokensLimit);

    /// <summary>Takes back the tokens that are spent or that their bots can no longer use.</summary>
    void TakeBackTokens(TokenManagerId managerId);

    void ForceTakeBackTokens();

    /// <summary>Returns a token to the pool with the cooldown that its status calls for.</summary>
    void TakeBackToken(IAttackToken? token);

    void RegisterBot(IBot bot);

    void RemoveBot(IBot bot);

    /// <summary>Collects the bots that could attack the target now, sorted by score.</summary>
    void CacheAvailableBots(IUnit? target);

    bool TryTransferToken(IUnit? target, TokenManagerId managerId);
}
