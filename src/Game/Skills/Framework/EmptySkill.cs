using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Skills.Framework;

/// <summary>Stands in for a skill that a unit lacks; it is never available.</summary>
public sealed class EmptySkill : IActiveSkill
{
    public string Key => "";

    public string TypeName => "";

    public string Family => "";

    public bool IsEnabled { get; set; }

    public bool AllowRun => false;

    public ButtonState UseTrigger => ButtonState.None;

    public SkillStatus Status => SkillStatus.Failed;

    public int UseCount => 0;

    public bool HasCharges => true;

    public SkillCharges Charges { get; set; }

    public int MaxCharges => 1;

    public float ChargeCooldown => 0f;

    public bool TreatChargesAsCooldown => true;

    public bool CanBeInterrupted => false;

    public Vector2 UsageRange => default;

    public IUnit Owner => throw NotASkill();

    public ISkillTarget? SkillTarget => null;

    public IConfigProviderService ConfigProvider => throw NotASkill();

    public ISkillStats StatsStorage => throw NotASkill();

    public bool IsUsed => false;

    public IReadOnlyList<IUnit> FoundTargets => [];

    public float GetCurrentCharges() => 1f;

    public void Reset()
    {
    }

    public void Interrupt()
    {
    }

    public bool TryInterrupt(int priority) => false;

    public void Use(ButtonState buttonState, params object[] args) => throw NotASkill();

    public bool TryContinue(ButtonState buttonState) => false;

    public bool IsAvailable(string family, ButtonState buttonState) => false;

    public void SetParameters(params object[] args)
    {
    }

    public DamageObject ConstructDamage(DamageObject baseDamage) => new();

    public void SubscribeOnSetStatus(Action<SkillStatus> callback)
    {
    }

    public void UnSubscribeOnSetStatus(Action<SkillStatus> callback)
    {
    }

    private static NotImplementedException NotASkill() => new("The unit doesn't have this skill.");
}
