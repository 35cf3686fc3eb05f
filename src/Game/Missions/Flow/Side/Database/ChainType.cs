namespace Skyline.Missions.Flow.Side.Database;

/// <summary>When a chain of side missions is offered.</summary>
public enum ChainType
{
    /// <summary>Always: it starts over after its last mission.</summary>
    Infinite = 0,

    /// <summary>Until all its missions are complete.</summary>
    Finite = 1,

    /// <summary>For ever, once no finite chain is left.</summary>
    InfiniteConditional = 2,
}
