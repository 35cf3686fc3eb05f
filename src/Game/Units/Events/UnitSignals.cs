using System.Numerics;
using Skyline.Combat.Counters;
using Skyline.Combat.Damage;
using Skyline.Engine.Scenes;
using Skyline.Skills.Framework;

namespace Skyline.Units.Events;

/// <summary>The state of a skill family, for the skill buttons.</summary>
public readonly record struct ActiveSkillLaunchResponseSignal(
    string SkillFamily,
    Func<float> CurrentChargesProvider,
    int MaxCharges,
    float ChargeCooldown,
    bool TreatChargesAsCooldown,
    SkillResponseType Response);

/// <summary>Shows or hides the unit's props for one kind of cinematic.</summary>
public readonly record struct CinematicSetStateSignal(CinematicType Type, bool State);

/// <summary>Changes the highlight icon of the hero's sense.</summary>
public readonly record struct HighlightLaunchResponseSignal(HighlightType Response);

/// <summary>A passive skill took a charge.</summary>
public readonly record struct PassiveSkillLaunchResponseSignal(
    string SkillFamily,
    Func<float> CurrentChargesProvider,
    Func<float> CurrentCooldownProvider,
    float ChargeCooldown,
    SkillResponseType Response);

/// <summary>The player is about to be disabled at the end of a mission.</summary>
public readonly record struct PlayerDisableSignal;

/// <summary>A projectile flies at a car.</summary>
public readonly record struct ProjectileToCarStartedSignal(SceneObject TargetTransform);

/// <summary>A skill of the unit started.</summary>
public readonly record struct SkillStartSignal(IActiveSkill Skill);

/// <summary>The unit counters a hit.</summary>
public readonly record struct StartCounterReactionSignal(CounterReactionType ReactionType);

/// <summary>The health that a hit removed from the unit.</summary>
public readonly record struct SubtractHealthSignal(int Health);

/// <summary>The unit takes a hit, which may interrupt it.</summary>
public readonly record struct TakeDamageSignal(DamageObject Damage, bool IsInterrupt);

/// <summary>The unit died.</summary>
public readonly record struct UnitDeathSignal(IUnit Unit);

/// <summary>The unit zips to a position or an object.</summary>
public readonly record struct WebZipStartedSignal(IActiveSkill Skill, Vector3 TargetPosition, SceneObject? TargetTransform);
