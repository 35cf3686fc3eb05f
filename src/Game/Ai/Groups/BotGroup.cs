using Skyline.Ai.Tokens;
using Skyline.Units;

namespace Skyline.Ai.Groups;

/// <inheritdoc cref="IBotGroup"/>
public sealed class BotGroup(IBotGroupConfig config, IAttackTokenPool tokenPool, ITokenTransferSubsystem tokenTransfer) : IBotGroup
{
    private readonly List<IBot> _bots = [];
    private readonly List<IAttackToken> _appliedTokens = [];
    private readonly List<IBot> _readyBots = [];
    private IBotGroupConfig _config = config;

    public BotGroupId GroupId { get; } = config.GroupId;

    public int SentToBotTokens => _appliedTokens.Count;

    public int FreeTokens => _config.MaxAttackers - _appliedTokens.Count;

    public bool IsEmpty => _bots.Count == 0;

    public int UnitsAmount => _bots.Count;

    public void SetConfig(IBotGroupConfig config)
    {
        _config = config;
        _appliedTokens.Clear();
    }

    public bool TryDistributeTokens(int tokensLimit)
    {
        var count = Math.Min(tokensLimit, FreeTokens);
        var handedOut = 0;
        while (handedOut < count && TryHandOutToken())
        {
            handedOut++;
        }

        return handedOut > 0;
    }

    public void TakeBackTokens(TokenManagerId managerId)
    {
        foreach (var bot in _bots)
        {
            TakeBackToken(bot.TryTakeBackToken(managerId));
        }
    }

    public void ForceTakeBackTokens() => _bots.ForEach(static bot => bot.ForceReturnToken());

    public void TakeBackToken(IAttackToken? token)
    {
        if (token is null)
        {
            return;
        }

        if (token.Status != AttackTokenStatus.Ready)
        {
            token.StartCooldown(token.Status == AttackTokenStatus.Used ? _config.TokenCooldown : _config.TakeBackTokenCooldown);
        }

        tokenPool.Return(token);
        _appliedTokens.Remove(token);
    }

    public void RegisterBot(IBot bot)
    {
        if (!_bots.Contains(bot))
        {
            _bots.Add(bot);
        }
    }

    public void RemoveBot(IBot bot) => _bots.Remove(bot);

    public void CacheAvailableBots(IUnit? target)
    {
        _readyBots.Clear();
        if (target is null)
        {
            return;
        }

        foreach (var bot in _bots)
        {
            if (bot.IsAvailableForToken(target))
            {
                var index = _readyBots.Count;
                while (index > 0 && BotUseSkillCostComparer(target, bot, _readyBots[index - 1]))
                {
                    index--;
                }

                _readyBots.Insert(index, bot);
            }
        }
    }

    public bool TryTransferToken(IUnit? target, TokenManagerId managerId)
    {
        var isTransferred = tokenTransfer.TryTransfer(target, _bots, _readyBots, managerId, out var refused);
        TakeBackToken(refused);
        return isTransferred;
    }

    private static bool BotUseSkillCostComparer(IUnit target, IBot a, IBot b) => a.GetAttackScore(target) > b.GetAttackScore(target);

    private bool TryHandOutToken()
    {
        foreach (var bot in _readyBots)
        {
            if (!tokenPool.TryRetrieve(out var token))
            {
                return false;
            }

            if (bot.TryReceiveToken(token))
            {
                _appliedTokens.Add(token);
                return true;
            }

            tokenPool.Return(token);
        }

        return false;
    }
}
