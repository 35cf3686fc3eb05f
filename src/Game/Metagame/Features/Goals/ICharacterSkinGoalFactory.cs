using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Features.Goals;

/// <summary>Makes the goals that unlock skins.</summary>
public interface ICharacterSkinGoalFactory
{
    IGoal Create(CharacterSkinId characterSkinId, GoalState goalState);
}
