using Skyline.Units.Attributes;

namespace Skyline.Units.Presets;

/// <summary>Switches one skill family for another while a unit holds any of some attributes.</summary>
public sealed class UnitSkillsEnabledStateConfig
{
    public UnitAttribute[] CheckAnyAttribute { get; init; } = [];

    public string DisableSkillFamily { get; init; } = "";

    public string EnableSkillFamily { get; init; } = "";
}
