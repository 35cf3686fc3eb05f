namespace Skyline.Presentation.Input;

/// <summary>The input actions that trigger skills. A hero responds only to those for which it has a skill.</summary>
public static class SkillFamilies
{
    public const string Jump = "Jump";

    /// <summary>From the ground it is a jump; held, it swings.</summary>
    public const string WebSwing = "WebSwing";

    public const string WebZip = "WebZip";
    public const string Sprint = "Sprint";
    public const string Evade = "Evade";
    public const string Attack = "Attack";

    /// <summary>Shares its buttons with <see cref="WebSwing"/>: no hero has both.</summary>
    public const string Shoot = "Shoot";

    public const string Special = "Special";
    public const string Gadget = "Gadget";
    public const string Ultimate = "Ultimate";

    /// <summary>Takes or drops a weapon.</summary>
    public const string Interaction = "Interaction";
}
