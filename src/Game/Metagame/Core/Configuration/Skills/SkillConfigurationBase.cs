/*
 * Answers the questions common to hero and gadget skills. Derived classes supply the catalogue:
 * GetSkillConfig finds one skill for the property lookups, and SkillSet lists them all for
 * IsExists. Both must refer to the same catalogue, or a skill could exist without being readable.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Prices;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <inheritdoc cref="ISkillConfigurationBase"/>
public abstract class SkillConfigurationBase(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), ISkillConfigurationBase
{
    /// <summary>The catalogue that this view serves.</summary>
    protected abstract IReadOnlyList<SkillConfigBase> SkillSet { get; }

    public IReadOnlyList<SkillId> GetChildSkills(SkillId skillId) => GetSkillConfig(skillId).UnlockSkills;

    /// <summary>
    /// The highest level number, whatever the order of the entries; a skill without levels throws.
    /// </summary>
    public int GetMaxLevel(SkillId skillId) => GetSkillConfig(skillId).Levels.Max(entry => entry.Level);

    /// <summary>
    /// The price is stored with the level being left: going from 2 to 3 costs what the entry for
    /// level 2 says.
    /// </summary>
    public IPrice GetLevelUpPrice(SkillId skillId, int currentLevel) => GetSkillConfig(skillId).GetLevelConfig(currentLevel).LevelUpPrice;

    public bool IsExists(SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId, nameof(skillId));
        // A hidden skill counts as not existing.
        return SkillSet.Any(skill => !skill.IsHidden && skill.Id == skillId);
    }

    public string GetLocalizedNameKey(SkillId skillId) => GetSkillConfig(skillId).LocalizedNameKey;

    public string GetLocalizedDescriptionKey(SkillId skillId) => GetSkillConfig(skillId).LocalizedDescriptionKey;

    public VideoClipAssetId? GetVideoClipId(SkillId skillId) => GetSkillConfig(skillId).VideoClipId;

    public SpriteAssetId GetIconId(SkillId skillId) => GetSkillConfig(skillId).IconId;

    public SpriteAssetId GetPreviewIconId(SkillId skillId) => GetSkillConfig(skillId).PreviewIconId;

    public IReadOnlyList<SkillComboItemData> GetComboSequence(SkillId skillId) => GetSkillConfig(skillId).ComboSequence;

    protected abstract SkillConfigBase GetSkillConfig(SkillId skillId);
}
