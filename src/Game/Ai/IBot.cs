namespace Skyline.Ai;

/// <summary>An enemy as its brain sees it.</summary>
public interface IBot
{
    IAttackToken? Token { get; }
}
