namespace Skyline.Metagame.Core.Resources;

/// <summary>Tokens spent in place of watching advertisements.</summary>
public sealed class AdToken(int amount) : Currency<AdToken>(amount)
{
    public AdToken()
        : this(0)
    {
    }

    public override AdToken Clone() => new(Amount);
}
