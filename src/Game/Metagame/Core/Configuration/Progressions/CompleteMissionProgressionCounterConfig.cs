using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>Counts the completed missions of a family.</summary>
public sealed class CompleteMissionProgressionCounterConfig : ProgressionCounterConfig
{
    public MissionFamily MissionFamily { get; set; }
}
