using Skyline.Units;
using Skyline.Units.Conditions;
using Skyline.Units.States;

namespace Skyline.Content.Heroes.Shared;

/// <summary>Passes while the player can make the unit act, so not during a talk.</summary>
internal sealed class IsSteeredCondition : IUnitCondition
{
    public bool IsPassed(IUnit unit) => unit.State.Control != UnitControl.Talk;
}
