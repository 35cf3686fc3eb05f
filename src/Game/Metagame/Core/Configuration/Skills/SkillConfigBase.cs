using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <summary>What hero skills and gadget skills have in common.</summary>
public abstract class SkillConfigBase
{
    public required SkillId Id { get; set; }

    public required string LocalizedNameKey { get; set; }

    public required string LocalizedDescriptionKey { get; set; }

    public VideoClipAssetId? VideoClipId { get; set; }

    public required SpriteAssetId IconId { get; set; }

    public required SpriteAssetId PreviewIconId { get; set; }

    /// <summary>Hidden skills are excluded from lookups.</summary>
    public bool IsHidden { get; set; }

    /// <summary>The skills that this one opens in the skill tree.</summary>
    public List<SkillId> UnlockSkills { get; set; } = [];

    /// <summary>The input combo shown for the skill.</summary>
    public List<SkillComboItemData> ComboSequence { get; set; } = [];

    public List<SkillLevelConfig> Levels { get; set; } = [];

    public SkillLevelConfig GetLevelConfig(int level) => Levels.GetSingle(entry => entry.Level == level, "with level", level);
}
