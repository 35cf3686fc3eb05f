using Skyline.Ai.Tokens;

namespace Skyline.Ai.Brains;

/// <summary>Decides which enemies of a fight may attack, by handing out attack tokens for each target.</summary>
public interface IBotsBrain : IDisposable
{
    BotsBrainId Id { get; }

    /// <summary>The number of tokens handed out so far.</summary>
    int TotalAttacks { get; }

    /// <summary>Starts handing out tokens, or stops and takes all of them back.</summary>
    void SetPlay(bool play);

    void RegisterBot(IBot bot);

    void RemoveBot(IBot bot);

    void ReturnToken(IAttackToken? token);
}
