using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skills;

/// <inheritdoc cref="IGadgetSkillTreeModel"/>
public sealed class GadgetSkillTreeModel(IGadgetSkillConfiguration gadgetSkillConfiguration)
    : SkillTreeModelBase<Gadget>(gadgetSkillConfiguration, new GadgetComparer()), IGadgetSkillTreeModel
{
    private readonly IGadgetSkillConfiguration _gadgetSkillConfiguration = AssertUtils.Required(gadgetSkillConfiguration);

    public override bool CanObtainSkill(Gadget gadget, SkillId skillId) =>
        IsOf(gadget, skillId) && base.CanObtainSkill(gadget, skillId);

    public IReadOnlyList<SkillSlot> GetRootSkills(Gadget gadget)
    {
        AssertUtils.NotNull(gadget, nameof(gadget));
        return GetRootSkills(gadget, isUnlocked: true);
    }

    public override IReadOnlyList<SkillSlot> GetChildSkills(Gadget gadget, SkillId skillId) =>
        IsOf(gadget, skillId) ? base.GetChildSkills(gadget, skillId) : [];

    protected override IReadOnlyList<SkillId> GetAllSkillIds(Gadget gadget) => _gadgetSkillConfiguration.GetAllSkills(gadget.Id);

    private bool IsOf(Gadget gadget, SkillId skillId)
    {
        AssertUtils.NotNull(gadget, nameof(gadget));
        return _gadgetSkillConfiguration.GetGadget(skillId) == gadget.Id;
    }
}
