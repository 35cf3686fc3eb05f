using System.Collections;
using Skyline.Engine.Core;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;
using Skyline.Units.Events;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>A passive skill with a stock of charges that refills all at once after a quiet time. It starts empty.</summary>
public abstract class AbstractChargesPassiveSkill<T>(T model, IUnit unit) : AbstractPassiveSkill<T>(model, unit), IChargesPassiveSkill
    where T : ChargesPassiveSkillModel
{
    private readonly CoroutineContainer _chargesFillingCoroutine = new();
    private int _currentCharges;
    private float _currentCooldown = model.ChargeCooldown;

    public bool TreatChargesAsCooldown => true;

    public virtual float ChargeCooldown => Model.ChargeCooldown;

    public virtual int MaxCharges => Model.MaxCharges;

    public float GetCurrentCharges() => _currentCharges;

    public float GetCurrentCooldown() => _currentCooldown;

    /// <summary>Spends a charge, if there is one, and restarts the quiet time.</summary>
    protected void TakeCharge()
    {
        if (_currentCharges < 1)
        {
            return;
        }

        SubtractCharge();
        _chargesFillingCoroutine.Start(FillCharges());
        Unit.Events.Fire(
            new PassiveSkillLaunchResponseSignal(
                Family, GetCurrentCharges, GetCurrentCooldown, ChargeCooldown, SkillResponseType.SuccessUsage));
    }

    protected virtual void SubtractCharge() => _currentCharges--;

    protected virtual void SetFullCharges()
    {
        _currentCharges = MaxCharges;
        _currentCooldown = ChargeCooldown;
        StopCharging();
    }

    protected void StopCharging() => _chargesFillingCoroutine.Stop();

    private IEnumerator FillCharges()
    {
        for (_currentCooldown = 0f; _currentCooldown < ChargeCooldown; _currentCooldown += Runtime.Current.Clock.FrameTime)
        {
            yield return null;
        }

        // In the frame in which the cooldown ends, as the button reads the charges only then.
        SetFullCharges();
    }
}
