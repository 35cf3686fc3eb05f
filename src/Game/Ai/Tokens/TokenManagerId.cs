using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Ai.Tokens;

/// <summary>Identifies the tokens manager of one target.</summary>
public sealed class TokenManagerId(string? text) : TextId<TokenManagerId>(text)
{
    public static explicit operator TokenManagerId(string? text) => new(text);
}
