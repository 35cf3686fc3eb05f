/*
 * Acts on the current hero, and does nothing if there is none. Killing applies the dying attribute
 * and calls the death handler, while the other commands pass a skill model built here to Use,
 * which runs it through the hero's own active skills.
 */
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Debugging;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Webs;
using Skyline.Skills.Framework;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Debugging.Options.Missions;

/// <summary>Kills the hero, or has him use a developer's skill.</summary>
[DebugCategory("Player", 7)]
public sealed class PlayerCheatOptions(IPlayerProvider players) : ICheatOptions
{
    private readonly KillAllEnemiesSkillModel _killAll = new() { Key = "Debug", KillAreaRadius = 60f, Damage = new DamageObject() };

    private readonly TestWebSkillModel _testWeb = new()
    {
        Key = "Debug", DespawnDelay = 2f, WebList = [new(HumanBone.LeftHand, 8f, 0.3f), new(HumanBone.RightHand, 12f, 0.3f)],
    };

    [DebugOption("KillPlayer")]
    public void KillPlayer()
    {
        if (players.Player is { IsExist: true } player)
        {
            // The result isn't looked at, so the death goes ahead even if the attribute can't be
            // applied.
            player.State.Attributes.TryApply(UnitAttributesUtility.Dying);
            player.DeathHandler.Death();
        }
    }

    [DebugOption("Kill Enemies", 1)]
    public void KillEnemies() => Use(_killAll);

    [DebugOption("Test Strands", 2)]
    public void TestStrands() => Use(_testWeb);

    /// <summary>
    /// Running skills are interrupted first, so that the debug skill doesn't start on top of them.
    /// A dead hero uses nothing.
    /// </summary>
    private void Use(ActiveSkillModel model)
    {
        if (players.Player is { } player && player.IsAlive())
        {
            var skills = player.CombatManager.ActiveSkills;
            skills.InterruptAll();
            skills.Add(model).Use(ButtonState.None);
        }
    }
}
