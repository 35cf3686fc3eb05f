using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Flow;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units.Attributes;

namespace Skyline.Units.Player;

/// <summary>
/// Rebuilds the player's unit for another hero or skin. Between missions it heals the squad and puts a fallen hero on his feet.
/// </summary>
public sealed class PlayerUnitController(
    SignalBus signalBus, IPlayerProvider playerProvider, IPlayerFactory playerFactory, IHeroesSquadService heroesSquadService)
    : IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        signalBus.Subscribe<CampaignMissionPreparedSignal>(RestoreSquad).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionCompleteStartSignal>(OnCampaignMissionCompleting).AddTo(_subscriptions);
        signalBus.Subscribe<SideMissionPreparedSignal>(RestoreSquad).AddTo(_subscriptions);
        signalBus.Subscribe<SideMissionCompletedSignal>(RevivePlayer).AddTo(_subscriptions);
        signalBus.Subscribe<SideMissionFailedSignal>(RevivePlayer).AddTo(_subscriptions);
        signalBus.Subscribe<EncounterStatusChangedSignal>(OnEncounterStatusChanged).AddTo(_subscriptions);
        signalBus.Subscribe<CharacterSkinSelectedSignal>(OnCharacterSkinSelected).AddTo(_subscriptions);
        heroesSquadService.CharacterSelected += NewCharacterSelected;
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
        heroesSquadService.CharacterSelected -= NewCharacterSelected;
    }

    private static IEnumerable<IActiveSkill> GadgetsOf(IUnit player) =>
        player.CombatManager.ActiveSkills.AllSkills.Where(static skill => skill.Family == SkillFamilies.Gadget);

    private void OnCampaignMissionCompleting()
    {
        playerProvider.Player!.Body.Velocity = Vector3.Zero;
        RevivePlayer();
    }

    private void OnEncounterStatusChanged(EncounterStatusChangedSignal signal)
    {
        if (signal.Status is EncounterStatus.Fail or EncounterStatus.Complete)
        {
            RestoreSquad();
        }
    }

    private void RestoreSquad()
    {
        RevivePlayer();
        heroesSquadService.RestoreSquadHealth();
    }

    private void RevivePlayer() => playerProvider.Player?.DeathHandler.Revive();

    private void NewCharacterSelected(CharacterId characterId)
    {
        if (playerProvider.Player is { } player && player.Stats.Preset.Id != (UnitId)characterId)
        {
            RebuildCharacter(UnitUtils.GetLastingAttributes(player));
        }
    }

    private void OnCharacterSkinSelected()
    {
        var player = playerProvider.Player!;
        var charges = GadgetsOf(player).ToDictionary(static gadget => gadget.Key, static gadget => gadget.Charges);
        RebuildCharacter([.. player.State.Attributes.Attributes.Except(player.Settings.AttributesToExcludeForSkin)]);
        foreach (var gadget in GadgetsOf(playerProvider.Player!))
        {
            // New clothes don't fill it in the midst of a fight.
            gadget.Charges = charges.GetValueOrDefault(gadget.Key, gadget.Charges);
        }
    }

    private void RebuildCharacter(UnitAttribute[] lasting)
    {
        var old = playerProvider.Player!;
        playerFactory.RegeneratePlayer(heroesSquadService.SelectedMember, old.Body.Position, old.Body.Transform!.Rotation);
        var player = playerProvider.Player!;
        player.State.Attributes.TryApply(lasting);
        player.IsActive = true;
        if (player.State.Health.Value <= 0)
        {
            // New clothes don't raise a fallen hero.
            player.State.Attributes.TryApply(UnitAttributesUtility.Dying);
            player.DeathHandler.Death();
        }
    }
}
