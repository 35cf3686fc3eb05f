namespace Skyline.Skills.Combat.Weapons;

/// <summary>What a <see cref="WeaponShootSkill"/> does next.</summary>
public enum WeaponShootStage
{
    Aim,
    Shoot,
    CounterAttack,
}
