namespace Skyline.Metagame.Core.Prices;

/// <summary>What something costs.</summary>
public interface IPrice
{
    /// <summary>Whether the price asks for nothing.</summary>
    bool IsZero { get; }
}
