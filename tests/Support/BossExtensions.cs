using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Units;

namespace Skyline.TestSupport;

/// <summary>What a player sees of a boss.</summary>
internal static class BossExtensions
{
    public static bool IsOpen(this IUnit boss) =>
        boss.CombatManager.ActiveSkills.RunningSkill?.Key.StartsWith(BossDefinition.OpeningKey, StringComparison.Ordinal) == true;
}
