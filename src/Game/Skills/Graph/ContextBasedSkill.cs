/*
 * Runs a skill as two coroutine walks over a graph copy rented for the unit. The constructor fills
 * the variables that stay fixed; OnUse refreshes the button and targets, then starts the main
 * walk, whose end leads to SkillComplete. Interrupt swaps that walk for the interrupt walk, after
 * which OnInterrupt marks the skill as failed. Meanwhile input and animator events only feed the
 * context, and the graph decides what they mean.
 */
using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Graph;

/// <summary>
/// A skill that walks a graph. It feeds its inputs into the graph's variables, and stays in use until an interrupt walk has ended.
/// </summary>
public sealed class ContextBasedSkill : AbstractActiveSkill<ContextBasedSkillModel>
{
    private readonly CoroutineContainer _interruption = new();
    private readonly ISkillContext _context;
    private readonly IInputManager _inputManager;
    private readonly Vector2SharedVariable? _joystick;
    private readonly ButtonStateSharedVariable? _button;
    private IDisposable? _inputListener;

    public ContextBasedSkill(
        IUnit unit, ContextBasedSkillModel model, ISkillContextPool pool, IGameFeaturesConfiguration featuresConfiguration,
        IConfigProviderService configProviderService, IInputManager inputManager)
        : base(unit, model, configProviderService)
    {
        _inputManager = inputManager;
        _context = pool.Rent(unit, model.Context);
        _context.Init(this);
        // Looked up once, as input may write them often. A graph without the variable gives null,
        // and its input is then dropped; one of another type makes the cast throw.
        _joystick = (Vector2SharedVariable?)_context.GetVariable(SkillVariableNames.Joystick);
        _button = (ButtonStateSharedVariable?)_context.GetVariable(SkillVariableNames.Button);
        SetVariable(SkillVariableNames.Unit, unit);
        SetVariable(SkillVariableNames.ValidRange, model.UsageRange);
        SetVariable(SkillVariableNames.AutoRun, featuresConfiguration.IsAutoMoveToEnemyEnabled);
    }

    public override bool TryContinue(ButtonState buttonState)
    {
        // The press only reaches the graph's variable; the caller gets false in every case.
        _button?.Value = buttonState;
        return false;
    }

    public override void Interrupt()
    {
        if (!IsUsed)
        {
            return;
        }

        if (Data.TakeChargeOnComplete)
        {
            TakeCharge();
        }

        if (AllowRun)
        {
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
        }

        // The main walk stops before the interrupt walk starts, or it could go on to SkillComplete
        // beside it.
        StopSkillSequence();
        _interruption.Start(InterruptSequence());
        _inputListener?.Dispose();
    }

    protected override void OnUse(ButtonState buttonState)
    {
        // After a reset, the last use's interrupt walk may still be running.
        _interruption.Stop();
        _inputListener = _inputManager.Input.Subscribe(ListenInput);
        SpendAttackPower();
        UnregisterAnimatorEvents();
        RegisterAnimatorEvents();
        _button?.Value = UseTrigger;
        // The graph gets a list of its own, so emptying FoundTargets in StopListening leaves the
        // variable's list as it was.
        SetVariable(SkillVariableNames.Targets, FoundTargets.Cast<AbstractUnit>().ToList());
        StartSkillSequence();
        TryInitTarget(FoundTargets is [var first, ..] ? first : null);
    }

    protected override IEnumerator SkillSequence()
    {
        yield return _context.OnUpdate();
        if (Unit.IsExist)
        {
            SkillComplete();
        }
        else
        {
            // Without its unit the skill doesn't complete; only the input subscription, which
            // would otherwise outlive the walk, is dropped.
            _inputListener?.Dispose();
        }
    }

    protected override void AnimatorEventsListener(string eventName) => _context.HandleAnimatorEvent(eventName);

    protected override void OnSkillComplete()
    {
        StopListening();
        // An interrupt walk left running would end in OnInterrupt and set a completed skill to
        // Failed.
        _interruption.Stop();
    }

    protected override void OnInterrupt()
    {
        StopListening();
        UnitUtils.ResetSkinLookDirection(Unit);
        SetStatus(SkillStatus.Failed);
    }

    /// <summary>
    /// Does nothing when the graph lacks the variable, so a graph need not declare every input.
    /// </summary>
    private void SetVariable(string key, object? value) => _context.GetVariable(key)?.SetValue(value);

    private void ListenInput(Vector2 direction) => _joystick?.Value = direction;

    private IEnumerator InterruptSequence()
    {
        yield return _context.OnInterrupt();
        // The walk may take many frames, in which the unit can vanish; its skin and status are
        // then left alone.
        if (Unit.IsExist)
        {
            OnInterrupt();
        }
    }

    private void StopListening()
    {
        _button?.Value = ButtonState.None;
        FoundTargets = [];
        UnregisterAnimatorEvents();
        _inputListener?.Dispose();
    }
}
