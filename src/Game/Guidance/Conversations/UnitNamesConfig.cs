using Skyline.Localization;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Guidance.Conversations;

/// <summary>Finds a speaker's name in the current language.</summary>
public interface IUnitNamesConfiguration
{
    string GetUnitName(UnitId unitId);
}

/// <summary>A speaker's name.</summary>
public sealed record UnitNameConfig(UnitId UnitId, LocalizedFrase UnitName);

/// <summary>The names of all speakers but the hero.</summary>
public sealed record UnitNamesConfig(List<UnitNameConfig> UnitNames) : IUnitNamesConfiguration
{
    public string GetUnitName(UnitId unitId) => UnitNames.Find(name => name.UnitId == unitId)?.UnitName.Value
        ?? throw new InvalidOperationException($"The speaker {unitId} has no name.");
}
