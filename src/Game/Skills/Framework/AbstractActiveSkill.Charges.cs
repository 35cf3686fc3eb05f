using System.Collections;
using Skyline.Engine.Core;
using Skyline.Units.Stats;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Framework;

/// <content>Charges: each use costs one, and they come back over time.</content>
public abstract partial class AbstractActiveSkill<T>
{
    private readonly CoroutineContainer _chargesFillingCoroutine = new();
    private float? _currentCharges;

    public virtual int MaxCharges => Data.MaxCharges;

    public virtual float ChargeCooldown => StatsStorage.GetStat(StatsUtility.SKILL_CHARGE_COOLDOWN);

    public bool TreatChargesAsCooldown => Data.TreatChargesAsCooldown;

    public bool HasCharges => GetCurrentCharges() >= 1f;

    protected bool IsInstantCharge => ChargeCooldown <= 0f;

    protected bool IsChargingRunning => _chargesFillingCoroutine.IsPlaying;

    public float GetCurrentCharges() => _currentCharges ??= MaxCharges;

    protected virtual void TakeCharge()
    {
        if (!IsInstantCharge)
        {
            SubtractCharge();
            StartCharging();
        }
    }

    protected void SetFullCharges() => _currentCharges = MaxCharges;

    /// <summary>Fills the charges whenever the skill stat that adds to their maximum changes.</summary>
    protected void RefillOnUpgradeOf(string statName) => StatsStorage.StatsChanged += names =>
    {
        if (names.Contains(statName) && GetCurrentCharges() < MaxCharges)
        {
            SetFullCharges();
        }
    };

    protected void SubtractCharge()
    {
        if (HasCharges)
        {
            _currentCharges--;
            ReportCharges();
        }
    }

    protected void StartCharging()
    {
        if (!IsChargingRunning)
        {
            _chargesFillingCoroutine.Start(FillCharges());
        }
    }

    protected void StopCharging() => _chargesFillingCoroutine.Stop();

    private void ReportCharges() => Unit.Events.Fire(this.Answer(SkillResponseType.SuccessUsage));

    private IEnumerator FillCharges()
    {
        while (_currentCharges < MaxCharges)
        {
            // An upgrade may take the whole cooldown away in the meantime.
            _currentCharges = IsInstantCharge ? MaxCharges : _currentCharges + Runtime.Current.Clock.FrameTime / ChargeCooldown;
            yield return null;
        }
    }
}
