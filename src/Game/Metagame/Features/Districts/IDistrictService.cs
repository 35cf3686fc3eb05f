namespace Skyline.Metagame.Features.Districts;

/// <summary>Begins to keep what is new in the game: districts, then their progressions, then what these count.</summary>
public interface IDistrictService
{
    void RefreshDistricts();

    void RefreshProgressions();

    void RefreshProgressionCounters();
}
