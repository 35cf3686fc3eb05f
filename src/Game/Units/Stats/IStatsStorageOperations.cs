namespace Skyline.Units.Stats;

/// <summary>Adds and removes stat modifiers.</summary>
public interface IStatsStorageOperations
{
    void RemoveModificator(UpdateStatsDecorator decorator);

    /// <summary>Acts before all others.</summary>
    void AddFirstModificator(UpdateStatsDecorator decorator);

    /// <summary>Acts after all others.</summary>
    void AddLastModificator(UpdateStatsDecorator decorator);
}
