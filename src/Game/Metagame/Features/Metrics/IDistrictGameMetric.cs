using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Metrics;

/// <summary>Something countable that the player did in a district.</summary>
public interface IDistrictGameMetric : IGameMetric
{
    DistrictId DistrictId { get; }
}
