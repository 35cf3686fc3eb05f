using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Gadgets;

/// <inheritdoc cref="IGadgetProvider"/>
public sealed class GadgetProvider(ICharacterProvider characterProvider, IGadgetSkillConfiguration gadgetSkillConfiguration)
    : IGadgetProvider
{
    private readonly ICharacterProvider _characterProvider = AssertUtils.Required(characterProvider);
    private readonly IGadgetSkillConfiguration _gadgetSkillConfiguration = AssertUtils.Required(gadgetSkillConfiguration);

    public Gadget? Find(GadgetId gadgetId) => _characterProvider.Find(gadgetId)?.GadgetSet.FindGadget(gadgetId);

    public Gadget? Find(SkillId skillId) =>
        _gadgetSkillConfiguration.IsExists(skillId) ? Find(_gadgetSkillConfiguration.GetGadget(skillId)) : null;
}
