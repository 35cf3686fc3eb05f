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

    /// <summary>The maximum before the skill was switched off and lost its upgrades; zero once it has them back.</summary>
    private int _formerMaxCharges;

    public virtual int MaxCharges => Data.MaxCharges;

    public virtual float ChargeCooldown => StatsStorage.GetStat(StatsUtility.SKILL_CHARGE_COOLDOWN);

    public bool TreatChargesAsCooldown => Data.TreatChargesAsCooldown;

    public SkillCharges Charges
    {
        get => new(GetCurrentCharges(), _formerMaxCharges);
        set
        {
            _currentCharges = value.Left;
            _formerMaxCharges = value.FormerMax;
            if (_currentCharges < FullCharges)
            {
                ReportCharges();
                StartCharging();
            }
        }
    }

    public bool HasCharges => GetCurrentCharges() >= 1f;

    protected bool IsInstantCharge => ChargeCooldown <= 0f;

    protected bool IsChargingRunning => _chargesFillingCoroutine.IsPlaying;

    /// <summary>A gadget that was taken off recharges as far as when it's worn.</summary>
    private int FullCharges => Math.Max(MaxCharges, _formerMaxCharges);

    public float GetCurrentCharges() => _currentCharges ??= FullCharges;

    protected virtual void TakeCharge()
    {
        if (!IsInstantCharge)
        {
            SubtractCharge();
            StartCharging();
        }
    }

    protected void SetFullCharges() => _currentCharges = FullCharges;

    /// <summary>Fills the charges whenever an upgrade adds to their maximum, but not when it only comes back with its gadget.</summary>
    protected void RefillOnUpgradeOf(string statName) => StatsStorage.StatsChanged += names =>
    {
        if (!IsEnabled || !names.Contains(statName) || MaxCharges < _formerMaxCharges)
        {
            return;
        }

        if (MaxCharges > _formerMaxCharges)
        {
            SetFullCharges();
        }

        _formerMaxCharges = 0;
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
        while (_currentCharges < FullCharges)
        {
            // An upgrade may take the whole cooldown away in the meantime.
            _currentCharges = IsInstantCharge ? FullCharges : _currentCharges + Runtime.Current.Clock.FrameTime / ChargeCooldown;
            yield return null;
        }
    }
}
