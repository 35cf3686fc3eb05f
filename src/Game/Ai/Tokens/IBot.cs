using Skyline.Engine.Core.Reactive;
using Skyline.Units;

namespace Skyline.Ai.Tokens;

/// <summary>An enemy as its brain sees it.</summary>
public interface IBot
{
    IReadOnlyReactiveProperty<bool> HasToken { get; }

    BotGroupId GroupId { get; }

    IAttackToken? Token { get; }

    /// <summary>Holds a token and runs no skill.</summary>
    bool AvailableForTokenTransfer { get; }

    /// <summary>The player is already being warned of this bot's attack.</summary>
    bool IsThreatening { get; }

    /// <summary>Seconds since the rest after its last attack ended.</summary>
    float WaitingTime { get; }

    bool IsAvailableForToken(IUnit target);

    float GetAttackScore(IUnit? target);

    /// <summary>Gives up the token unless the bot can still attack with it; a null manager id matches any token.</summary>
    IAttackToken? TryTakeBackToken(TokenManagerId? managerId);

    IAttackToken? ForceTakeBackToken();

    /// <summary>Returns the token to the brain unless the bot can still attack with it.</summary>
    bool TryReturnToken();

    void ForceReturnToken();

    bool TryReceiveToken(IAttackToken token);
}
