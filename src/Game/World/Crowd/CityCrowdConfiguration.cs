namespace Skyline.World.Crowd;

/// <summary>The kinds of pedestrian; each new one takes a kind at random.</summary>
public sealed class CityCrowdConfiguration
{
    public IReadOnlyList<CityCrowdUnitConfiguration> Units { get; init; } = [];
}
