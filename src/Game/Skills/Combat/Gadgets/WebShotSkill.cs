/*
 * Plays shots in a loop: SkillSequence starts an animation, and the events of that animation reach
 * AnimatorEventsListener, which fires the projectiles. While it plays, TryContinue may request
 * another pass through _hasRequestedShot. In volley mode TakeCharge does nothing; instead each
 * volley event subtracts one charge and picks the next target from a list taken when the animation
 * starts. FinalizeSkill resets the state shared by these steps, so that nothing leaks into the
 * next use.
 */
using System.Collections;
using System.Numerics;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Engine.Coroutines;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Input;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>The gadget that shoots balls of web: one for each tap, or every charge in one volley.</summary>
public sealed class WebShotSkill : AbstractActiveSkill<WebShotSkillModel>
{
    private readonly List<SingleWebShootData> _shoots;
    private readonly List<IUnit> _shootAllChargesTargets = [];
    /// <summary>
    /// Keeps the loop in SkillSequence going; set by OnUse for the first shot and by TryContinue
    /// for later ones.
    /// </summary>
    private bool _hasRequestedShot;
    private bool _isShootAllChargesModeActivated;
    private bool _isContinuation;
    /// <summary>
    /// Whether a press was seen since the use began or since the last queued shot.
    /// </summary>
    private bool _wasButtonPress;
    private int _shootAllChargesIndex;

    public WebShotSkill(
        IUnit unit, WebShotSkillModel data, IConfigProviderService configProviderService, IGameFeaturesConfiguration features)
        : base(unit, data, configProviderService)
    {
        // Chosen once, so a later change of the feature setting doesn't affect this instance.
        _shoots = features.IsWebVisible ? data.ShootsWeb : data.ShootsStun;
        RefillOnUpgradeOf(StatsUtility.GADGET_WEB_SHOT_MAX_CHARGES);
    }

    public override int MaxCharges => base.MaxCharges + (int)StatsStorage.GetStat(StatsUtility.GADGET_WEB_SHOT_MAX_CHARGES);

    /// <summary>
    /// The stat is added, so a negative value shortens the cooldown: 10 and -2 give 8.
    /// </summary>
    public override float ChargeCooldown => base.ChargeCooldown + StatsStorage.GetStat(StatsUtility.GADGET_WEB_SHOT_CHARGE_COOLDOWN);

    /// <summary>
    /// Evaluated anew at each read, so a following shot can move on to another target once the
    /// first is stunned.
    /// </summary>
    private IUnit? SelectedTarget => GetPreferredTargets().FirstOrDefault();

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        IsUnlocked(buttonState) && base.IsAvailable(family, buttonState);

    /// <summary>Queues one more shot for a button press that began during this use.</summary>
    public override bool TryContinue(ButtonState buttonState)
    {
        if (!HasCharges)
        {
            return false;
        }

        // The call that records a press never queues a shot itself; a later call with a triggering
        // state does. A button still held from the first shot therefore can't queue another.
        if (!_wasButtonPress || !CanTriggerUse(buttonState))
        {
            _wasButtonPress |= buttonState == ButtonState.Press;
            return false;
        }

        // A use can switch from single shots to a volley, but not back before FinalizeSkill.
        _isShootAllChargesModeActivated |= buttonState == Data.ShootAllChargesButton;
        _hasRequestedShot = true;
        _isContinuation = true;
        _wasButtonPress = false;
        return true;
    }

    protected override void OnBeforeUse(ButtonState buttonState) =>
        _isShootAllChargesModeActivated = buttonState == Data.ShootAllChargesButton;

