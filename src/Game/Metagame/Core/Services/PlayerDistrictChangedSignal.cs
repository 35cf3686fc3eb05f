using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Services;

/// <summary>The player has entered a district.</summary>
public readonly record struct PlayerDistrictChangedSignal(DistrictId DistrictId);
