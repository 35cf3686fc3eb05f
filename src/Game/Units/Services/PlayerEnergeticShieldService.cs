/*
 * Holds the player's shield charges, which are filled in battle, spent one per absorbed hit and
 * filled again after a cooldown. Each spawned player is followed through its attribute changes:
 * FollowBattle starts the Refill coroutine when battle begins, and stops it and clears the charges
 * when battle ends. TryAbsorbHits spends a charge and may strike back through Reflect. Changes of
 * the charges pass through the AbsorbHits setter, which raises the event and starts the cooldown.
 */
using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using Skyline.Utilities.Coroutines;

namespace Skyline.Units.Services;

/// <inheritdoc cref="IPlayerEnergeticShieldService"/>
public sealed class PlayerEnergeticShieldService : IPlayerEnergeticShieldService
{
    private readonly IPlayerProvider _playerProvider;
    private readonly ICombatMessagesReceiver _combatMessagesReceiver;
    private readonly IHighlightUnitEffectService _highlightUnitEffectService;
    private readonly ICoroutineContainer _battleRoutine = new CoroutineContainer();
    private UnitPreset? _skillOwnerPreset;
    private IUnit? _unit;
    private double _allowToApplyHitsTime;
    private bool _lastInBattle;
    private float _shieldCooldown;
    private int _shieldStrength;
    private bool _shouldBeReflected;
    private DamageObject? _reflectionDamage;
    private int _breakPriority;

    public PlayerEnergeticShieldService(
        IPlayerProvider playerProvider,
        ICombatMessagesReceiver combatMessagesReceiver,
        IHighlightUnitEffectService highlightUnitEffectService)
    {
        _playerProvider = playerProvider;
        _combatMessagesReceiver = combatMessagesReceiver;
        _highlightUnitEffectService = highlightUnitEffectService;
        playerProvider.OnSpawnPlayer += FollowPlayer;
    }

    public event Action<int>? OnAbsorbHitChanged;

    public int AbsorbHits
    {
        get;
        private set
        {
            // Without this check, clearing an empty shield at the end of a battle would start the
            // cooldown again.
            if (field == value)
            {
                return;
            }

            field = value;
            OnAbsorbHitChanged?.Invoke(value);
            if (value < 1)
            {
                // Reaching 0 by a hit or by the end of battle fixes the next refill time: at game
                // time 100 with a cooldown of 8, it is 108. A later UpdateStats does not move it.
                _allowToApplyHitsTime = Runtime.Current.Clock.GameTime + _shieldCooldown;
            }
        }
    }

    public void SetPlayer(UnitPreset? skillOwnerPreset) => _skillOwnerPreset = skillOwnerPreset;

    public void UpdateStats(
        float shieldCooldown, int shieldStrength, bool shouldBeReflected, int breakPriority, DamageObject reflectionDamage)
    {
        // Charges already held stay as they are; a new strength counts from the next refill.
        _shieldCooldown = shieldCooldown;
        _shieldStrength = shieldStrength;
        _shouldBeReflected = shouldBeReflected;
        _breakPriority = breakPriority;
        _reflectionDamage = reflectionDamage;
    }

    public bool TryAbsorbHits(IUnit unit, DamageObject receivedDamage)
    {
        if (unit.Team != UnitType.Player || AbsorbHits < 1)
        {
            return false;
        }

        var inflictor = receivedDamage.TemporaryData.Inflictor;
        _combatMessagesReceiver.BuildMessage(unit, CombatMessageType.Block, 0, inflictor);
        AbsorbHits--;
        // Ranged hits and hits without an inflictor still cost a charge, but are not answered.
        if (_shouldBeReflected && inflictor is not null && !receivedDamage.HasAttributes(DamageAttributesUtility.Ranged))
        {
            Reflect(inflictor);
        }

        return true;
    }

    private void Reflect(IUnit inflictor)
    {
        var player = _playerProvider.Player!;
        // The reflection damage is set by then: before UpdateStats the strength is 0 and the
        // reflect flag false, so no hit gets this far.
        var damage = new DamageObject(_reflectionDamage!);
        damage.TemporaryData.Inflictor = player;
        damage.TemporaryData.Priority = _breakPriority;
        player.CombatManager.SendDamage(damage, [inflictor]);
        _highlightUnitEffectService.StartEffect(inflictor);
    }

    private void FollowPlayer(IUnit player)
    {
        if (_unit is not null)
        {
            // FollowBattle reads _unit, so a change on the former unit must no longer trigger a
            // check of the new one.
            _unit.State.Attributes.OnAttributesChanged -= FollowBattle;
        }

        _unit = player;
        player.State.Attributes.OnAttributesChanged += FollowBattle;
    }

    private void FollowBattle()
    {
        var inBattle = UnitUtils.HasAttribute(_unit!, UnitAttributesUtility.InBattle);
        // The event comes for any attribute; only a switch into or out of battle may pass, or
        // Refill would be started anew each time.
        if (inBattle == _lastInBattle)
        {
            return;
        }

        _lastInBattle = inBattle;
        if (inBattle)
        {
            _battleRoutine.Start(Refill());
        }
        else
        {
            _battleRoutine.Stop();
            AbsorbHits = 0;
        }
    }

    private IEnumerator Refill()
    {
        while (true)
        {
            var isOwnerInPlay = _skillOwnerPreset is not null && _playerProvider.Player!.Stats.Preset == _skillOwnerPreset;
            // Checked each frame, because the owner can come into play or the cooldown can end at
            // any time during the battle.
            if (AbsorbHits < 1 && isOwnerInPlay && Runtime.Current.Clock.GameTime >= _allowToApplyHitsTime)
            {
                AbsorbHits = _shieldStrength;
            }

            yield return null;
        }
    }
}
