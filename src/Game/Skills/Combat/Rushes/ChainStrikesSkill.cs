using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.States;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Services;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Leaps from enemy to enemy for as long as the player presses in time and nobody blocks.</summary>
public sealed class ChainStrikesSkill(
    IUnit unit,
    ChainStrikesSkillModel data,
    IConfigProviderService configProviderService,
    ICombatMessagesReceiver combatMessagesReceiver,
    SignalBus signalBus)
    : AbstractActiveSkill<ChainStrikesSkillModel>(unit, data, configProviderService)
{
    /// <summary>How far a leap without a target goes.</summary>
    private const float DefaultDistance = 5f;

    private readonly List<IUnit> _hitUnits = [];
    private IUnit? _target;
    private int _jumps;
    private bool _allowContinue;
    private bool _damageWasSend;
    private double _allowedContinueTime;

    private bool AllowJumpToTarget => _jumps < Data.JumpsCount && _allowContinue && _damageWasSend;

    public override bool TryContinue(ButtonState buttonState)
    {
        var isAccepted = buttonState == ButtonState.Press && Runtime.Current.Clock.GameTime >= _allowedContinueTime;
        _allowContinue |= isAccepted;
        return isAccepted;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        _allowContinue = _damageWasSend = true;
        combatMessagesReceiver.OnMessageReceived += HandleDamage;
        TryInitTarget(_target = FindTarget());
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        var pattern = RandomUtility.GetRandom(Data.AnimationsPatterns);
        while (AllowJumpToTarget && Unit.State.IsOnGround)
        {
            yield return Leap(GetJumpData(Data.Jumps[pattern[_jumps % pattern.Count]]));
            if (_target is { } struck)
            {
                _hitUnits.Add(struck);
                _target = FindTarget();
            }

            _jumps++;
            _damageWasSend |= _target is null;
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        _target = null;
        _jumps = 0;
        _hitUnits.Clear();
        combatMessagesReceiver.OnMessageReceived -= HandleDamage;
        UnitUtils.RestoreLayer(Unit);
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            var damage = ConstructDamage(Data.Jump.StrikeDamage);
            damage.Data.Damage = Data.JumpDamages[Math.Min(_jumps, Data.JumpDamages.Count - 1)];
            Unit.SendDamageTo(_target, damage);
        }
    }

    private IEnumerator Leap(JumpData jump)
    {
        if (_jumps > 0 && _target is not null)
        {
            UnitUtils.UseSkillLayer(UnitBody);
        }
        else
        {
            UnitUtils.RestoreLayer(Unit);
        }

        StateMachine.Enter<TurnToTarget, SceneObject?>(_target?.Body.Transform);
        signalBus.Fire(new ShowHitsDamageSignal(_jumps, Data.JumpsCount, Data.DamageMultiplierStep * _jumps + 1f));
        _damageWasSend = false;
        if (_jumps == 0)
        {
            yield return Play(jump.JumpPrepareTrigger);
        }

        _allowContinue = false;
        _allowedContinueTime = Runtime.Current.Clock.GameTime + Unit.Animator.GetDuration(jump.JumpTrigger) * Data.AllowContinueAfter;
        yield return StateMachine.Enter<CurveJumpState, JumpData, ITargetPositionProvider>(jump, BuildTargetPositionProvider()).Play();
        yield return Play(jump.JumpDamageTrigger);
    }

    private IEnumerator Play(AnimatorTriggerInfo animation) => StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(animation).Play();

    private IUnit? FindTarget() => UnitSearcher.GetUnits().OfType<IUnit>().FirstOrDefault(enemy => !_hitUnits.Contains(enemy));

    private JumpData GetJumpData(JumpData animations)
    {
        var distance = _target is null ? DefaultDistance : UnitUtils.DistanceBetweenColliders(Unit, _target);
        return (distance > Data.ShortJumpDistance ? Data.Jump : Data.ShortJump) with
        {
            JumpPrepareTrigger = animations.JumpPrepareTrigger,
            JumpTrigger = animations.JumpTrigger,
            JumpDamageTrigger = animations.JumpDamageTrigger,
        };
    }

    private ITargetPositionProvider BuildTargetPositionProvider() => _target is { IsExist: true } target
        ? new TargetPositionProvider(target.Body.Transform).SetOffset(UnitBody.Forward * -(UnitBody.Radius + target.Body.Radius))
        : new TargetPositionProvider(UnitBody.Position + UnitBody.Forward * DefaultDistance);

    private void HandleDamage(CombatMessageData message)
    {
        if (message.Sender == Unit && message.Handler == _target)
        {
            _damageWasSend = message.Condition.CombatMessageType != CombatMessageType.Block;
        }
    }
}
