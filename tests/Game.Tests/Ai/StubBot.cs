using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Ai.Tokens;
using Skyline.Engine.Core.Reactive;
using Skyline.Units;

namespace Skyline.Tests.Ai;

/// <summary>A bot without a unit, which keeps its token until that is spent.</summary>
internal sealed class StubBot(string name, BotGroupId group, float score, IBotsBrain brain) : IBot
{
    public string Name => name;

    public required IUnit Target { get; set; }

    public bool IsReady { get; set; } = true;

    /// <summary>Looks ready but takes no token, like an enemy whose AI is off.</summary>
    public bool Refuses { get; set; }

    public bool IsThreatening { get; set; }

    public float WaitingTime { get; set; }

    public IReadOnlyReactiveProperty<bool> HasToken => new ReactiveProperty<bool>(Token is not null);

    public BotGroupId GroupId => group;

    public IAttackToken? Token { get; private set; }

    public bool AvailableForTokenTransfer => Token is not null;

    public bool IsAvailableForToken(IUnit target) => IsReady && Token is null && target == Target;

    public float GetAttackScore(IUnit? target) => score;

    public IAttackToken? TryTakeBackToken(TokenManagerId? managerId) =>
        Token is { Status: not AttackTokenStatus.Ready } ? ForceTakeBackToken() : null;

    public IAttackToken? ForceTakeBackToken()
    {
        var token = Token;
        Token = null;
        return token;
    }

    public bool TryReturnToken() => throw new NotSupportedException();

    public void ForceReturnToken() => brain.ReturnToken(ForceTakeBackToken());

    public bool TryReceiveToken(IAttackToken token)
    {
        if (Refuses || Token is not null)
        {
            return false;
        }

        token.GroupId = group;
        Token = token;
        return true;
    }
}
