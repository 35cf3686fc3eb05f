using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Skills;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Gadgets;

/// <inheritdoc cref="IGadgetFactory"/>
public sealed class GadgetFactory(ISkillFactory skillFactory, IGadgetConfiguration gadgetConfiguration) : IGadgetFactory
{
    private readonly ISkillFactory _skillFactory = AssertUtils.Required(skillFactory);
    private readonly IGadgetConfiguration _gadgetConfiguration = AssertUtils.Required(gadgetConfiguration);

    public Gadget Create(GadgetId gadgetId)
    {
        AssertUtils.NotEmpty(gadgetId, nameof(gadgetId));

        var gadget = Create(new GadgetState { Id = gadgetId });
        foreach (var skillId in gadget.DefaultSkills)
        {
            gadget.AddSkill(skillId, level: 1);
        }

        return gadget;
    }

    public Gadget Create(GadgetState gadgetState) =>
        new(AssertUtils.Required(gadgetState), _skillFactory, _gadgetConfiguration);
}
