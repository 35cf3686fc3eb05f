using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Goals;
using Skyline.Metagame.Features.Metrics;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skins;

/// <summary>The conditions under which the player may have each skin, and how far they are met.</summary>
public sealed class CharacterSkinUnlockerSet(
    CharacterSkinUnlockerSetState state,
    ICharacterSkinGoalFactory characterSkinGoalFactory,
    ICharacterSkinConfiguration characterSkinConfiguration)
{
    private readonly CharacterSkinUnlockerSetState _state = AssertUtils.Required(state);
    private readonly ICharacterSkinGoalFactory _characterSkinGoalFactory = AssertUtils.Required(characterSkinGoalFactory);
    private readonly ICharacterSkinConfiguration _characterSkinConfiguration = AssertUtils.Required(characterSkinConfiguration);

    public IReadOnlyList<ICharacterSkinUnlocker> Unlockers => [.. _characterSkinConfiguration.GetAllSkinUnlockers().Select(UnlockerOf)];

    public ICharacterSkinUnlocker? FindUnlocker(CharacterSkinId characterSkinId)
    {
        AssertUtils.NotEmpty(characterSkinId, nameof(characterSkinId));
        return Unlockers.FirstOrDefault(unlocker => unlocker.CharacterSkinId == characterSkinId);
    }

    /// <summary>Passes the metric to every unlocker and returns whether any counted it.</summary>
    public bool ConsumeMetric(IGameMetric metric)
    {
        AssertUtils.NotNull(metric, nameof(metric));

        var isChanged = false;
        foreach (var unlocker in Unlockers.OfType<IConsumeGameMetricUnlocker>())
        {
            isChanged |= unlocker.ConsumeMetric(metric);
        }

        return isChanged;
    }

    /// <summary>Adds unlockers for skins that are new in the configuration.</summary>
    public void Refresh()
    {
        foreach (var configuration in _characterSkinConfiguration.GetAllSkinUnlockers())
        {
            var skinId = configuration.CharacterSkinId;
            switch (configuration)
            {
                case CharacterSkinGoalUnlockerConfig when !_state.GoalUnlockers.Exists(saved => saved.CharacterSkinId == skinId):
                    _state.GoalUnlockers.Add(new() { CharacterSkinId = skinId });
                    break;
                case CharacterSkinProgressionRewardUnlockerConfig
                    when !_state.ProgressionRewardUnlockers.Exists(saved => saved.CharacterSkinId == skinId):
                    _state.ProgressionRewardUnlockers.Add(new() { CharacterSkinId = skinId });
                    break;
            }
        }
    }

    private CharacterSkinUnlocker UnlockerOf(ICharacterSkinUnlockerConfig configuration) => configuration switch
    {
        CharacterSkinGoalUnlockerConfig goal => new CharacterSkinGoalUnlocker(
            _state.GoalUnlockers.First(saved => saved.CharacterSkinId == goal.CharacterSkinId), goal, _characterSkinGoalFactory),
        CharacterSkinProgressionRewardUnlockerConfig reward => new CharacterSkinProgressionRewardUnlocker(
            _state.ProgressionRewardUnlockers.First(saved => saved.CharacterSkinId == reward.CharacterSkinId), reward),
        CharacterSkinEmptyUnlockerConfig => new CharacterSkinEmptyUnlocker(configuration.CharacterSkinId),
        _ => throw new NotImplementedException(
            $"The character skin unlocker configuration of type {configuration.GetType().Name} is not supported."),
    };
}
