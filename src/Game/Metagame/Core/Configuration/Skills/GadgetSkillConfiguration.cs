/*
 * Serves the skills of gadgets. It binds the common lookups of the base class to the gadget skill
 * catalogue and adds the link between skills and gadgets.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <inheritdoc cref="IGadgetSkillConfiguration"/>
public sealed class GadgetSkillConfiguration(IGameConfigProvider gameConfigProvider)
    : SkillConfigurationBase(gameConfigProvider), IGadgetSkillConfiguration
{
    protected override IReadOnlyList<SkillConfigBase> SkillSet => Config.GadgetSkillSet;

    public GadgetId GetGadget(SkillId skillId) => Config.GetGadgetSkillConfig(skillId).GadgetId;

    public IReadOnlyList<SkillId> GetAllSkills(GadgetId gadgetId)
    {
        AssertUtils.NotEmpty(gadgetId, nameof(gadgetId));
        // Hidden skills are left out, and a gadget without visible skills gives an empty list.
        return [.. Config.GadgetSkillSet.Where(skill => !skill.IsHidden && skill.GadgetId == gadgetId).Select(skill => skill.Id)];
    }

    protected override SkillConfigBase GetSkillConfig(SkillId skillId) => Config.GetGadgetSkillConfig(skillId);
}
