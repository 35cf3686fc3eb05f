/*
 * Starts with tokensLimit tokens stamped with the manager's id and lends them out: TryRetrieve
 * removes the first available one, and Return appends a token at the end.
 */
using System.Diagnostics.CodeAnalysis;

namespace Skyline.Ai.Tokens;

/// <inheritdoc cref="IAttackTokenPool"/>
public sealed class AttackTokenPool(int tokensLimit, TokenManagerId managerId) : IAttackTokenPool
{
    private readonly List<IAttackToken> _tokens = [.. Enumerable.Range(0, tokensLimit).Select(_ => new AttackToken(managerId))];

    public void Return(IAttackToken token) => _tokens.Add(token);

    public bool TryRetrieve([NotNullWhen(true)] out IAttackToken? token)
    {
        token = _tokens.Find(static candidate => candidate.IsAvailable);
        return token is not null && _tokens.Remove(token);
    }
}
