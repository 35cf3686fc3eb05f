namespace Skyline.Metagame.Core.Info;

/// <summary>A chain of missions as a mission database lists it.</summary>
public interface IMissionChainDatabaseEntry
{
    string ChainId { get; }

    int MissionCount { get; }
}
