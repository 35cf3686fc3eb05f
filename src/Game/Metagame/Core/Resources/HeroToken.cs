namespace Skyline.Metagame.Core.Resources;

/// <summary>Tokens spent on heroes.</summary>
public sealed class HeroToken(int amount) : Currency<HeroToken>(amount)
{
    public HeroToken()
        : this(0)
    {
    }

    public override HeroToken Clone() => new(Amount);
}
