using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Goals;

/// <inheritdoc cref="ICharacterSkinGoalFactory"/>
public sealed class CharacterSkinGoalFactory(IGameConfigProvider gameConfigProvider) : ICharacterSkinGoalFactory
{
    private readonly IGameConfigProvider _gameConfigProvider = AssertUtils.Required(gameConfigProvider);

    public IGoal Create(CharacterSkinId characterSkinId, GoalState goalState)
    {
        AssertUtils.NotEmpty(characterSkinId, nameof(characterSkinId));
        AssertUtils.NotNull(goalState, nameof(goalState));

        var unlocker = _gameConfigProvider.Get().GetCharacterSkinUnlockerConfig(characterSkinId);
        return (unlocker as CharacterSkinGoalUnlockerConfig)?.Goal switch
        {
            CompleteMissionGoalConfig goal => new CompleteMissionGoal(goal.Target, goalState),
            OpenLootBoxGoalConfig goal => new OpenLootBoxGoal(goal.Target, goalState, goal.LootBoxType, goal.DistrictId),
            KillEnemyGoalConfig goal => new KillEnemyGoal(goal.Target, goalState),
            null => throw new InvalidOperationException(
                $"The character skin unlocker configuration for skin {characterSkinId} doesn't contains goal configuration."),
            var goal => throw new NotImplementedException($"The goal configuration of type {goal.GetType().Name} is not supported."),
        };
    }
}
