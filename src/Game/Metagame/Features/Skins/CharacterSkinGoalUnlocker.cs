using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Goals;
using Skyline.Metagame.Features.Metrics;

namespace Skyline.Metagame.Features.Skins;

/// <summary>Unlocks a skin when a goal is reached.</summary>
public sealed class CharacterSkinGoalUnlocker(
    CharacterSkinGoalUnlockerState state, CharacterSkinGoalUnlockerConfig configuration, ICharacterSkinGoalFactory goalFactory)
    : CharacterSkinUnlocker(state.CharacterSkinId), IConsumeGameMetricUnlocker
{
    public IGoal Goal { get; } = goalFactory.Create(state.CharacterSkinId, state.Goal);

    public SpriteAssetId GoalIconId => configuration.GoalIconId;

    public LocalizationId GoalLocalizedDescriptionKey => configuration.GoalLocalizedDescriptionKey;

    public override bool CanUnlock => Goal.IsReached;

    public bool ConsumeMetric(IGameMetric metric) => Goal.ConsumeMetric(metric);
}
