namespace Skyline.Metagame.Core.Configuration.Enemies;

/// <summary>Reads how easily enemies hand on the turn to attack.</summary>
public interface ITokenTransferConfiguration
{
    float TokenTransferCost { get; }
}
