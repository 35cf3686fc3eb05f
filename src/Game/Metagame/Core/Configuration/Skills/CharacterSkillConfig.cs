using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <summary>One skill of a hero.</summary>
public sealed class CharacterSkillConfig : SkillConfigBase
{
    public required CharacterId CharacterId { get; set; }

    public bool IsUltimate { get; set; }
}

/// <summary>All skills of all heroes.</summary>
public sealed class CharacterSkillSetConfig : ConfigurationAssetList<CharacterSkillConfig>;
