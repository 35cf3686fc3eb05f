using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <summary>Reads the skills of one kind of owner.</summary>
public interface ISkillConfigurationBase
{
    /// <summary>The skills that this one opens in the skill tree.</summary>
    IReadOnlyList<SkillId> GetChildSkills(SkillId skillId);

    int GetMaxLevel(SkillId skillId);

    IPrice GetLevelUpPrice(SkillId skillId, int currentLevel);

    bool IsExists(SkillId skillId);

    string GetLocalizedNameKey(SkillId skillId);

    string GetLocalizedDescriptionKey(SkillId skillId);

    VideoClipAssetId? GetVideoClipId(SkillId skillId);

    SpriteAssetId GetIconId(SkillId skillId);

    SpriteAssetId GetPreviewIconId(SkillId skillId);

    IReadOnlyList<SkillComboItemData> GetComboSequence(SkillId skillId);
}
