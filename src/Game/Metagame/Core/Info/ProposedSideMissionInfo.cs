namespace Skyline.Metagame.Core.Info;

/// <summary>A side-mission chain and the number, counted from 1, of its next mission.</summary>
public readonly record struct ProposedSideMissionInfo(string Id, int ChainNumber);
