using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>One hero.</summary>
public sealed class CharacterConfig
{
    public required CharacterId Id { get; set; }

    /// <summary>Changes nothing: a hero's blows are scaled by the stat "baseDamageMultiplier" of his level.</summary>
    public float BaseDamage { get; set; }

    public required List<CharacterLevelConfig> Levels { get; set; }

    /// <summary>Hidden heroes are excluded from lookups.</summary>
    public bool IsHidden { get; set; }

    /// <summary>What the hero can do from the start.</summary>
    public required List<SkillId> DefaultSkills { get; set; }

    public required CharacterSkinId DefaultSkin { get; set; }

    public required List<VideoClipAssetId> CharacterPreviewVideo { get; set; }

    public CharacterLevelConfig GetLevelConfig(int level) => Levels.GetSingle(entry => entry.Level == level, "with level", level);
}

/// <summary>All heroes.</summary>
public sealed class CharacterSetConfig : ConfigurationAssetList<CharacterConfig>;
