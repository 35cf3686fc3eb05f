using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>A city district.</summary>
public sealed class DistrictState
{
    public required DistrictId DistrictId { get; set; }
}
