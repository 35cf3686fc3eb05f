using Skyline.Units;

namespace Skyline.Skills.Framework.Passive;

/// <summary>What all passive skills have in common: an effect that is put on the unit and taken off again.</summary>
public abstract class AbstractPassiveSkill<T>(T model, IUnit unit) : IPassiveSkill
    where T : PassiveSkillModel
{
    public string Key { get; } = model.SkillKey;

    public string Family { get; } = model.SkillFamily;

    public float Lifetime { get; private set; }

    public float? TimeLeft
    {
        get
        {
            DeactivateIfExpired();
            return Model.Duration < 0f ? null : MathF.Max(Model.Duration - Lifetime, 0f);
        }
    }

    public bool IsActive { get; private set; }

    public bool IsEnabled { get; set; }

    protected T Model { get; } = model;

    protected IUnit Unit { get; } = unit;

    public void Activate()
    {
        if (!IsEnabled)
        {
            return;
        }

        Lifetime = 0f;
        if (!IsActive)
        {
            IsActive = true;
            EnableOnUnit();
        }
    }

    public void Deactivate()
    {
        IsActive = false;
        DisableOnUnit();
    }

    public void Tick(float step)
    {
        if (!IsEnabled)
        {
            return;
        }

        Lifetime += step;
        DeactivateIfExpired();
        OnTick(step);
    }

    public virtual void HandleEvent(UnitEvent eventType)
    {
    }

    protected abstract void EnableOnUnit();

    protected abstract void DisableOnUnit();

    protected virtual void OnTick(float step)
    {
    }

    private void DeactivateIfExpired()
    {
        if (IsActive && Model.Duration >= 0f && Lifetime >= Model.Duration)
        {
            Deactivate();
        }
    }
}
