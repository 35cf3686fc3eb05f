using System.Diagnostics.CodeAnalysis;

namespace Skyline.Ai.Tokens;

/// <summary>The tokens of one target that no bot holds.</summary>
public interface IAttackTokenPool
{
    void Return(IAttackToken token);

    /// <summary>Takes out the first token that is not cooling down.</summary>
    bool TryRetrieve([NotNullWhen(true)] out IAttackToken? token);
}
