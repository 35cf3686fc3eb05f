using Skyline.Presentation.Webs;
using Skyline.Units;

namespace Skyline.Skills.Combat.Webs;

/// <summary>A skill to which another web skill can hand its enemy and its strand.</summary>
public interface IWebSkill
{
    IUnit? SelectedEnemy { get; }

    /// <summary>Starts the skill, which takes over the strand.</summary>
    void Use(IUnit targetUnit, IWebRenderer? webRope);

    /// <summary>Sets the enemy against which availability is judged.</summary>
    void SetTarget(IUnit? targetUnit);
}
