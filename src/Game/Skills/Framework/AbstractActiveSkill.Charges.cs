using System.Collections;
using Skyline.Engine.Running;
using Skyline.Units.Stats;
using Skyline.Utilities.Sequences;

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

    public float GetCurrentCharges() => _currentCharges ??= MaxCharges;

    protected virtual void TakeCharge()
    {
        if (ChargeCooldown <= 0f)
        {
            return;
        }

        if (HasCharges)
        {
            _currentCharges--;
            Unit.Events.Fire(this.Answer(SkillResponseType.SuccessUsage));
        }

        if (!_chargesFillingCoroutine.IsPlaying)
        {
            _chargesFillingCoroutine.Start(FillCharges());
        }
    }

    private void RestoreCharges()
    {
        _currentCharges = MaxCharges;
        _chargesFillingCoroutine.Stop();
        Unit.Events.Fire(this.Answer(SkillResponseType.SuccessUsage));
    }

    private IEnumerator FillCharges()
    {
        while (_currentCharges < MaxCharges)
        {
            // An upgrade may take the whole cooldown away in the meantime.
            var cooldown = ChargeCooldown;
            _currentCharges = cooldown > 0f ? _currentCharges + Runtime.Current.Clock.FrameTime / cooldown : MaxCharges;
            yield return null;
        }
    }
}