    protected override void OnUse(ButtonState buttonState)
    {
        _hasRequestedShot = true;
        TryInitTarget(SelectedTarget);
        (SkillTarget as UnitSkillTarget)?.SetBlockCameraRotation(true);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        while (_hasRequestedShot)
        {
            // Turns the hero only while standing still horizontally, so that a moving hero isn't
            // turned away from the direction of movement.
            if (SelectedTarget is { } target && UnitBody.HorizontalVelocity == Vector3.Zero)
            {
                Unit.Movement.LookAtTarget(target.Body.ColliderCenter, ignoreState: true);
            }

            // Only queued shots pay here; the first pass of a use skips this.
            if (_isContinuation)
            {
                TakeCharge();
            }

            // Cleared before the wait, because TryContinue sets them during the animation;
            // clearing them afterwards would lose the request.
            _hasRequestedShot = false;
            _isContinuation = false;
            if (_isShootAllChargesModeActivated)
            {
                // Recharging pauses for the volley, and FinalizeSkill resumes it.
                StopCharging();
                _shootAllChargesTargets.Clear();
                _shootAllChargesTargets.AddRange(GetPreferredTargets());
                yield return StartTrigger(Data.TakeAllAnimation);
            }
            else
            {
                // With a scale of 0.8, an animation of 1 second lets the next shot start after 0.8
                // seconds.
                yield return Wait.Seconds(Unit.Animator.SetTrigger(Data.ShootAnimation) * Data.ShootAnimationDurationScale);
            }
        }

        SkillComplete();
    }

    protected override void TakeCharge()
    {
        if (!_isShootAllChargesModeActivated)
        {
            base.TakeCharge();
        }
    }

    protected override void FinalizeSkill()
    {
        // Has to read the mode before the reset below clears it.
        if (_isShootAllChargesModeActivated)
        {
            StartCharging();
        }

        _hasRequestedShot = _isShootAllChargesModeActivated = _isContinuation = _wasButtonPress = false;
        _shootAllChargesIndex = 0;
        _shootAllChargesTargets.Clear();
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        // Even in volley mode, other events are matched against the single shots. Several shots
        // may share one event, and then all of them fire.
        if (!_isShootAllChargesModeActivated || eventName != Data.TakeAllShootEvent)
        {
            foreach (var shot in _shoots)
            {
                if (shot.EventName == eventName)
                {
                    Shoot(shot, SelectedTarget);
                    GlobalAudioPlayer.PlaySFX(shot.SpawnSound);
                }
            }
        }
        else if (_shootAllChargesTargets.Count > 0 && HasCharges)
        {
            // SubtractCharge is called directly, since TakeCharge does nothing in this mode. The
            // modulo deals charges out in turn: five charges and two targets give 0, 1, 0, 1, 0.
            // With no targets nothing is fired or spent.
            SubtractCharge();
            Shoot(_shoots[0], _shootAllChargesTargets[_shootAllChargesIndex++ % _shootAllChargesTargets.Count]);
        }
    }

    private bool IsUnlocked(ButtonState buttonState) =>
        buttonState != Data.ShootAllChargesButton || StatsStorage.GetStat(StatsUtility.GADGET_WEB_SHOT_SHOOT_ALL_CHARGES_AVAILABLE) > 0f;

    /// <summary>The found targets that are not stunned, or all of them if every one is.</summary>
    private List<IUnit> GetPreferredTargets()
    {
        var found = FoundTargets.Where(static target => target.IsExist).ToList();
        // The pattern matches a list with at least one entry. Of three targets with one stunned,
        // two are returned; with all three stunned, all three.
        return found.FindAll(static target => !UnitUtils.HasAttribute(target, UnitAttributesUtility.Stunned)) is [_, ..] free
            ? free : found;
    }

    private void Shoot(SingleWebShootData shot, IUnit? target)
    {
        var damage = ConstructDamage(shot.Damage);
        // Lengthens only the first reaction of this type; damage without one is left as it is.
        damage.Reactions.Reactions.OfType<WebDisableReactionData>().FirstOrDefault()?.DisableDuration +=
            StatsStorage.GetStat(StatsUtility.GADGET_WEB_SHOT_STUN_DURATION);
        shot.Fire(Unit, damage, target, _isShootAllChargesModeActivated ? Data.ShootAllProjectileExcludeAttributes : null);
    }
}
