using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Services.Reporting;

/// <summary>Events that are sent neither from some countries nor by some samples of the players.</summary>
public sealed class Tier3EventFilterSettings : Tier2EventFilterSettings
{
    public IReadOnlyList<UserSampleId> ExcludeUserSamples { get; init; } = [];
}
