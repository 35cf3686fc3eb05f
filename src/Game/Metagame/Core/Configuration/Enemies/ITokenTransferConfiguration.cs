namespace Skyline.Metagame.Core.Configuration.Enemies;

/// <summary>Reads the cost of passing the attack token between enemies.</summary>
public interface ITokenTransferConfiguration
{
    float TokenTransferCost { get; }
}
