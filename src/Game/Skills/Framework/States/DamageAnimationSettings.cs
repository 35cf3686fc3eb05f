using Skyline.Combat.Damage;
using Skyline.Presentation.Animation;
using Skyline.Units;

namespace Skyline.Skills.Framework.States;

/// <summary>An attack that plays and hits one target.</summary>
public sealed record DamageAnimationSettings(IUnit Target, DamageObject Damage, AnimatorTriggerInfo AnimatorTrigger);
