using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Skills.Framework;

/// <summary>An active skill. Each skill defines the meaning of its arguments.</summary>
public interface IActiveSkill : IHasChargesSkill
{
    string Key { get; }

    string TypeName { get; }

    bool AllowRun { get; }

    ButtonState UseTrigger { get; }

    SkillStatus Status { get; }

    /// <summary>How often it has begun.</summary>
    int UseCount { get; }

    bool HasCharges { get; }

    /// <summary>Can be handed to the same skill of a hero who has been rebuilt.</summary>
    SkillCharges Charges { get; set; }

    /// <summary>Whether new input may cut the skill now.</summary>
    bool CanBeInterrupted { get; }

    Vector2 UsageRange { get; }

    IUnit Owner { get; }

    ISkillTarget? SkillTarget { get; }

    IConfigProviderService ConfigProvider { get; }

    ISkillStats StatsStorage { get; }

    bool IsUsed { get; }

    IReadOnlyList<IUnit> FoundTargets { get; }

    void Reset();

    void Interrupt();

    /// <summary>Interrupts the skill if it runs and the priority is high enough.</summary>
    bool TryInterrupt(int priority);

    void Use(ButtonState buttonState, params object[] args);

    /// <summary>Lets the running skill take further input of its own family.</summary>
    bool TryContinue(ButtonState buttonState);

    bool IsAvailable(string family, ButtonState buttonState);

    void SetParameters(params object[] args);

    /// <summary>A copy of the damage with its sender, source and strength filled in.</summary>
    DamageObject ConstructDamage(DamageObject baseDamage);

    void SubscribeOnSetStatus(Action<SkillStatus> callback);

    void UnSubscribeOnSetStatus(Action<SkillStatus> callback);
}
