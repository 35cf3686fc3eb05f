using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Skills;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Gadgets;

/// <summary>An item of a hero, with skills of its own.</summary>
public sealed class Gadget(GadgetState state, ISkillFactory skillFactory, IGadgetConfiguration gadgetConfiguration)
    : SkillOwner(state, skillFactory), IHasState<GadgetState>
{
    private readonly IGadgetConfiguration _gadgetConfiguration = AssertUtils.Required(gadgetConfiguration);

    public GadgetState State { get; } = state;

    public GadgetId Id => State.Id;

    /// <summary>A hero wears one gadget of each family.</summary>
    public GadgetFamilyId FamilyId => _gadgetConfiguration.GetFamily(Id);

    public IReadOnlyList<SkillId> DefaultSkills => _gadgetConfiguration.GetDefaultSkills(Id);

    /// <summary>What the gadget does in the first place.</summary>
    public Skill? FirstDefaultSkill => FindSkill(DefaultSkills[0]);

    protected override IEnumerable<SkillState> AllSkillStates => State.Skills;
}
