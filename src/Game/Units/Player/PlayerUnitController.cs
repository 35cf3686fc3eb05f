using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Flow;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Units.Player;

/// <summary>Rebuilds the player's unit for another hero or skin, and heals the squad between fights.</summary>
public sealed class PlayerUnitController(
    SignalBus signalBus,
    IPlayerProvider playerProvider,
    IPlayerFactory playerFactory,
    IHeroesSquadService heroesSquadService,
    IUnitSettings unitSettings) : IInitialize, IDisposable
{
    public void Initialize()
    {
        signalBus.Subscribe<CampaignMissionPreparedSignal>(heroesSquadService.RestoreSquadHealth);
        signalBus.Subscribe<CampaignMissionCompleteStartSignal>(OnCampaignMissionCompleting);
        signalBus.Subscribe<SideMissionPreparedSignal>(heroesSquadService.RestoreSquadHealth);
        signalBus.Subscribe<EncounterStatusChangedSignal>(OnEncounterStatusChanged);
        signalBus.Subscribe<CharacterSkinSelectedSignal>(OnCharacterSkinSelected);
        heroesSquadService.CharacterSelected += NewCharacterSelected;
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<CampaignMissionPreparedSignal>(heroesSquadService.RestoreSquadHealth);
        signalBus.Unsubscribe<CampaignMissionCompleteStartSignal>(OnCampaignMissionCompleting);
        signalBus.Unsubscribe<SideMissionPreparedSignal>(heroesSquadService.RestoreSquadHealth);
        signalBus.Unsubscribe<EncounterStatusChangedSignal>(OnEncounterStatusChanged);
        signalBus.Unsubscribe<CharacterSkinSelectedSignal>(OnCharacterSkinSelected);
        heroesSquadService.CharacterSelected -= NewCharacterSelected;
    }

    private void OnCampaignMissionCompleting() => playerProvider.Player!.Body.Velocity = Vector3.Zero;

    private void OnEncounterStatusChanged(EncounterStatusChangedSignal signal)
    {
        if (signal.Status is EncounterStatus.Fail or EncounterStatus.Complete)
        {
            heroesSquadService.RestoreSquadHealth();
        }
    }

    private void NewCharacterSelected(CharacterId characterId)
    {
        if (playerProvider.Player is { } player && player.Stats.Preset.Id != (UnitId)characterId)
        {
            RebuildCharacter([.. unitSettings.AttributesToSaveForCharacter.Where(player.State.Attributes.Has)]);
        }
    }

    private void OnCharacterSkinSelected() =>
        RebuildCharacter([.. playerProvider.Player!.State.Attributes.Attributes.Except(unitSettings.AttributesToExcludeForSkin)]);

    private void RebuildCharacter(UnitAttribute[] attributes)
    {
        var body = playerProvider.Player!.Body;
        playerFactory.RegeneratePlayer(heroesSquadService.SelectedMember, body.Position, body.Transform!.Rotation);
        var player = playerProvider.Player!;
        player.State.Attributes.TryApply(attributes);
        player.IsActive = true;
    }
}
