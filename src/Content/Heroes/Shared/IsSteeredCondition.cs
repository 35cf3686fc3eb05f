using Skyline.Units;
using Skyline.Units.Conditions;

namespace Skyline.Content.Heroes.Shared;

/// <summary>Passes while the player can make the unit act, so not during a talk.</summary>
internal sealed class IsSteeredCondition : IUnitCondition
{
    public bool IsPassed(IUnit unit) => !unit.State.DisableSkillInput;
}
