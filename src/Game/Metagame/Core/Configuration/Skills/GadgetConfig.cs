using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <summary>One gadget of a hero.</summary>
public sealed class GadgetConfig
{
    public required GadgetId Id { get; set; }

    /// <summary>A hero equips at most one gadget of a family.</summary>
    public required GadgetFamilyId FamilyId { get; set; }

    public required CharacterId CharacterId { get; set; }

    /// <summary>What the gadget can do from the start.</summary>
    public required List<SkillId> DefaultSkills { get; set; }
}

/// <summary>All gadgets.</summary>
public sealed class GadgetSetConfig : ConfigurationAssetList<GadgetConfig>;
