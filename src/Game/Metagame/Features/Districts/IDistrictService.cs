namespace Skyline.Metagame.Features.Districts;

/// <summary>Adds saved state for new content: districts, then their progressions, then their counters.</summary>
public interface IDistrictService
{
    void RefreshDistricts();

    void RefreshProgressions();

    void RefreshProgressionCounters();
}
