using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Flow.Side.Database;

/// <summary>The chains that have one type.</summary>
public sealed record SideMissionChainType(ChainType Type, IReadOnlyList<SideMissionChainId> MissionChains);
