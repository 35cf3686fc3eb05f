using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Ui.Kit.Icons;

/// <summary>Icons of the upgrades that many gadgets have.</summary>
internal static class UpgradeIcons
{
    public static VectorSprite More() => SkillIcons.NewIcon("More charges").Stroke("M50 14 L50 86 M14 50 L86 50", 16f);

    public static VectorSprite Recharge() => SkillIcons.NewIcon("Recharge").Stroke("M84 58 A35 35 0 1 1 74 26 M78 6 L76 28 L54 28", 9f);
}
