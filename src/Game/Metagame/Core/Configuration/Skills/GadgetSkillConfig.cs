using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <summary>One skill of a gadget.</summary>
public sealed class GadgetSkillConfig : SkillConfigBase
{
    public required GadgetId GadgetId { get; set; }
}

/// <summary>All skills of all gadgets.</summary>
public sealed class GadgetSkillSetConfig : ConfigurationAssetList<GadgetSkillConfig>;
