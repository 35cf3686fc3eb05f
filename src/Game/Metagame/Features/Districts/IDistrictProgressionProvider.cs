using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Districts;

/// <summary>Finds the progressions of districts.</summary>
public interface IDistrictProgressionProvider
{
    IReadOnlyList<DistrictProgression> GetAllProgressions();

    DistrictProgression GetProgression(DistrictId districtId);
}
