using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Steps;

/// <summary>The hero that a mission prefers; null keeps the current one.</summary>
public sealed record TrySetCharacterPhaseConfig(CharacterId? CharacterId) : IPhaseConfig;

/// <summary>Asks the squad for a hero and completes whatever the answer.</summary>
public sealed class TrySetCharacterPhase(TrySetCharacterPhaseConfig config, IHeroesSquadService squad)
    : FunctionPhase<TrySetCharacterPhaseConfig>(config)
{
    protected override void OnEnter()
    {
        if (Config.CharacterId is { } hero)
        {
            squad.TrySelectMember(hero);
        }

        CompletePhase();
    }
}
