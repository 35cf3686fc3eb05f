using Skyline.Units.Presets;

namespace Skyline.Skills.Framework.Usage;

/// <summary>What the skills that a hero owns mean for its unit.</summary>
public sealed class UnitsSkillsDictionary
{
    public UnitSkillsDecoder DefaultDecoder { get; init; } = new();

    public List<UnitSkillsDecoder> SkinDecoders { get; init; } = [];

    public UnitSkillsDecoder GetDecoder(UnitPreset preset) =>
        SkinDecoders.Find(decoder => decoder.Preset?.SecretUniqueKey == preset.SecretUniqueKey) ?? DefaultDecoder;
}
