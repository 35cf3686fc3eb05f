using Skyline.Units;

namespace Skyline.Ai.Tokens;

/// <summary>Hands out the attack tokens of one target, letting the bot groups take turns.</summary>
public interface IBotTokensManager
{
    TokenManagerId Id { get; }

    /// <summary>The number of tokens handed out so far.</summary>
    int TotalAttacks { get; }

    IUnit? Target { get; }

    void SetTarget(IUnit? target);

    /// <summary>False if the token belongs to another manager.</summary>
    bool TryReturnToken(IAttackToken token);

    void ForceTakeBackTokens();

    void RegisterBot(IBot bot);

    void RemoveBot(IBot bot);

    /// <summary>Takes back spent tokens and hands out at most one.</summary>
    void Tick();
}
