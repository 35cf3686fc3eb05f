using Skyline.Combat.Reactions;
using Skyline.Engine.Core.Reactive;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>A glowing shield that absorbs damage and refills a while after it is used up.</summary>
public sealed class ShieldPassiveSkill(ShieldModel model, IUnit unit)
    : CameraEffectAbstractPassiveSkill<ShieldModel>(model, unit, model.Material)
{
    private readonly CoroutineContainer _addingDelayRoutine = new();
    private IDisposable? _subscription;
    private bool _isShieldAdded;

    protected override void EnableOnUnit()
    {
        AddShield();
        _subscription = Unit.State.AbsorbHealth.Subscribe(OnAbsorbHealthChanged);
    }

    protected override void DisableOnUnit()
    {
        _subscription?.Dispose();
        _addingDelayRoutine.Stop();
        if (_isShieldAdded)
        {
            _isShieldAdded = false;
            Unit.State.SetAbsorbHealth(Unit.State.AbsorbHealth.Value - Model.ShieldHealth);
        }

        DisableEffect();
    }

    private void OnAbsorbHealthChanged(float amount)
    {
        Material.Values.Set(EffectVisibility, Model.EffectVisibilityCurve.Evaluate(amount / Model.EffectVisibilityDenominator));
        if (amount > 0f)
        {
            ActivateEffect();
        }
        else
        {
            DisableEffect();
            _addingDelayRoutine.Start(CoroutineExtention.WaitAndStart(Model.TimerDuration, AddShield));
        }
    }

    private void AddShield()
    {
        switch (Unit.CombatManager.ReactionManager.ActiveReactions.FirstOrDefault(static r => r is WebDisableReaction or StunnReaction))
        {
            case WebDisableReaction web:
                web.TryStopWebDisableReaction();
                break;
            case StunnReaction stun:
                stun.Interrupt();
                break;
        }

        _isShieldAdded = true;
        Unit.State.SetAbsorbHealth(Unit.State.AbsorbHealth.Value + Model.ShieldHealth);
    }
}
