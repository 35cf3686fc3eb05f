using Skyline.Units.Presets;

namespace Skyline.Skills.Framework.Usage;

/// <summary>What one kind of unit makes of skills.</summary>
public sealed class UnitSkillsDecoder
{
    public UnitPreset? Preset { get; init; }

    public SkillsDecoderConfiguration? Decoder { get; init; }

    public ActiveSkillsUsageSequence ActiveSkillsSequence { get; init; } = new();

    public SkillsResources ActiveSkillsResources { get; init; } = new();
}
