using Skyline.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Units.Presets;

namespace Skyline.Skills.Framework.Usage;

/// <summary>Translates what the player bought for a hero into what the hero's unit can do.</summary>
internal sealed class ObtainedSkills(IConfigProviderService configProviderService, ICharacterProvider characterProvider)
{
    private readonly UnitsSkillsDictionary _unitsSkillsDictionary = configProviderService.Get<UnitsSkillsDictionary>() ?? new();

    /// <summary>The hero's own skills come first, then those of each gadget it wears.</summary>
    public IEnumerable<SkillsStorage> Decode(UnitPreset preset)
    {
        if (_unitsSkillsDictionary.GetDecoder(preset).Decoder is not { } decoder)
        {
            return [];
        }

        var hero = characterProvider.Get(new CharacterId(preset.Id));
        return hero.Skills
            .Concat(hero.GadgetSet.EquippedGadgets.SelectMany(static gadget => gadget.Skills))
            .Select(skill => decoder.GetDecodedSkill(skill.Id, skill.Level.Value));
    }
}
