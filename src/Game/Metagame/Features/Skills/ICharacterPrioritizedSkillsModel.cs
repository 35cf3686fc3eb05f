using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Proposes skills that the player's heroes could obtain now.</summary>
public interface ICharacterPrioritizedSkillsModel
{
    IReadOnlyList<Skill> GetAvailablePrioritizedSkills(
        CharacterSet characterSet, SkillPriorityOrder skillPriorityOrder, int skillCount);
}
