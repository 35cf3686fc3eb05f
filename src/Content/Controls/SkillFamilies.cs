namespace Skyline.Content.Controls;

/// <summary>The input actions that trigger skills. A hero responds only to those for which it has a skill.</summary>
public static class SkillFamilies
{
    public const string Attack = "Attack";

    /// <summary>From the ground it is a jump; held, it swings.</summary>
    public const string WebSwing = "WebSwing";

    public const string WebZip = "WebZip";
    public const string WebShot = "WebShot";
    public const string Jump = "Jump";
    public const string Sprint = "Sprint";
    public const string Evade = "Evade";
    public const string Gadget = "Gadget";
    public const string Ultimate = "Ultimate";
}
