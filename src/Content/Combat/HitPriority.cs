namespace Skyline.Content.Combat;

/// <summary>Interrupt priorities: a hit interrupts a skill of the same or a lower one.</summary>
public static class HitPriority
{
    /// <summary>Taps and fists. Shields turn these, and heavies shrug them off while they attack.</summary>
    public const int Light = 1;

    /// <summary>Specials, shots and held attacks.</summary>
    public const int Heavy = 2;

    /// <summary>Attacks that only their like and ultimates interrupt.</summary>
    public const int Unstoppable = 5;

    /// <summary>Not even an unstoppable attack wastes the power that these cost.</summary>
    public const int Ultimate = 6;
}
