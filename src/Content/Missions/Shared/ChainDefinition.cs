using Skyline.Utilities.Collections;

namespace Skyline.Content.Missions.Shared;

/// <summary>Missions that are played one after another: on the first pass, when the campaign loops, or both.</summary>
public sealed record ChainDefinition(string Name, LoopType LoopType, IReadOnlyList<MissionDefinition> Missions);
