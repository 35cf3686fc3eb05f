/*
 * Makes sure a given hero is selected before the mission goes on. If he already is, or the squad
 * refuses, the phase completes inside OnEnter; otherwise OnPlayerSpawned completes it later.
 */
using System.Collections;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Steps;

/// <summary>The hero that the following phases need.</summary>
public sealed record SelectSquadMemberPhaseConfig(CharacterId CharacterId) : IPhaseConfig;

/// <summary>Switches to a hero and completes once the player has spawned, or at once if the squad refuses.</summary>
public sealed class SelectSquadMemberPhase(SelectSquadMemberPhaseConfig config, IHeroesSquadService squad, IPlayerProvider playerProvider)
    : FunctionPhase<SelectSquadMemberPhaseConfig>(config)
{
    public override IEnumerator Clear()
    {
        // Covers a mission cleared during the wait; removing a handler that is not attached does
        // nothing.
        playerProvider.OnSpawnPlayer -= OnPlayerSpawned;
        return base.Clear();
    }

    protected override void OnEnter()
    {
        if (squad.SelectedMember.CharacterId == Config.CharacterId)
        {
            CompletePhase();
            return;
        }

        // Subscribed before the request, so a spawn raised during TrySelectMember is not missed.
        playerProvider.OnSpawnPlayer += OnPlayerSpawned;
        if (squad.TrySelectMember(Config.CharacterId) != SelectSquadHeroResponse.Success)
        {
            playerProvider.OnSpawnPlayer -= OnPlayerSpawned;
            CompletePhase();
        }
    }

    private void OnPlayerSpawned(IUnit player)
    {
        // Detached first, so a later respawn cannot complete the phase again.
        playerProvider.OnSpawnPlayer -= OnPlayerSpawned;
        CompletePhase();
    }
}
